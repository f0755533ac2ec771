/*
 * Shows four figures of one participant in two rows of two cards. The values come straight from
 * the record, and the third card depends on whether trees were planted.
 */
import type { ChallengeParticipant } from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import { pictures as kit } from '@sylva/ui-kit';
import { pictures } from '../assets';
import { FigureCard } from './figure-card';

/** What the user achieved in a challenge. Without a record, all figures are 0. */
export function PersonalFigures({ participant }: { participant: ChallengeParticipant | null }) {
  // Needed for the CO2 figure only, which is written in grams. The other figures go to their cards
  // as plain numbers.
  const { writeFigure } = useWriting();
  // The defaults serve two cases: no record at all, and a record that lacks some of the fields.
  const { seedlingsEarned = 0, estimatedCO2Reduction = 0, totalActions = 0 } = participant ?? {};
  // Only one of these is shown. With 4 trees and 9 square metres it is the trees; with 0 trees it
  // is the land, even if that is 0 too.
  const { treesPlanted = 0, sqmRestored = 0 } = participant ?? {};
  return (
    <>
      <FigureCard.Row>
        <FigureCard icon={kit.seedling} title={seedlingsEarned} subtitle={'Seedlings\nEarned'} />
        <FigureCard
          icon={pictures.dashingAway}
          title={`${writeFigure(estimatedCO2Reduction)} g`}
          subtitle={'Estimated\nCO2 Reduction'}
        />
      </FigureCard.Row>
      <FigureCard.Row>
        {treesPlanted ? (
          <FigureCard icon={kit.tree} title={treesPlanted} subtitle={'Trees\nPlanted'} />
        ) : (
          <FigureCard icon={kit.tree} title={sqmRestored} subtitle={'sqm\nRestored'} />
        )}
        <FigureCard icon={kit.biceps} title={totalActions} subtitle={'Total\nActions'} />
      </FigureCard.Row>
    </>
  );
}
