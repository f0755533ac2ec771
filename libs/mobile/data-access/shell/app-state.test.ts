/*
 * Checks `appStateOf` with a table in which each row changes a few facts about a new user,
 * including cases where several states compete.
 */
import { appStateOf } from './app-state';

const customer = 'birch';
/**
 * Unchanged, these facts give "onboarding".
 */
const known = {
  isPrepared: true,
  profile: { customer, completedOnboarding: false, seedlingsEarned: 0 },
  hasMainGroup: true,
  isSignInDone: true,
};

// A row's `profile` replaces the known one as a whole: `{}` has no `customer`. The sign-in row
// with 5 seedlings would be "ready" if `isSignInDone` were not false.
it.each([
  ['loading', 'the start has not looked for an update yet', { isPrepared: false }],
  [
    'loading',
    'the start has not looked for an update yet and nobody is signed in',
    { isPrepared: false, profile: null },
  ],
  ['loading', 'the profile is not there yet', { profile: undefined }],
  ['sign-in', 'nobody is signed in', { profile: null }],
  [
    'sign-in',
    'the company is not there yet',
    { hasMainGroup: false, profile: { customer, completedOnboarding: true } },
  ],
  ['sign-in', 'the user has no company, but the device still knows one', { profile: {} }],
  [
    'sign-in',
    'the sign-in screen is still at work',
    { isSignInDone: false, profile: { customer, seedlingsEarned: 5 } },
  ],
  ['onboarding', 'the user is new', {}],
  ['ready', 'the user has finished onboarding', { profile: { customer, completedOnboarding: true } }],
  [
    'ready',
    'the user has earned seedlings',
    { profile: { customer, completedOnboarding: false, seedlingsEarned: 5 } },
  ],
])('is "%s" when %s', (state, _when, change) => expect(appStateOf({ ...known, ...change })).toBe(state));
