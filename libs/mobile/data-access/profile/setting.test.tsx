/*
 * Checks what `useSetting` shows while quick choices are written one after another and some are
 * refused. The write is replaced by a promise that the test settles by hand through `mockEnd`, and
 * an accepted write reaches `profileState` after a delay.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { profileState } from './profile';
import { useSetting } from './setting';

/** Accepts or refuses the write that is being sent. */
let mockEnd = (_isAccepted: boolean) => {};
/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outer variables whose names
 * start with "mock". The arrow functions below put off reading them until a call.
 */
const mockWrite = jest.fn();
const mockTell = jest.fn();
jest.mock('./user-records', () => ({ updateProfile: (fields: object) => mockWrite(fields) }));
jest.mock('../server/tell-failure', () => ({ tellFailure: () => mockTell() }));

function start() {
  const store = createStore();
  store.set(profileState, {});
  mockTell.mockReset();
  mockWrite.mockReset().mockImplementation(
    (fields: object) =>
      new Promise<void>((resolve, reject) => {
        // Set anew by each write, so it settles the one sent last.
        mockEnd = (isAccepted) => {
          if (!isAccepted) return reject(new Error('refused'));
          resolve();
          // The profile hears of it a little later.
          setTimeout(() => store.set(profileState, (profile) => ({ ...profile, ...fields })), 20);
        };
      }),
  );
  // An infinite `gcTime` starts no clean-up timer that could outlive the test.
  const client = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } });
  const { result } = renderHook(() => useSetting('emailSubscription'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      </Provider>
    ),
  });
  // Must outlast the 20 ms after which the profile hears of an accepted write.
  const wait = () => new Promise((resolve) => setTimeout(resolve, 50));
  return {
    isOn: () => result.current[0],
    choose: (value: boolean) => act(async () => result.current[1](value)),
    end: (isAccepted: boolean) =>
      act(async () => {
        mockEnd(isAccepted);
        await wait();
      }),
  };
}

// In the row with answers false, true, false, the last choice (false) stays on show through the
// first two answers. When it is refused too, the setting returns to true, which the second write
// stored.
it.each([
  // The quick choices of a user, whether each write is accepted, and what is shown after each write.
  [[false], [true], [false]],
  [[false], [false], [true]],
  [
    [false, true],
    [false, false],
    [true, true],
  ],
  [
    [false, true, false],
    [false, false, true],
    [false, false, false],
  ],
  [
    [false, true, false],
    [false, true, false],
    [false, false, true],
  ],
  [
    [false, true],
    [true, false],
    [true, false],
  ],
])('shows the last choice until it fails: %j, accepted: %j', async (choices, answers, shown) => {
  const { isOn, choose, end } = start();
  // The profile is empty, so this is the default.
  expect(isOn()).toBe(true);
  for (const choice of choices) {
    await choose(choice);
    expect(isOn()).toBe(choice);
  }
  for (const [turn, isAccepted] of answers.entries()) {
    // A write must wait until the one before has ended: before the first answer one choice has
    // been sent, before the second two.
    expect(mockWrite.mock.calls).toEqual(
      choices.slice(0, turn + 1).map((emailSubscription) => [{ emailSubscription }]),
    );
    await end(isAccepted);
    expect(isOn()).toBe(shown[turn]);
  }
  // Each refusal is told once, even one that a later choice has overtaken.
  expect(mockTell).toHaveBeenCalledTimes(answers.filter((isAccepted) => !isAccepted).length);
});
