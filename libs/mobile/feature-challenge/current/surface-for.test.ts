/*
 * Checks the surface chosen for combinations of team and next challenge. Undefined means not known
 * yet and null means none, and the rows keep the two apart.
 */
import { surfaceFor } from './surface-for';

const active = { challengeActive: true };
const idle = { challengeActive: false };
/**
 * Only the presence of a next challenge counts, so an empty object will do. The cast to never lets
 * it pass for the full type.
 */
const next = {} as never;

it.each([
  ['running', 'for a team in a challenge, whatever comes next', { team: active, next }],
  ['running', 'before the next challenge is known', { team: active, next: undefined }],
  ['upcoming', 'for an idle team', { team: idle, next }],
  ['upcoming', 'without a team', { team: null, next }],
  ['upcoming', 'when the team could not be had', { team: undefined, next }],
  ['none', 'with nothing scheduled', { team: idle, next: null }],
  ['none', 'with neither team nor challenge', { team: null, next: null }],
  [undefined, 'while the team is not known', { team: undefined, next: null }],
  [undefined, 'while the next challenge is not known', { team: idle, next: undefined }],
])('is %s %s', (surface, _when, known) => {
  expect(surfaceFor(known)).toBe(surface);
});
