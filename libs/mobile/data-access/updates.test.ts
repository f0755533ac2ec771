import { Env } from '@sylva/types';
import { createStore } from 'jotai';
import { otaUpdateState } from './shell-state';
import { isUrgent, updateAtStart } from './updates';

const mockCheck = jest.fn();
const mockDownload = jest.fn();
const mockInstall = jest.fn(async () => {});
const mockInstallAfterAbsence = jest.fn();
const mockReportError = jest.fn();
jest.mock('@sylva/platform', () => ({
  ...jest.requireActual('@sylva/platform'),
  ENV: 'production',
  errorReports: { reportError: (error: Error) => mockReportError(error.message) },
  updates: {
    check: () => mockCheck(),
    download: (onProgress: (share: number) => void) => mockDownload(onProgress),
    install: () => mockInstall(),
    installAfterAbsence: (minimum: number) => mockInstallAfterAbsence(minimum),
  },
}));

const after = <T>(milliseconds: number, value: T) =>
  new Promise<T>((resolve) => setTimeout(() => resolve(value), milliseconds));

/** What has happened `milliseconds` after the start. */
async function begin() {
  const store = createStore();
  updateAtStart(store);
  return async (milliseconds: number) => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    const { ready, downloadProgress } = store.get(otaUpdateState);
    return {
      ready,
      progress: downloadProgress?.value,
      installed: mockInstall.mock.calls.length ? 'now' : mockInstallAfterAbsence.mock.calls[0]?.[0],
    };
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockDownload.mockResolvedValue(undefined);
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
  mockCheck.mockReturnValue(new Promise(() => {}));
  const wait = await begin();
  expect(await wait(2999)).toMatchObject({ ready: false });
  expect(await wait(1)).toMatchObject({ ready: true });
});

it('starts before an optional update, which comes after an absence', async () => {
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
  // The restart ends all of this.
  mockInstall.mockReturnValue(new Promise(() => {}));
  const wait = await begin();
  expect(await wait(20_000)).toEqual({ ready: false, progress: 0.5, installed: undefined });
  expect(await wait(20_000)).toEqual({ ready: false, progress: 0.5, installed: 'now' });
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
  expect(await wait(30_000)).toEqual({ ready: true, progress: 0, installed: 30_000 });
});

it('does not restart an app that is in use already', async () => {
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
