/*
 * Runs `topThree` on strings whose letters are the entries, and writes each result as letter and
 * rank: own entry 'e' in 'abcdef' gives 'a1 b2 c3 e5'.
 */
import { topThree } from './top-three';

it.each([
  ['far below', 'abcdef', 'e', 'a1 b2 c3 e5'],
  ['fourth', 'abcd', 'd', 'a1 b2 c3 d4'],
  ['third', 'abcd', 'c', 'a1 b2 c3'],
  ['not listed', 'abcd', 'x', 'a1 b2 c3'],
  ['in two entries', 'abcdbe', 'b', 'a1 b2 c3'],
  ['one of two', 'ab', 'b', 'a1 b2'],
  ['looking at an empty list', '', 'a', ''],
])('somebody who is %s', (_where, entries, own, shown) => {
  const top = topThree([...entries], (entry) => entry === own);
  expect(top.map(({ entry, rank }) => `${entry}${rank}`).join(' ')).toBe(shown);
});
