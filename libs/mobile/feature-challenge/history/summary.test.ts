/*
 * Checks the key and the values of the summary. Each row changes some fields of the same base
 * record and expects the text about land unless it names another.
 */
import type { PastChallenge } from '@sylva/data-access';
import type { Timestamp } from '@sylva/types';
import { summaryOf } from './summary';

const at = (time: string) => ({ toDate: () => new Date(time) }) as Timestamp;
/**
 * From the morning of 1 June to the evening of 14 June there are 13 whole days, so the duration is
 * 14.
 */
const record = {
  participants: 8,
  startTimestamp: at('2025-06-01T06:00'),
  endTimestamp: at('2025-06-14T22:00'),
};

// Grams are rounded to kilograms: 12.499 becomes 12 and 12.5 becomes 13. With 0 participants,
// taking away the user would give -1, so the count stops at 0.
it.each<[what: string, fields: Partial<PastChallenge>, values: object, text?: string]>([
  ['the others', {}, { participants: 7, duration: 14 }],
  ['nobody else', { participants: 0 }, { participants: 0 }],
  ['less than half a kilogram more', { estimatedCO2Reduction: 12_499 }, { estimatedCO2Reduction: 12 }],
  ['half a kilogram more', { estimatedCO2Reduction: 12_500 }, { estimatedCO2Reduction: 13 }],
  ['no trees and no land', { treesPlanted: 0 }, { sqmRestored: 0, seedlingsEarned: 0, totalActions: 0 }],
  ['trees', { treesPlanted: 4, sqmRestored: 9 }, { treesPlanted: 4 }, 'summary-trees'],
])('tells of %s', (_what, fields, values, text = 'summary-sqm') => {
  expect(summaryOf({ ...record, ...fields } as PastChallenge)).toMatchObject({ text, values });
});
