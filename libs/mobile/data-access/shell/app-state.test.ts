import { appStateOf } from './app-state';

const known = {
  isPrepared: true,
  profile: { completedOnboarding: false, seedlingsEarned: 0 },
  hasMainGroup: true,
  isSignInDone: true,
};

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
    { hasMainGroup: false, profile: { completedOnboarding: true } },
  ],
  [
    'sign-in',
    'the sign-in screen is still at work',
    { isSignInDone: false, profile: { seedlingsEarned: 5 } },
  ],
  ['onboarding', 'the user is new', {}],
  ['ready', 'the user has finished onboarding', { profile: { completedOnboarding: true } }],
  ['ready', 'the user has earned seedlings', { profile: { completedOnboarding: false, seedlingsEarned: 5 } }],
])('is "%s" when %s', (state, _when, change) => expect(appStateOf({ ...known, ...change })).toBe(state));
