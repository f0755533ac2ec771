/*
 * Checks how both kinds of records turn into a start and an end, and how days are counted. The
 * times name no zone, so they are read as local time.
 */
import type { Timestamp } from '@sylva/types';
import { daysOf, spanOf, spanOfGroup } from './span';

const at = (time: string) => ({ toDate: () => new Date(time) }) as Timestamp;

// From 10 March, -30 leads forward to 9 April and 30 leads back to 9 February. A duration of 0 is
// treated as -1, so the end is the next day.
it.each([
  [-30, '2024-03-10', '2024-04-09'],
  [30, '2024-02-09', '2024-03-10'],
  [0, '2024-03-10', '2024-03-11'],
])('reads a duration of %s days in an old record', (challengeDuration, ...days) => {
  const { start, end } = spanOfGroup({ timestamp: at('2024-03-10T00:30'), challengeDuration });
  expect([start, end].map((day) => day.format('YYYY-MM-DD'))).toEqual(days);
});

// 36 hours hold one whole day, which makes 2. Where the clocks change in October, the last row
// spans 29 days and 24.5 hours; without allowing for the extra hour, the result would be 31.
it.each([
  ['2025-06-01T00:00', '2025-06-30T23:59', 30],
  ['2025-06-01T08:00', '2025-06-01T20:00', 1],
  ['2025-06-01T20:00', '2025-06-03T08:00', 2],
  // The clocks change on 30 March and on 26 October.
  ['2025-03-01T00:00', '2025-03-31T00:00', 31],
  ['2025-10-01T00:00', '2025-10-30T23:30', 30],
])('counts the days from %s to %s', (start, end, days) => {
  expect(daysOf(spanOf({ startTimestamp: at(start), endTimestamp: at(end) }))).toBe(days);
});

it('has no dates and one day as long as the end is not known', () => {
  const span = spanOf({ startTimestamp: at('2025-06-01T00:00') });
  expect([span, daysOf(span)]).toEqual([undefined, 1]);
});
