/*
 * Runs `signOut` on the real query client with fake time, to show how long it holds back the
 * account's sign-out while another mutation is pending.
 */
import { queryClient } from '../server/query-client';
import { signOut } from './session';

const mockSignOut = jest.fn();
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  accounts: { signOut: async () => mockSignOut() },
  push: { logOut: () => {} },
}));

const run = (mutationFn: () => Promise<unknown>) =>
  queryClient
    .getMutationCache()
    .build(queryClient, { mutationFn })
    .execute(undefined)
    .catch(() => {});

beforeEach(() => {
  jest.useFakeTimers();
  queryClient.clear();
  mockSignOut.mockReset();
});

it.each([
  ['at once when no change is being saved', undefined, 0],
  ['after a change that is being saved', 1000, 1000],
  ['after three seconds when the change takes longer', 60_000, 3000],
])('signs out %s', async (_when, takes, after) => {
  if (takes) void run(() => new Promise((resolve) => setTimeout(resolve, takes)));
  // Screens run `signOut` as a mutation too. It must not wait for itself.
  void run(signOut);
  // Checks one millisecond before the expected moment, so that signing out too early fails too.
  // With 0 there is no earlier moment to check.
  if (after) {
    await jest.advanceTimersByTimeAsync(after - 1);
    expect(mockSignOut).not.toHaveBeenCalled();
  }
  await jest.advanceTimersByTimeAsync(10);
  expect(mockSignOut).toHaveBeenCalledTimes(1);
});
