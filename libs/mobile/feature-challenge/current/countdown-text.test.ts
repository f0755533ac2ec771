/*
 * Checks that countdownText drops unfinished minutes instead of rounding up, and that days are not
 * capped at a month.
 */
import { countdownText } from './countdown-text';

it.each([
  ['45d : 0h : 0min', '2025-07-26T10:00:30'],
  ['31d : 14h : 0min', '2025-07-13T00:00:00'],
  ['3d : 4h : 12min', '2025-06-14T14:12:59'],
  ['1d : 0h : 0min', '2025-06-12T10:00:00'],
  ['0d : 23h : 59min', '2025-06-12T09:59:59'],
  ['0d : 0h : 45min', '2025-06-11T10:45:00'],
  ['0d : 0h : 0min', '2025-06-11T10:00:01'],
])('says %s until %s', (text, start) => {
  // Both times are read as UTC, so the machine's time zone cannot change a result.
  expect(countdownText(Date.parse(`${start}Z`) - Date.parse('2025-06-11T10:00:00Z'))).toBe(text);
});
