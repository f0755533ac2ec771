/*
 * Checks the font sizes that keep the longest word whole, to the nearest whole size.
 */
import { fittedSize, largestFor } from './word-fit';

// The first word has 21 characters, each 0.5 wide: 252 / 10.5 = 24. An empty text counts as one
// letter: 252 / 0.5 = 504.
it.each([
  ['Willkommensbelohnung!', 24],
  ['Tägliche Belohnung!', 50],
  ['ディープダイブについて学びましょう', 36],
  ['本日の振り返りをしましょう。', 504],
  ['', 504],
])('finds a size at which the longest word of "%s" stays whole', (text, size) =>
  expect(largestFor(text, 252, 0.5)).toBeCloseTo(size, 0),
);

// "Notifications" is 13 × 0.65 = 8.45 wide, so it fits at 326 / 8.45 ≈ 38.6. The phone doubles the
// size, so about 19 is set.
it.each([
  ['Forest', 1, 28],
  ['Forest', 2, 28],
  ['Notifications', 1, 28],
  ['Notifications', 2, 19],
  ['Donaudampfschifffahrtsgesellschaft', 2, 7],
])('draws "%s" on a phone that enlarges letters by %s at %s', (text, fontScale, size) =>
  expect(fittedSize(28, fontScale, text, 326, 0.65)).toBeCloseTo(size, 0),
);
