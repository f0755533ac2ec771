/*
 * Checks that marked pieces land at odd indexes, that an unclosed tag stays text, and that missing
 * text gives one empty piece.
 */
import { splitAtMarks } from './marked-text';

it.each([
  ['Small <u>changes</u> add up', ['Small ', 'changes', ' add up']],
  ['<u>a</u> and <u>a</u>', ['', 'a', ' and ', 'a', '']],
  ['nothing <u>closed', ['nothing <u>closed']],
  ['two\nlines', ['two\nlines']],
  [null, ['']],
  [undefined, ['']],
])('takes %j apart', (text, pieces) => {
  expect(splitAtMarks(text)).toEqual(pieces);
});
