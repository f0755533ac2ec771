/*
 * Runs `repairProfile` on stored profiles from complete to empty, and checks the fields it would
 * write, the merged profile and whether it had to ask for the place.
 */
import { CountryCode, type Profile } from '@sylva/types';
import { getUtcOffset } from '@sylva/util';
import { repairProfile } from './profile-repair';

// Months count from zero, so today is 8 June 2025, the last of the active days in `whole`. The
// time is local, so the date holds in every time zone.
jest.useFakeTimers({ now: new Date(2025, 5, 8, 12) });

const whole: Profile = {
  activeDays: [20250601, 20250608],
  activeHabits: [],
  completedOnboarding: true,
  debugBuild: true,
  id: 'mira',
  offset: { seedlings: 40 },
  timeZone: getUtcOffset(),
  usesMetricSystem: false,
};
/**
 * Written with every repair, even where the stored `debugBuild` is true.
 */
const always = { debugBuild: false, id: 'mira', timeZone: getUtcOffset() };
const found = { country: CountryCode.DE, usesMetricSystem: true };

it.each<[what: string, stored: Profile, changes: Profile | undefined, isPlaceAsked: boolean]>([
  ['does not change a complete profile, even if it has no country', whole, undefined, false],
  [
    'adds a new day, and writes nothing else back',
    { ...whole, activeDays: [20250607], country: CountryCode.GB },
    { ...always, activeDays: [20250607, 20250608] },
    false,
  ],
  [
    'stores a new time zone, and fills in the missing country',
    { ...whole, timeZone: -600 },
    { ...always, activeDays: [20250601, 20250608], country: CountryCode.DE },
    true,
  ],
  [
    'fills in an empty profile',
    {},
    { ...always, ...found, activeDays: [20250608], activeHabits: [], completedOnboarding: false, offset: {} },
    true,
  ],
])('%s', async (_what, stored, changes, isPlaceAsked) => {
  const findPlace = jest.fn(async () => found);
  const repaired = await repairProfile('mira', stored, findPlace);
  // The `&&` lets undefined through for the profile that needs no change.
  expect(repaired).toEqual(changes && { profile: { ...stored, ...changes }, changes });
  expect(findPlace).toHaveBeenCalledTimes(isPlaceAsked ? 1 : 0);
});
