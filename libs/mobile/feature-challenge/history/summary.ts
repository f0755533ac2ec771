import type { PastChallenge } from '@sylva/data-access';
import { daysOf, spanOf } from './span';

/** What all participants achieved, as the values of a text of the catalogue. */
export function summaryOf(record: PastChallenge) {
  const { participants, seedlingsEarned = 0, totalActions = 0, estimatedCO2Reduction = 0 } = record;
  const { treesPlanted = 0, sqmRestored = 0 } = record;
  return {
    text: treesPlanted ? 'summary-trees' : 'summary-sqm',
    values: {
      duration: daysOf(spanOf(record)),
      // The others.
      participants: Math.max(0, participants - 1),
      seedlingsEarned,
      // In kilograms.
      estimatedCO2Reduction: Math.round(estimatedCO2Reduction / 1000),
      treesPlanted,
      sqmRestored,
      totalActions,
    },
  };
}
