/*
 * Checks `stillChosen` for a choice that is undefined, empty, kept, reduced or used up; what
 * remains keeps the order of choosing, not that of `MEMBERS`.
 */
import { stillChosen } from './still-chosen';

const MEMBERS = ['ana', 'ben', 'cleo'];

it.each([
  ['nobody can be chosen', undefined, undefined],
  ['nobody is chosen yet', [], []],
  ['all are still there', ['cleo', 'ana'], ['cleo', 'ana']],
  ['one has left', ['dana', 'ben'], ['ben']],
  ['all have left', ['dana', 'eli'], undefined],
])('knows who is chosen when %s', (_when, chosen, left) =>
  expect(stillChosen(chosen, MEMBERS)).toEqual(left),
);

// `toBe` compares identity, on which `MemberList` relies to stop rendering again.
it('returns the same array if nothing has changed, so that it can be compared', () => {
  const chosen = ['ana'];
  expect(stillChosen(chosen, MEMBERS)).toBe(chosen);
});
