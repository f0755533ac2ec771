/*
 * Checks both sides of each limit: 2 and 3, 14 and 15, and 4 and 5 for `quenda`.
 */
import { tierOf } from './tier-text';

it.each([
  [2, 'default', 2, 15],
  [3, 'default', 3, 15],
  [14, undefined, 3, 15],
  [15, 'default', 1, 15],
  [4, 'quenda', 3, 5],
  [5, 'quenda', 1, 5],
])('tells what %s days are worth in the theme %s', (streak, theme, rule, third) => {
  expect(tierOf(streak, theme)).toEqual({ text: `streak-overlay.rule_${rule}_seedling`, third });
});
