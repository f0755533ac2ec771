import type { PastChallenge } from '@sylva/data-access';
import { daysOf, spanOf } from './span';

/** The text that says what all participants achieved, as a key and its values. */
export function summaryOf(record: PastChallenge) {
  const { participants, seedlingsEarned = 0, totalActions = 0, estimatedCO2Reduction = 0 } = record;
  const { treesPlanted = 0, sqmRestored = 0 } = record;
  return {
    text: treesPlanted ? 'summary-trees' : 'summary-sqm',
    values: {
      duration: daysOf(spanOf(record)),
      // Without the user.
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
