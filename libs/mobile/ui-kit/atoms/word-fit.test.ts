import { largestFor } from './word-fit';

it.each([
  ['Willkommensbelohnung!', 24],
  ['Tägliche Belohnung!', 50],
  ['ディープダイブについて学びましょう', 36],
  ['本日の振り返りをしましょう。', 504],
  ['', 504],
])('finds a size at which the longest word of "%s" stays whole', (text, size) =>
  expect(largestFor(text, 252, 0.5)).toBeCloseTo(size, 0),
);
