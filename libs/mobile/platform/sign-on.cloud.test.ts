/*
 * Runs `signOn` against the identity provider of a local cloud, with the system's browser and the
 * sign-on window replaced. `answerPage` plays the user: it posts to the provider's page and hands
 * back the address of the redirect. The tests share one cloud, one device and one started app, and
 * after each of them the window must have been closed exactly once.
 */
import type { openAuthSessionAsync } from 'expo-web-browser';
import { type LocalCloud, startLocalCloud } from '../../../local-cloud/server';
import { type App, createDevice, type Device } from './test-device';

/**
 * The mock factory below calls this through an arrow function, so it is looked up at the time of
 * the call, when the constant exists.
 */
const mockOpen = jest.fn<ReturnType<typeof openAuthSessionAsync>, [page: string]>();
jest.mock('expo-web-browser', () => ({
  maybeCompleteAuthSession() {},
  openAuthSessionAsync: (page: string) => mockOpen(page),
}));
const mockClose = jest.fn();
jest.mock('./sign-on-window', () => ({ openSignOnWindow: () => ({ close: mockClose }) }));

let cloud: LocalCloud;
let device: Device;
let app: App;
let entry: Parameters<App['signOn']>[0];

beforeAll(async () => {
  cloud = await startLocalCloud({ world: {} });
  const provider = { issuer: `${cloud.url}/identity-provider/birch`, clientId: 'sylva' };
  // The provider can be registered only after the start, because its issuer contains the address
  // of the cloud.
  cloud.state.providers = [{ id: 'oidc.birch', name: 'Birch', icon: '', ...provider }];
  entry = { ...provider, redirect: 'sylva://cb/', loginHint: 'mira@birch.example' };
  device = createDevice(cloud.url);
  app = await device.start();
});
afterAll(() => Promise.all([device.end(), cloud.stop()]));

beforeEach(() => mockClose.mockClear());
// This also holds for the failing cases, since `signOn` closes its window in a `finally`.
afterEach(() => expect(mockClose).toHaveBeenCalledTimes(1));

/** The user answers on the provider's page, and the browser returns the address to which that page leads. */
const answerPage = (answer: 'email' | 'nothing', bringBack = (address: string) => address) =>
  mockOpen.mockImplementation(async (page) => {
    const hint = new URL(page).searchParams.get('login_hint') ?? '';
    const body = new URLSearchParams({ [answer]: hint });
    const { headers } = await fetch(page, { method: 'POST', body, redirect: 'manual' });
    return { type: 'success', url: bringBack(headers.get('location') ?? '') };
  });

it('signs in a user who has signed in at the company', async () => {
  answerPage('email');
  const token = await app.signOn(entry);
  expect(await app.accounts.signInWithProvider('oidc.birch', token)).toMatchObject({
    email: entry.loginHint,
  });
});

// The last case changes the `state` in the returned address, which then no longer matches the one
// sent.
it.each([
  ['the user closes the page', () => mockOpen.mockResolvedValue({ type: 'cancel' } as never), 'cancel'],
  ['the user refuses', () => answerPage('nothing'), 'denied'],
  [
    'the answer belongs to another request',
    () => answerPage('email', (address) => address.replace(/state=\w+/, 'state=other')),
    'Cross-Site',
  ],
])('fails with an error when %s', async (_when, arrange, message) => {
  arrange();
  await expect(app.signOn(entry)).rejects.toThrow(message);
});

it('says so when the provider cannot be reached', async () => {
  const unreachable = { ...entry, issuer: 'http://127.0.0.1:9' };
  await expect(app.signOn(unreachable)).rejects.toThrow('Network request failed');
});

it('says so after 20 seconds when the provider never answers', async () => {
  jest.useFakeTimers();
  const fetched = jest.spyOn(global, 'fetch').mockReturnValue(new Promise(() => {}));
  // The expectation is attached before the clock moves. Otherwise the promise would reject while
  // nothing handles it.
  const failure = expect(app.signOn(entry)).rejects.toThrow('Network request failed');
  await jest.advanceTimersByTimeAsync(20_100);
  await failure;
  fetched.mockRestore();
  jest.useRealTimers();
});
