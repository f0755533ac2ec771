import { setTimeout as wait } from 'node:timers/promises';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useLock } from './use-lock';

let mockStored: { isLocked?: boolean };
const mockRead = jest.fn();
/** The writes that have reached the server, each with a way to answer it. */
let mockWrites: { isLocked: boolean; accept: () => void; refuse: () => void }[];
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  documents: {
    read: () => mockRead(),
    update: (_path: string[], fields: { isLocked: boolean }) =>
      new Promise<void>((resolve, reject) => {
        const accept = () => {
          mockStored = { ...mockStored, ...fields };
          resolve();
        };
        mockWrites.push({ ...fields, accept, refuse: () => reject(new Error('refused')) });
      }),
  },
}));

/** Runs a step, and waits until the app has drawn the result. */
const see = (step: () => void) =>
  act(async () => {
    step();
    await wait(5);
  });

async function openTeam() {
  mockStored = { isLocked: false };
  mockWrites = [];
  mockRead.mockReset().mockImplementation(async () => mockStored);
  const client = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } },
  });
  const { result } = renderHook(() => useLock('owls'), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  return {
    isLocked: () => result.current.isLocked,
    press: () => see(() => result.current.toggle()),
    answer: (place: number, how: 'accept' | 'refuse') => see(() => mockWrites[place]![how]()),
  };
}

it('shows the change at once, and the stored value again if the server refuses', async () => {
  const team = await openTeam();
  await team.press();
  expect(team.isLocked()).toBe(true);
  await team.answer(0, 'refuse');
  expect(team.isLocked()).toBe(false);
});

it.each([
  ['accept', 'accept', false],
  ['accept', 'refuse', true],
  ['refuse', 'accept', false],
  ['refuse', 'refuse', false],
] as const)('writes two quick changes one after the other: %s, %s', async (first, second, isLocked) => {
  const team = await openTeam();
  await team.press();
  await team.press();
  expect(team.isLocked()).toBe(false);
  expect(mockWrites).toHaveLength(1);
  await team.answer(0, first);
  expect(team.isLocked()).toBe(false);
  expect(mockWrites).toMatchObject([{ isLocked: true }, { isLocked: false }]);
  // The team is not read between the two writes: the second one would make the result outdated.
  expect(mockRead).toHaveBeenCalledTimes(1);
  await team.answer(1, second);
  expect(team.isLocked()).toBe(isLocked);
  expect(mockRead).toHaveBeenCalledTimes(2);
});

it('keeps a new change while the team is read again', async () => {
  const team = await openTeam();
  await team.press();
  let answerRead = () => {};
  mockRead.mockImplementation(
    () => new Promise((resolve) => (answerRead = () => resolve({ isLocked: true }))),
  );
  await team.answer(0, 'accept');
  await team.press();
  await see(() => answerRead());
  expect(team.isLocked()).toBe(false);
});
