import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { profileState } from '../profile/profile';
import { userState } from '../server/user';
import { usePushUser } from './push-user';
import { reviewNotificationTimeState, switchReminder } from './reminder';

/**
 * The tags as the push service holds them. `setTags` and `removeTags` change this object, so the
 * tests compare the outcome and not the calls.
 */
let mockTags: Record<string, string>;
const mockReadTags = jest.fn();
/**
 * Does nothing until `followTags` registers its listener, which then takes this place.
 */
let mockTell = (_profile: object, _isConfirmed: boolean) => {};
let mockReturn = () => {};
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  permissions: { check: async () => ({ status: 'granted' }) },
  push: {
    logIn: () => {},
    logOut: () => {},
    setLanguage: () => {},
    listenToMessageActions: () => () => {},
    readTags: () => mockReadTags(),
    setTags: (tags: object) => Object.assign(mockTags, tags),
    removeTags: (names: string[]) => names.forEach((name) => delete mockTags[name]),
  },
  listenToForeground: (listener: (isInForeground: boolean) => void) => {
    mockReturn = () => listener(true);
    return () => {};
  },
}));
jest.mock('../profile/user-records', () => ({
  updateProfile: async () => {},
  addProfileListener: (_uid: string, listener: typeof mockTell) => {
    mockTell = listener;
    return () => {};
  },
}));
jest.mock('./locale', () => ({ localeState: jest.requireActual('jotai').atom('en') }));

/** Starts with the profile as the device kept it from the last run. */
async function start(profile: object) {
  // User and profile must be in the store before the hook mounts, since its first effects already
  // read from it.
  const store = createStore();
  store.set(userState, { uid: 'mira' });
  store.set(profileState, profile);
  renderHook(usePushUser, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  return store;
}

/**
 * The async `act` also lets the reading of the tags, which `receive` starts without waiting,
 * finish before the test goes on.
 */
const confirm = (profile: object) => act(async () => mockTell(profile, true));

beforeEach(() => {
  mockTags = { otters: 'group', dailyReview: '06' };
  // Hands out a copy, so that a later removal does not alter an answer already given.
  mockReadTags.mockReset().mockImplementation(async () => ({ ...mockTags }));
});

it('tags the groups that the server confirms, and no others', async () => {
  await start({ groups: ['otters'] });
  await act(async () => mockTell({ groups: ['otters'] }, false));
  expect(mockTags).toEqual({ otters: 'group', dailyReview: '06' });
  // "otters" goes because its value is "group" and the confirmed list lacks it. `dailyReview` has
  // the value "06" and is therefore no group tag.
  await confirm({ groups: ['commuters'] });
  expect(mockTags).toEqual({ commuters: 'group', dailyReview: '06' });
});

it('does not change the hour of a user who signs in on a new device', async () => {
  const store = await start({ notifications: true });
  await confirm({ notifications: true });
  expect(mockTags).toMatchObject({ dailyReview: '06' });
  expect(store.get(reviewNotificationTimeState)).toMatch(/^\d\d:00$/);
});

it('asks again for an hour that it could not learn', async () => {
  mockReadTags.mockRejectedValueOnce(new Error('offline'));
  const store = await start({ notifications: true });
  await confirm({ notifications: true });
  expect(store.get(reviewNotificationTimeState)).toBeUndefined();
  // The groups are known from the confirmed profile, so coming back to the app is enough for
  // another attempt.
  await act(async () => mockReturn());
  expect(store.get(reviewNotificationTimeState)).toMatch(/^\d\d:00$/);
});

it('removes the hour when the profile says that the reminder is off, though the answer to that was lost', async () => {
  const store = await start({ notifications: true });
  await confirm({ notifications: true });
  // Only the profile changes, without `switchReminder`, so the removal has to come from the hook's
  // own effect.
  await act(async () => store.set(profileState, { notifications: false }));
  expect(mockTags).not.toHaveProperty('dailyReview');
});

it('does not set an hour for a reminder that was just switched off', async () => {
  const store = await start({ notifications: true });
  await confirm({ notifications: true });
  // At this point the stored profile still says that the reminder is on. The tag must stay away
  // both now and once the profile has caught up.
  await act(() => switchReminder(store, false));
  expect(mockTags).not.toHaveProperty('dailyReview');
  await act(async () => store.set(profileState, { notifications: false }));
  expect(mockTags).not.toHaveProperty('dailyReview');
});
