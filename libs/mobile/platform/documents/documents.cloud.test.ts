/*
 * Runs the document functions of a simulated device against a local cloud, signed in as one user.
 * The cloud, device and app are shared by all tests, so what one test writes is there for the
 * next.
 */
import { customToken } from '../../../../local-cloud/accounts/tokens';
import { Failure } from '../../../../local-cloud/firestore/failure';
import { type LocalCloud, startLocalCloud } from '../../../../local-cloud/server';
import { type App, createDevice, type Device, until } from '../test-device';
import type { Cursor } from './query';

const MIRA = ['users', 'mira'];
const MEMBERS = ['groups', 'birch', 'publicProfiles'];

/**
 * Gives a, b and c 10 seedlings, d 3 and e 4, so that the id has to decide among the first three.
 * The dates run the other way: a joined on 5 June, e on 1 June.
 */
const members = Object.fromEntries(
  ['a', 'b', 'c', 'd', 'e'].map((uid, index) => [
    [...MEMBERS, uid].join('/'),
    { seedlingsEarned: index < 3 ? 10 : index, joined: { time: `2025-06-0${5 - index}T08:00:00Z` } },
  ]),
);
const world = {
  accounts: [{ uid: 'mira', email: 'mira@birch.example' }],
  documents: { ...members, 'users/mira': { streak: 3, network: { friends: 2 } } },
};

/**
 * Without a replacement the spy lets requests through and only records them.
 */
const fetched = jest.spyOn(global, 'fetch');

let cloud: LocalCloud;
let device: Device;
let app: App;

beforeAll(async () => {
  cloud = await startLocalCloud({ world });
  device = createDevice(cloud.url);
  app = await device.start();
  await app.accounts.signInWithToken(customToken(cloud, 'mira'));
});
afterAll(async () => {
  await device.end();
  await cloud.stop();
});

it.each<[string, (documents: App['documents']) => Promise<unknown>]>([
  ['counting', ({ count }) => count(['seedlings'], { where: [['uid', '==', 'mira']] })],
  ['a change', ({ update }) => update(MIRA, { streak: 3 })],
])('tries %s again with a fresh token when the one it sent is refused', async (_what, ask) => {
  fetched.mockClear();
  // Refuses once, so the second attempt gets through.
  jest.spyOn(cloud, 'mayFail').mockRejectedValueOnce(new Failure('UNAUTHENTICATED', 'Expired'));
  await ask(app.documents);
  // One request for a token after `mockClear` shows that the second attempt did not reuse the
  // refused one.
  expect(fetched.mock.calls.filter(([url]) => String(url).includes('securetoken'))).toHaveLength(1);
});

it('leaves out what has no value, and merges maps field by field', async () => {
  const { documents } = app;
  // The dot addresses one field inside the map, so `friends` stays. `bio` must not appear at all.
  await documents.update(MIRA, { 'network.invited': 1, bio: undefined });
  // An empty map leaves the fields of an existing map alone, but creates one where there was none.
  await documents.merge(MIRA, { network: {}, offset: {}, eatLessMeat: { count: 1, lastReview: undefined } });
  expect(cloud.documents.get('users/mira')).toEqual({
    streak: 3,
    network: { friends: 2, invited: 1 },
    offset: {},
    eatLessMeat: { count: 1 },
  });
});

// The first two ids make `documentAt` return `undefined`: joined into a path, the second would
// name a document in a subcollection. The third is a valid id without a document.
it.each(['', 'mira/private/x', 'nobody'])('takes the id "%s" for a missing document', async (id) => {
  const { documents } = app;
  expect(await documents.read(['publicProfiles', id])).toBeUndefined();
  expect(await documents.readAll(['groups', id, 'publicProfiles'])).toEqual([]);
  await expect(documents.update(['publicProfiles', id], { displayName: 'Mira' })).rejects.toThrow();
  // The two functions of the promise serve as `onNext` and `onError`, so an error from the
  // listener fails the test.
  const heard = await new Promise((onNext, onError) =>
    documents.listen(['publicProfiles', id], onNext, onError),
  );
  expect(heard).toBeUndefined();
});

// Descending, the tie at 10 gives c, b, a, then e with 4 and d with 3. Ascending, the first page
// ends inside the tie, at a, so the cursor needs the id as well as the value to go on with b.
it.each([
  ['seedlingsEarned', 'desc', 'cba ed'],
  ['seedlingsEarned', 'asc', 'dea bc'],
  ['joined', 'asc', 'edc ba'],
] as const)('reads pages by %s, %s, also after a cursor that was stored', async (by, direction, expected) => {
  const { documents, fromStored } = app;
  const first = await documents.readAll(MEMBERS, { order: { by, direction }, limit: 3 });
  // The cursor of `joined` holds a timestamp, which must come back from JSON as one that
  // `forLibrary` recognises.
  const after = fromStored<Cursor>(JSON.stringify(first.at(-1)?.cursor));
  const second = await documents.readAll(MEMBERS, { order: { by, direction, after }, limit: 3 });
  expect([first, second].map((page) => page.map(({ id }) => id).join('')).join(' ')).toBe(expected);
});

it('tells only what the server has, and the same content only once', async () => {
  const refusal = jest.spyOn(console, 'warn').mockImplementation();
  const { documents } = app;
  const heard: unknown[] = [];
  const jonas = ['publicProfiles', 'jonas'];
  cloud.documents.set('publicProfiles/jonas', { displayName: 'Jonas' });
  documents.listen(
    jonas,
    (data) => heard.push(data),
    () => {},
  );
  const hears = async (count: number) => {
    await until(() => heard.length >= count);
  };
  await hears(1);
  documents.queueUpdate(jonas, { displayName: 'Not by Mira' });
  // The warning marks the refusal of the write. Neither the text shown meanwhile nor the return to
  // the old one may reach `heard`.
  await until(() => refusal.mock.calls.length);
  cloud.documents.set('publicProfiles/jonas', { displayName: 'Jonas the Green' });
  await hears(2);
  expect(heard).toEqual([{ displayName: 'Jonas' }, { displayName: 'Jonas the Green' }]);
});
