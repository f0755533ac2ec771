/*
 * Puts a profile into a fresh Jotai store and reads the derived atoms from it, checking sums,
 * defaults and stored choices.
 */
import { HaldenProject, type Profile, ZuzeProject } from '@sylva/types';
import { createStore } from 'jotai';
import * as data from './profile';

const read = (profile: Profile | null | undefined) => {
  const store = createStore();
  store.set(data.profileState, profile);
  return store.get;
};

it('counts seedlings, and what was planted in each kind of project, separately', () => {
  // The three kinds must not mix: 3 + 2 gives 5 trees, the single Halden entry gives its own 5,
  // and the 40 seedlings count in neither.
  const offset = {
    seedlings: 40,
    [ZuzeProject.madagascar]: 3,
    [ZuzeProject.nepal]: 2,
    [HaldenProject.ruegen1]: 5,
  };
  const get = read({ offset });
  expect(get(data.availableSeedlingsState)).toBe(40);
  expect(get(data.plantedTreesState)).toBe(5);
  expect(get(data.plantedTreesHaldenState)).toBe(5);
  expect(get(data.habitatsRestoredState)).toBe(0);
  // Projects without an entry must be listed with 0, in the order of the enum.
  expect(Object.entries(get(data.plantedTreesInProjectsState))).toEqual(
    Object.values(ZuzeProject).map((id) => [id, offset[id as ZuzeProject.nepal] ?? 0]),
  );
});

// Stands for loading, signed out and nothing stored.
it.each([undefined, null, {}])('has default values when the profile is %j', (profile) => {
  const get = read(profile);
  expect([get(data.usesMetricSystemState), get(data.emailSubscriptionState)]).toEqual([true, true]);
  expect([get(data.notificationsState), get(data.streakState), get(data.groupsState)]).toEqual([
    false,
    0,
    [],
  ]);
});

it('prefers the user’s choice to the default', () => {
  // A stored false has to survive the default of true, which `??` allows and `||` would not.
  const get = read({ usesMetricSystem: false, emailSubscription: false });
  expect([get(data.usesMetricSystemState), get(data.emailSubscriptionState)]).toEqual([false, false]);
});
