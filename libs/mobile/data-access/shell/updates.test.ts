/*
 * Drives `updateAtStart`, `isUrgent` and `useOTAUpdates` on fake time, with the platform's update
 * service, alerts and foreground events replaced by mocks. A test first decides what the check and
 * the download will answer, then calls `begin`, whose returned function moves the clock and reads
 * the result from a fresh store. What happened is judged by `otaUpdateState` together with the
 * recorded calls of the two install functions. The last group renders the hook instead and plays
 * the user's moves through `mockMove`.
 */
import { Env } from '@sylva/types';
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { otaUpdateState } from './shell-state';
import { isUrgent, updateAtStart, useOTAUpdates } from './updates';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use only outer variables whose
 * names begin with `mock`. The factory wraps them in functions because it runs before these
 * constants have their values.
 */
const mockCheck = jest.fn();
const mockDownload = jest.fn();
const mockInstall = jest.fn(async () => {});
const mockInstallAfterAbsence = jest.fn();
const mockReportError = jest.fn();
const mockAsk = jest.fn(async (_question: { title: string }) => 'Not now');
let mockIsWaiting = false;
let mockEnv = 'production';
let mockMove = (_isInForeground: boolean) => {};
jest.mock('@sylva/platform', () => {
  const platform = {
    ...jest.requireActual('@sylva/platform'),
    alerts: { ask: (question: { title: string }) => mockAsk(question) },
    // Keeps the newest listener, so that a test can send the app to the background and back by
    // calling `mockMove`.
    listenToForeground: (listener: typeof mockMove) => {
      mockMove = listener;
      return () => {};
    },
    errorReports: { reportError: (error: Error) => mockReportError(error.message) },
    updates: {
      check: () => mockCheck(),
      download: (onProgress: (share: number) => void) => mockDownload(onProgress),
      install: () => mockInstall(),
      installAfterAbsence: (minimum: number) => mockInstallAfterAbsence(minimum),
      isInstallWaiting: () => mockIsWaiting,
    },
  };
  // A getter, so that a test can change `mockEnv` after the modules have been loaded. A plain
  // property would keep the first value.
  return Object.defineProperty(platform, 'ENV', { get: () => mockEnv });
});

const after = <T>(milliseconds: number, value: T) =>
  new Promise<T>((resolve) => setTimeout(() => resolve(value), milliseconds));

/** Starts the app. The returned function lets time pass and tells what has happened by then. */
async function begin() {
  const store = createStore();
  updateAtStart(store);
  return async (milliseconds: number) => {
    // The async variant also lets promises settle, so even 0 milliseconds carry an update through
    // a check that is answered at once.
    await jest.advanceTimersByTimeAsync(milliseconds);
    const { ready, downloadProgress } = store.get(otaUpdateState);
    // `installed` is "now" after a restart was asked for, otherwise the absence in milliseconds
    // that was passed on, or undefined if nothing is to be installed.
    return {
      ready,
      progress: downloadProgress?.value,
      installed: mockInstall.mock.calls.length ? 'now' : mockInstallAfterAbsence.mock.calls[0]?.[0],
    };
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  // This forgets calls but keeps implementations, so the defaults are set again below and each
  // test that starts the app sets its own answer for `mockCheck`.
  jest.clearAllMocks();
  mockDownload.mockResolvedValue(undefined);
  mockInstall.mockResolvedValue(undefined);
  mockEnv = 'production';
  mockIsWaiting = false;
});

it.each([
  ['none', Env.dev, false],
  ['optional', Env.production, false],
  ['optional', Env.staging, true],
  ['mandatory', Env.production, true],
  ['failed-before', Env.dev, false],
  ['needs-native-build', Env.dev, false],
] as const)('knows whether the start waits for "%s" in %s', (release, env, isAwaited) =>
  expect(isUrgent(release, env)).toBe(isAwaited),
);

it('starts at once without an update', async () => {
  mockCheck.mockResolvedValue('none');
  expect(await (await begin())(0)).toEqual({ ready: true, progress: 0, installed: undefined });
  expect(mockDownload).not.toHaveBeenCalled();
});

it('waits three seconds for an answer', async () => {
  // This check never answers, so only the timer of 3000 ms can let the start go on.
  mockCheck.mockReturnValue(new Promise(() => {}));
  const wait = await begin();
  expect(await wait(2999)).toMatchObject({ ready: false });
  expect(await wait(1)).toMatchObject({ ready: true });
});

it('does not wait for an optional update, and installs it after an absence', async () => {
  mockCheck.mockResolvedValue('optional');
  mockDownload.mockReturnValue(after(5000, undefined));
  const wait = await begin();
  expect(await wait(0)).toMatchObject({ ready: true, installed: undefined });
  expect(await wait(5000)).toMatchObject({ progress: 0, installed: 30_000 });
});

it('starts with a mandatory update and shows how much has arrived', async () => {
  mockCheck.mockResolvedValue('mandatory');
  mockDownload.mockImplementation(async (onProgress) => {
    await after(20_000, undefined);
    onProgress(0.5);
    await after(20_000, undefined);
  });
  const wait = await begin();
  expect(await wait(20_000)).toEqual({ ready: false, progress: 0.5, installed: undefined });
  // The restart comes a moment later.
  expect(await wait(20_000)).toEqual({ ready: false, progress: 0.5, installed: 'now' });
  // The mocked install restarts nothing. The start therefore goes on when the 5000 ms allowed for
  // a restart are over.
  expect(await wait(5000)).toMatchObject({ ready: true });
});

it('goes on after a minute of a mandatory download', async () => {
  mockCheck.mockResolvedValue('mandatory');
  mockDownload.mockImplementation(async (onProgress) => {
    onProgress(0.5);
    await after(90_000, undefined);
    onProgress(1);
  });
  const wait = await begin();
  expect(await wait(59_999)).toMatchObject({ ready: false, progress: 0.5 });
  expect(await wait(1)).toMatchObject({ ready: true });
  // The download ends at 60,000 + 30,000 = 90,000 ms. The app is in use by then, so the last
  // report of 1 sets the progress back to 0, and the installation waits for an absence.
  expect(await wait(30_000)).toEqual({ ready: true, progress: 0, installed: 30_000 });
});

it('does not restart an app that is in use already', async () => {
  // The start goes on after 3000 ms, one second before the answer. Even a mandatory update then
  // has to wait for an absence.
  mockCheck.mockReturnValue(after(4000, 'mandatory'));
  expect(await (await begin())(5000)).toEqual({ ready: true, progress: 0, installed: 30_000 });
});

it.each([
  ['the service fails', () => mockCheck.mockRejectedValue(new Error('bad'))],
  [
    'the signature is wrong',
    () => {
      mockCheck.mockResolvedValue('mandatory');
      mockDownload.mockRejectedValue(new Error('bad'));
    },
  ],
])('starts when %s, and reports it once', async (_when, fail) => {
  fail();
  expect(await (await begin())(0)).toEqual({ ready: true, progress: 0, installed: undefined });
  expect(mockReportError.mock.calls).toEqual([['bad']]);
});

it('tells testers of a release that the store has', async () => {
  mockEnv = 'staging';
  mockCheck.mockResolvedValue('needs-native-build');
  expect(await (await begin())(0)).toMatchObject({ ready: true, installed: undefined });
  expect(mockAsk.mock.calls).toMatchObject([[{ title: 'Latest update on TestFlight.' }]]);
});

describe('while the app runs', () => {
  /** The user leaves the app and comes back. */
  async function comeBack() {
    mockCheck.mockResolvedValue('none');
    const { unmount } = renderHook(useOTAUpdates, { wrapper: Provider });
    await act(() => jest.advanceTimersByTimeAsync(0));
    // Forgets the check made at the start, so that the counts cover only the two moves below.
    mockCheck.mockClear().mockResolvedValue('optional');
    for (const isInForeground of [false, true]) {
      mockMove(isInForeground);
      // Lets the first run end. The second move would otherwise join it and not be counted.
      await act(() => jest.advanceTimersByTimeAsync(0));
    }
    unmount();
    return [mockCheck, mockAsk, mockInstallAfterAbsence].map(({ mock }) => mock.calls.length);
  }

  it('users get an update without being asked', async () => {
    // In production both leaving and returning look for an update. `mockIsWaiting` stays false
    // here, so the second move downloads again.
    expect(await comeBack()).toEqual([2, 0, 2]);
  });

  it('no update is looked for while one waits to be installed', async () => {
    mockIsWaiting = true;
    expect(await comeBack()).toEqual([0, 0, 0]);
  });

  it('testers are asked when they come back', async () => {
    mockEnv = 'dev';
    // Leaving does nothing for testers. The answer "Not now" ends the run before any download.
    expect(await comeBack()).toEqual([1, 1, 0]);
  });
});
