/*
 * Runs the accounts module of a test device against a local cloud and follows one user from signed
 * out to signed in, through a restart, to signed out again without a network. The steps share
 * `cloud`, `device` and `app` and build on each other, so their order matters.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { sendSignInLink } from '../../../local-cloud/accounts/sign-in-link';
import { type LocalCloud, startLocalCloud } from '../../../local-cloud/server';
import type { User } from './accounts';
import { type App, createDevice, type Device } from './test-device';

const EMAIL = 'mira@birch.example';
const created = { time: '2025-06-08T08:00:00Z' };
const world = { accounts: [{ uid: 'mira', email: EMAIL, name: 'Mira', created }] };
/**
 * The account as the app reports it: `created.time` reappears in `creationTime` as a UTC date
 * string for the same moment.
 */
const MIRA = {
  uid: 'mira',
  email: EMAIL,
  displayName: 'Mira',
  creationTime: 'Sun, 08 Jun 2025 08:00:00 GMT',
};

let cloud: LocalCloud;
let device: Device;
let app: App;

/** What a listener hears, with a way to wait for the next event. */
function listen() {
  // Events queue here until they are read, so one that arrives before anybody waits isn't lost.
  const events: (User | null)[] = [];
  // Does nothing until a reader waits, then holds the resolver of that wait. There is room for one
  // resolver, so read the events one at a time.
  let wake = () => {};
  app.accounts.listen((user) => {
    events.push(user);
    wake();
  });
  return async () => {
    if (!events.length) await new Promise<void>((resolve) => (wake = resolve));
    return events.shift();
  };
}

function mailedLink() {
  sendSignInLink(cloud, EMAIL);
  // Takes the newest mail straight after sending, so the mail must be in the state by the time
  // `sendSignInLink` returns.
  return cloud.state.mails.at(-1)?.link ?? '';
}

beforeAll(async () => {
  cloud = await startLocalCloud({ world });
  device = createDevice(cloud.url);
  app = await device.start();
});
afterAll(() => device.end());

it('tells who is signed in: after a link, a start and a sign-out', async () => {
  const next = listen();
  expect(await next()).toBeNull();
  await expect(app.accounts.identityToken()).rejects.toMatchObject({ code: 'auth/no-user' });

  const link = mailedLink();
  // `map` calls `isSignInLink` detached from `accounts`, so that function can't rely on `this`.
  expect([link, 'https://sylva.example/invite?id=1'].map(app.accounts.isSignInLink)).toEqual([true, false]);
  expect(await app.accounts.signInWithLink(EMAIL, link)).toEqual(MIRA);
  expect(await next()).toEqual(MIRA);
  // A link works once: the second use is rejected although the user is already signed in.
  await expect(app.accounts.signInWithLink(EMAIL, link)).rejects.toMatchObject({
    code: 'auth/invalid-action-code',
  });

  const answered = jest.fn();
  // Holds back the cloud's answers by 500 ms, so `answered` shows whether the start had to wait
  // for one.
  cloud.mayFail = () => wait(500).then(answered);
  app = await device.start();
  // The restart replaced `app`, so events now need a listener on the new one.
  const nextAfterStart = listen();
  expect(app.accounts.currentUser()).toEqual(MIRA);
  expect(await nextAfterStart()).toEqual(MIRA);
  // The user was known before any delayed answer came, hence from what the device had kept.
  expect(answered).not.toHaveBeenCalled();

  await cloud.stop();
  // With the cloud stopped, `true` asks for a token that needs the network, while the sign-out
  // below still succeeds and reaches the listener.
  await expect(app.accounts.identityToken(true)).rejects.toThrow('Network request failed');
  await app.accounts.signOut();
  expect(app.accounts.currentUser()).toBeUndefined();
  expect(await nextAfterStart()).toBeNull();
});
