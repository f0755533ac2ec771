/*
 * Each row sets one moment of the start and what both gates must answer for it. Rows spread over
 * two base records, so a row names only what differs from them.
 */
import { isSignInDone, isStartDone } from './start-gate';

type Known = Parameters<typeof isStartDone>[0];

const signedOut: Known = {
  state: 'sign-in',
  hasProfile: false,
  customer: undefined,
  mainGroup: 'awaited',
  isSigningIn: false,
  hasScreens: true,
};
/**
 * The company's id is known but its record is still awaited, which keeps both gates shut.
 */
const member: Known = { ...signedOut, hasProfile: true, customer: 'birch' };

// In the last row the gates differ: with no customer, `isStartDone` returns `!isSigningIn`, which
// is false, while the sign-in has ended. `useStart` then clears `isSigningIn`, which leads to the
// row before it.
it.each<[string, Known, isStartDone: boolean, isSignInDone: boolean]>([
  ['nothing is known', { ...signedOut, state: 'loading' }, false, false],
  ['nobody is signed in', signedOut, true, false],
  ['a mailed link is being followed', { ...signedOut, isSigningIn: true }, false, false],
  ['the company is on its way', member, false, false],
  ['the company is on its way after a mailed link', { ...member, isSigningIn: true }, false, false],
  ['the company is there', { ...member, state: 'ready', mainGroup: 'there' }, true, true],
  [
    'the screens are still loading',
    { ...member, state: 'ready', mainGroup: 'there', hasScreens: false },
    false,
    false,
  ],
  ['the user is new', { ...member, state: 'onboarding', mainGroup: 'there', isSigningIn: true }, true, false],
  ['there is no such company', { ...member, mainGroup: 'missing', isSigningIn: true }, true, true],
  ['the user has no company', { ...member, customer: undefined }, true, true],
  [
    'the user has no company, after a mailed link',
    { ...member, customer: undefined, isSigningIn: true },
    false,
    true,
  ],
])('when %s', (_when, known, isStart, isSignIn) =>
  expect([isStartDone(known), isSignInDone(known)]).toEqual([isStart, isSignIn]),
);
