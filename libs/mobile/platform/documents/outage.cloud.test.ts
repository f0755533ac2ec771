/*
 * Stops and restarts a local cloud under a running app to check what reads, writes and listeners
 * do in an outage. Every test gets its own cloud and device and a signed-in user; `restartCloud`
 * then replaces the cloud within a test.
 */
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { customToken } from '../../../../local-cloud/accounts/tokens';
import { type LocalCloud, startLocalCloud } from '../../../../local-cloud/server';
import { type App, createDevice, type Device, until } from '../test-device';

const MIRA = ['users', 'mira'];
/**
 * The process id keeps test processes that run side by side from sharing a file.
 */
const FILE = join(tmpdir(), `sylva-outage-${process.pid}.json`);
const profile = { seedlingsEarned: 40, lastReview: { time: '2025-06-08T08:00:00Z' } };
const world = {
  accounts: ['mira', 'jonas'].map((uid) => ({ uid, email: `${uid}@birch.example` })),
  documents: { 'users/mira': profile, 'notifications/n1': { uid: 'mira', read: false } },
};

let cloud: LocalCloud;
let device: Device;
let app: App;

const startCloud = async (port?: number) => void (cloud = await startLocalCloud({ port, world, file: FILE }));
/**
 * Takes the port of the stopped cloud again, because the device was given its address only once.
 */
const restartCloud = () => startCloud(Number(new URL(cloud.url).port));

/** What a listener to the user's own document hears. */
function listenToMira() {
  // Each entry holds all arguments of one call. The tests expect the second to be `false` for the
  // stored copy and `true` once the server has answered.
  const heard: unknown[] = [];
  app.documents.listenToUser(
    'mira',
    (...what) => heard.push(what),
    () => {},
  );
  return heard;
}

beforeEach(async () => {
  await startCloud();
  device = createDevice(cloud.url);
  app = await device.start();
  await app.accounts.signInWithToken(customToken(cloud, 'mira'));
});
afterEach(async () => {
  // Comes first so that the shutdown runs with the real `setTimeout` and `Math.random`.
  jest.restoreAllMocks();
  await device.end();
  await cloud.stop();
  rmSync(FILE, { force: true });
});

it('without a connection, fails awaited calls for good and sends queued changes later', async () => {
  const { documents } = app;
  const heard = listenToMira();
  await until(() => heard.length);
  await cloud.stop();
  device.setConnected(false);
  // The device now reports a connection although the server is still down, so the calls below have
  // to fail by themselves.
  device.setConnected(true);
  const answers = await Promise.allSettled([
    documents.read(['groups', 'birch']),
    documents.readAll(['groups']),
    documents.update(MIRA, { streak: 4 }),
    documents.merge(MIRA, { streak: 5, offset: {} }),
    documents.add(['groupEvents'], { uid: 'mira' }),
  ]);
  expect(answers).toEqual(
    answers.map(() => ({ status: 'rejected', reason: Error('Network request failed') })),
  );
  documents.queueUpdate(MIRA, { language: 'de' });

  await restartCloud();
  // The library now pauses between its attempts. Even so, several reads at a time are answered at once.
  const reads = Array.from({ length: 6 }, () => documents.read(['groups', 'birch']));
  // The world has no such document, so `undefined` is the server's answer here, not a failure.
  expect(await Promise.all(reads)).toEqual(reads.map(() => undefined));
  await until(() => heard.length > 1);
  const [before] = heard[0] as [object];
  // Exactly one more report, without a streak of 4 or 5: the failed changes were not sent after
  // all, and the queued one was.
  expect(heard.slice(1)).toEqual([[{ ...before, language: 'de' }, true]]);
});

it('starts with the stored document, and never reports one as missing for lack of a connection', async () => {
  const first = listenToMira();
  await until(() => first.length);
  await cloud.stop();
  // Makes the library's random pauses between its attempts as long as they can be.
  const { random } = Math;
  // Maps every value into the range from 0.9 to 1, for example 0.5 to 0.95.
  jest.spyOn(Math, 'random').mockImplementation(() => 0.9 + random() / 10);
  // Starts the app again on the same device, whose storage still has the document of the first
  // run.
  app = await device.start();

  const heard = listenToMira();
  const notices = jest.fn();
  app.documents.listenToAll(['notifications'], { where: [['uid', '==', 'mira']] }, notices, () => {});
  app.documents.queueUpdate(MIRA, { language: 'de' });
  await expect(app.documents.read(MIRA)).rejects.toThrow('Network request failed');
  const lastReview = app.Timestamp.fromDate(new Date(profile.lastReview.time));
  // The queued language is absent, since the server has not confirmed it.
  expect(heard).toEqual([[{ seedlingsEarned: 40, lastReview }, false]]);
  expect(notices).not.toHaveBeenCalled();

  await wait(200);
  await restartCloud();
  device.setConnected(false);
  device.setConnected(true);
  const isBack = until(() => heard.length > 1 && notices.mock.calls.length);
  // `undefined` means that both listeners heard from the server within 900 ms; otherwise the race
  // ends with "late". `ref: false` keeps that timer from holding the process open.
  expect(await Promise.race([isBack, wait(900, 'late', { ref: false })])).toBeUndefined();
  expect(heard[1]).toEqual([{ seedlingsEarned: 40, lastReview, language: 'de' }, true]);
  expect(notices.mock.calls).toMatchObject([[[{ id: 'n1' }]]]);
});

it('does not wait for ever for a connection that has died', async () => {
  const heard = listenToMira();
  await until(() => heard.length);
  // A promise that never settles leaves requests without an answer, unlike a stopped server, which
  // refuses them.
  cloud.mayFail = () => new Promise(() => {});
  const { setTimeout } = global;
  // Shortens only delays of exactly 10,000 ms, to 100. It calls the `setTimeout` saved above, as
  // the global one is about to be this function.
  const hurry = (run: () => void, ms?: number) => setTimeout(run, ms === 10_000 ? 100 : ms);
  jest.spyOn(global, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
  await expect(app.documents.read(['groups', 'birch'])).rejects.toThrow('Network request failed');
});

it.each([
  ['signs out', () => app.accounts.signOut()],
  ['is replaced by another', () => app.accounts.signInWithToken(customToken(cloud, 'jonas'))],
])('forgets the document of a user who %s', async (_how, leave) => {
  const heard = listenToMira();
  await until(() => heard.length);
  // Makes sure that the document was stored, or the wait below would prove nothing.
  expect([...device.stored.values()].join()).toContain('seedlingsEarned');
  await leave();
  await until(() => ![...device.stored.values()].join().includes('seedlingsEarned'));
});
