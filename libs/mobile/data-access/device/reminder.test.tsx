/*
 * Checks how the daily reminder is switched and checked, and how its local time becomes a UTC hour
 * tag and back. The platform mocks keep permission status, tags and user in module variables,
 * which the cases set before they act. `start` gives each case a new store and hook. Profile
 * writes first land in a local copy and reach the store only through `deliver`, so a test can look
 * at the time in between, when the user's choice covers the stored value.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { profileState } from '../profile/profile';
import {
  checkReminder,
  knownReminderTimeState,
  reviewNotificationTimeState,
  tagOfTime,
  timeOfTag,
  useNotificationsPermission,
} from './reminder';

/**
 * Jest moves `jest.mock` above the other code, and its factory may refer to outer variables only
 * if their names begin with `mock`.
 */
let mockStatus = 'granted';
let mockTags: Record<string, string> = {};
let mockUser = 'mira';
const mockUpdate = jest.fn();
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  accounts: { currentUser: () => ({ uid: mockUser }) },
  permissions: {
    check: async () => ({ status: mockStatus, isProvisional: false }),
    request: async () => (mockStatus = 'blocked'),
  },
  push: {
    setTags: (tags: object) => Object.assign(mockTags, tags),
    removeTags: (names: string[]) => names.forEach((name) => delete mockTags[name]),
  },
}));
jest.mock('../profile/user-records', () => ({ updateProfile: (fields: object) => mockUpdate(fields) }));

/**
 * `getTimezoneOffset` is negative east of UTC, hence the sign: two hours ahead gives 120, and
 * 17:00 becomes the tag "15". Computing the tag lets the tests run in different time zones.
 */
const HERE = -new Date().getTimezoneOffset();
const FIVE = { dailyReview: tagOfTime('17:00', HERE) };

/** A signed-in user's app. Writes to the profile arrive when `deliver` is called. */
function start(notifications: boolean, time?: string | null) {
  const store = createStore();
  let stored = { notifications };
  const deliver = () => act(async () => store.set(profileState, stored));
  store.set(profileState, stored);
  // Setting this atom changes no tag, so the tags are filled in separately.
  store.set(knownReminderTimeState, time);
  mockTags = time ? { dailyReview: tagOfTime(time, HERE) } : {};
  // The reset also drops a rejection that an earlier test has set.
  mockUpdate.mockReset().mockImplementation(async (fields) => void (stored = { ...stored, ...fields }));
  // With an infinite `gcTime` no clean-up timer is left to keep Jest waiting.
  const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });
  const { result } = renderHook(useNotificationsPermission, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      </Provider>
    ),
  });
  const isOn = () => result.current[0];
  const press = (isWanted: boolean) =>
    act(() => result.current[1].mutateAsync(isWanted).catch(() => undefined));
  return { store, isOn, press, deliver, profile: () => stored };
}

// Rounding down here and to the nearest hour on the way back must fit together. At 330 minutes, 17
// - 5.5 = 11.5 gives 11, and 11 + 6 is 17 again. At -210, 20.5 gives 20, and `Math.round(-3.5)` is
// -3, so 17 returns.
it.each([
  ['17:00', 120, '15'],
  ['01:00', 120, '23'],
  ['08:00', 120, '06'],
  ['00:00', 0, '00'],
  ['20:00', -300, '01'],
  ['17:00', 330, '11'],
  ['17:00', 345, '11'],
  ['17:00', -210, '20'],
])('keeps %s at %d minutes from UTC as "%s"', (time, offset, tag) => {
  expect(tagOfTime(time, offset)).toBe(tag);
  expect(timeOfTag(tag, offset)).toBe(time);
});

// A time of null means that there is no hour, undefined that it is not known yet. The refused case
// still gets 17:00, because the hour follows what was wanted and not what was granted.
it.each([
  ['on, and sets 17:00 when there is no hour yet', true, null, 'granted', true, FIVE],
  ['on and keeps the hour', true, '17:00', 'granted', true, FIVE],
  ['on and sets no hour while the old one is unknown', true, undefined, 'granted', true, {}],
  ['not on when the system refuses', true, null, 'denied', false, FIVE],
  ['off, and forgets the hour', false, '17:00', 'granted', false, {}],
])('switches %s', async (_what, isWanted, time, status, isOn, tags) => {
  mockStatus = status;
  const app = start(!isWanted, time);
  await app.press(isWanted);
  expect(app.isOn()).toBe(isOn);
  expect(app.profile().notifications).toBe(isOn);
  expect(mockTags).toEqual(tags);
});

it('follows the profile again once the change has arrived there', async () => {
  mockStatus = 'granted';
  const app = start(false, null);
  await app.press(true);
  await app.deliver();
  expect(app.isOn()).toBe(true);
  // This shows only if the delivery has cleared the user's own choice, which otherwise takes
  // precedence over the profile.
  await act(async () => app.store.set(profileState, { notifications: false }));
  expect(app.isOn()).toBe(false);
});

it('shows the stored value again when a change fails', async () => {
  const app = start(true, '17:00');
  // The profile is written before the tag is touched, so this failure must leave the hour in
  // place.
  mockUpdate.mockRejectedValue(new Error('offline'));
  await app.press(false);
  expect(app.isOn()).toBe(true);
  expect(mockTags).toEqual(FIVE);
});

it.each([
  ['switches it off where the system shows no notices', true, '17:00', 'blocked', false, {}],
  ['gives it an hour', true, null, 'granted', true, FIVE],
  ['removes the hour of one that is off', false, '17:00', 'granted', false, {}],
])('a check %s', async (_what, notifications, time, status, isOn, tags) => {
  mockStatus = status;
  const { store, profile } = start(notifications, time);
  await act(() => checkReminder(store));
  expect(profile().notifications).toBe(isOn);
  expect(mockTags).toEqual(tags);
  expect(store.get(reviewNotificationTimeState)).toBe('dailyReview' in tags ? '17:00' : null);
});

it('changes nothing for a user who signs in during a check', async () => {
  mockStatus = 'blocked';
  const { store } = start(true, '17:00');
  await act(async () => {
    // Not awaited: the check runs up to its wait for the permission, and the user changes during
    // that wait. Going on would switch off the reminder, as the status is "blocked".
    void checkReminder(store);
    mockUser = 'jonas';
  });
  expect(mockUpdate).not.toHaveBeenCalled();
  expect(mockTags).toEqual(FIVE);
});
