/*
 * Drives the local cloud with the real Firebase library, and in the last tests with bare HTTP
 * requests, to check writes, queries, listeners, ordered failures and lost answers. A test first
 * calls `start`, which fills the shared `cloud`, and then `databaseOf` for each device it needs.
 * What the app sees comes from the library, what the backend sees from `cloud.documents`, and many
 * tests compare the two. Whatever must be shut down is put on `closing`, which is emptied after
 * each test before the cloud stops.
 */
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { isDeepStrictEqual } from 'node:util';
import { deleteApp, initializeApp } from 'firebase/app';
import { connectAuthEmulator, getAuth, signInWithCustomToken } from 'firebase/auth';
import {
  arrayRemove,
  arrayUnion,
  collection,
  connectFirestoreEmulator,
  deleteField,
  disableNetwork,
  doc,
  type DocumentData,
  enableNetwork,
  endAt,
  type Firestore,
  type FirestoreSettings,
  getDocFromServer,
  getDocsFromServer,
  increment,
  initializeFirestore,
  limit,
  limitToLast,
  onSnapshot,
  orderBy,
  query,
  type QueryConstraint,
  runTransaction,
  serverTimestamp,
  setDoc,
  setLogLevel,
  startAfter,
  startAt,
  terminate,
  Timestamp,
  updateDoc,
  where,
} from 'firebase/firestore';
import { customToken, identityToken } from '../accounts/tokens';
import { type LocalCloud, startLocalCloud } from '../server';
import type { World } from '../world/world';

let cloud: LocalCloud;
/**
 * Its length also serves to name the apps in `databaseOf`.
 */
const closing: (() => Promise<unknown>)[] = [];

/**
 * The accounts are the same in each test, with mira first. A fixed `port` and a `file` are for
 * starting again where an earlier cloud left off.
 */
async function start(documents: World['documents'], more: { port?: number; file?: string } = {}) {
  const accounts = ['mira', 'jonas'].map((uid) => ({ uid, email: `${uid}@birch.example` }));
  cloud = await startLocalCloud({ world: { accounts, documents }, ...more });
}

/** The database as `uid` sees it, on a device of its own. */
async function databaseOf(uid: string, settings: FirestoreSettings = {}): Promise<Firestore> {
  // Two calls for mira need two names, such as mira0 and mira1, or they would not get separate
  // apps.
  const app = initializeApp({ projectId: 'sylva', apiKey: 'local' }, `${uid}${closing.length}`);
  const database = initializeFirestore(app, settings);
  const { hostname, port } = new URL(cloud.url);
  // Has to come before the database is first used; the library refuses to switch later.
  connectFirestoreEmulator(database, hostname, Number(port));
  closing.push(() => terminate(database).then(() => deleteApp(app)));
  const auth = getAuth(app);
  connectAuthEmulator(auth, cloud.url, { disableWarnings: true });
  // Awaited, so that the first request already carries the user.
  await signInWithCustomToken(auth, customToken(cloud, uid));
  return database;
}

// Hides the library's warnings about refused requests, which are expected here.
setLogLevel('error');

afterEach(async () => {
  // `splice(0)` empties the list while handing it over, so the next test begins with none. The
  // clients close first, while the cloud can still answer them.
  await Promise.all(closing.splice(0).map((close) => close()));
  await cloud.stop();
});

/** What a listener hears, one after the other. */
function hear(listen: (heard: (news: unknown) => void) => () => void) {
  // News that comes before anybody asks waits here; if `next` is called first, it leaves its
  // `resolve` in `wake`. There is room for one waiting call only, so calls to `next` must follow
  // one another.
  const news: unknown[] = [];
  let wake = () => {};
  const stop = listen((one) => {
    news.push(one);
    wake();
  });
  // Put in front, so that listeners stop before their database is terminated.
  closing.unshift(async () => stop());
  async function next(): Promise<unknown> {
    // Asks for the length and not the value, since `undefined` is proper news: it stands for a
    // missing document.
    if (!news.length) await new Promise<void>((resolve) => (wake = resolve));
    return news.shift();
  }
  return {
    next,
    // Skips all news before the wanted one. If that never comes, the test ends by its time limit.
    async until(wanted: unknown) {
      while (!isDeepStrictEqual(await next(), wanted));
    },
  };
}

/**
 * An error goes into the same queue as its code, so a refused listener shows up as an unexpected
 * value instead of silence.
 */
const hearDocument = (database: Firestore, path: string) =>
  hear((heard) =>
    onSnapshot(
      doc(database, path),
      (found) => heard(found.data()),
      (error) => heard(error.code),
    ),
  );

const hearIds = (database: Firestore, path: string, ...constraints: QueryConstraint[]) =>
  hear((heard) =>
    onSnapshot(
      query(collection(database, path), ...constraints),
      ({ docs }) => heard(docs.map(({ id }) => id)),
      (error) => heard(error.code),
    ),
  );

/** Updates a document as the app does when the user waits for it: the change reaches the server or fails. */
const updateNow = (database: Firestore, path: string, changes: DocumentData) =>
  runTransaction(database, async (transaction) => void transaction.update(doc(database, path), changes), {
    maxAttempts: 1,
  });

describe('writing', () => {
  test('changes documents as the app says', async () => {
    await start({
      'users/mira': {
        bio: 'old',
        offset: { seedlings: 5 },
        walking: { count: 1, lastReview: 'yes' },
        cycling: { count: 1 },
        activeHabits: ['a', 'b'],
        department: 'x',
      },
    });
    const database = await databaseOf('mira');
    const mira = doc(database, 'users/mira');
    // Names with dots change a single member: `walking.count` goes from 1 to 3 and `lastReview`
    // stays. The union adds only "c", as "b" is there already.
    await updateDoc(mira, {
      'walking.count': increment(2),
      'cycling.share': increment(0.5),
      activeHabits: arrayUnion('b', 'c'),
      department: deleteField(),
      since: serverTimestamp(),
      time: new Timestamp(1, 123456000),
    });
    // Merging goes down to the members given, so `walking` keeps its count. An empty map has none
    // and replaces the whole field, which removes the `share` just added.
    await setDoc(mira, { bio: '🌱', walking: { lastReview: 'no' }, cycling: {} }, { merge: true });
    await updateDoc(mira, { activeHabits: arrayRemove('a') });

    // Read from the server, as the library's cache would show its own idea of the result.
    const { since, time, ...others } = (await getDocFromServer(mira)).data() ?? {};
    expect(others).toEqual({
      bio: '🌱',
      offset: { seedlings: 5 },
      walking: { count: 3, lastReview: 'no' },
      cycling: {},
      activeHabits: ['b', 'c'],
    });
    // The server sets this time, so only its neighbourhood can be checked.
    expect(Math.abs(since.toMillis() - Date.now())).toBeLessThan(5000);
    // 123456000 nanoseconds are 123.456 milliseconds: the microseconds survive the way there and
    // back. The backend's `Date` below ends at 123 milliseconds.
    expect(time).toEqual(new Timestamp(1, 123456000));
    expect(cloud.documents.get('users/mira')).toEqual({
      ...others,
      since: since.toDate(),
      time: time.toDate(),
    });
  });

  test('fails where it cannot be done, and then changes nothing', async () => {
    await start({ 'users/mira': { bio: 'old' }, 'publicProfiles/mira': { profilePicture: '1' } });
    const database = await databaseOf('mira');
    const [mira, profile] = [doc(database, 'users/mira'), doc(database, 'publicProfiles/mira')];
    // Rights are checked before existence, so "not-found" also shows that mira may write here.
    await expect(updateDoc(doc(database, 'groups/g/publicProfiles/mira'), { a: 1 })).rejects.toMatchObject({
      code: 'not-found',
    });

    const both = runTransaction(
      database,
      async (transaction) => {
        await transaction.get(mira);
        // Changes the document between the transaction's read and its commit, so the update time
        // that was read no longer fits. With a single attempt the library does not start over with
        // a fresh read.
        cloud.documents.update('users/mira', { bio: 'new' });
        // The profile comes first and would pass by itself. That it keeps picture "1" shows that
        // nothing is stored until all writes have passed.
        transaction.update(profile, { profilePicture: '2' }).update(mira, { bio: 'mine' });
      },
      { maxAttempts: 1 },
    );
    await expect(both).rejects.toMatchObject({ code: 'failed-precondition' });
    expect(cloud.documents.get('publicProfiles/mira')).toEqual({ profilePicture: '1' });
    expect(cloud.documents.get('users/mira')).toEqual({ bio: 'new' });
  });

  test('a write behind a refused one is carried out once', async () => {
    await start({ 'users/mira': { count: 0 } });
    const database = await databaseOf('mira');
    const count = () => updateDoc(doc(database, 'users/mira'), { count: increment(1) });
    // Not awaited, so that the two increments queue up behind it.
    const refused = updateDoc(doc(database, 'users/jonas'), { count: 1 });
    await Promise.all([
      expect(refused).rejects.toMatchObject({ code: 'permission-denied' }),
      count(),
      count(),
    ]);
    // 0 + 1 + 1. A repeated write would give 3, a lost one 1.
    expect(cloud.documents.get('users/mira')).toEqual({ count: 2 });
  });

  test('is remembered as the app sent it', async () => {
    await start({ 'users/mira': { walking: { count: 1, goal: 2 } } });
    // The name with a dot arrives as a nested map, and the log writes a date as an object with
    // `time`.
    await updateNow(await databaseOf('mira'), 'users/mira', { 'walking.count': 2, at: new Date(0) });
    const sent = await (await fetch(`${cloud.url}/control/requests`)).json();
    expect(sent.at(-1)).toMatchObject({
      method: 'WRITE',
      path: 'users/mira',
      body: { walking: { count: 2 }, at: { time: '1970-01-01T00:00:00.000Z' } },
      uid: 'mira',
    });
  });
});

test('queries find, order and cut as the app asks', async () => {
  // The gaps are on purpose: d has no points, c and e have no start, and only e has a site, which
  // is null. Equal points in a and c show how ties are broken.
  await start({
    'groups/a': { customer: 'birch', members: ['mira'], points: 5, start: { day: 3 } },
    'groups/b': { customer: 'birch', members: ['mira', 'jonas'], points: 7.5, start: { day: 1 } },
    'groups/c': { customer: 'birch', members: [], points: 5 },
    'groups/d': { customer: 'birch', members: ['mira'], start: { day: 2 } },
    'groups/e': { customer: 'oak', members: ['mira'], points: 1, site: null },
  });
  const database = await databaseOf('mira');
  const found = async (...constraints: QueryConstraint[]) => {
    const { docs } = await getDocsFromServer(query(collection(database, 'groups'), ...constraints));
    // Ids have one letter each, so a result reads as a word in the order found.
    return docs.map(({ id }) => id).join('');
  };
  const birch = where('customer', '==', 'birch');
  const byPoints = orderBy('points', 'desc');

  // Without an order, documents come by id.
  expect(await found(birch)).toBe('abcd');
  expect(await found(birch, where('members', 'array-contains', 'mira'))).toBe('abd');
  // A field that is null is found; one that is missing is not.
  expect(await found(where('site', '==', null))).toBe('e');
  expect(await found(where('customer', 'in', ['oak', 'elm']))).toBe('e');
  // The range also sets the order: a and c with 5, then b with 7.5. The 1 of e lies outside, and d
  // has no points at all.
  expect(await found(where('points', '>', 1), where('points', '<=', 7.5))).toBe('acb');
  // Days 1, 2 and 3; documents without the field are left out.
  expect(await found(orderBy('start.day'))).toBe('bda');
  // Ids break the tie in the direction of the last order, here descending, so c stands before a.
  expect(await found(birch, byPoints)).toBe('bca');
  expect(await found(birch, byPoints, limit(2))).toBe('bc');
  // The whole list is b, c, a, e. This takes its end but keeps its order.
  expect(await found(byPoints, limitToLast(2))).toBe('ae');
  // A cursor by value treats equal points alike: `startAt` includes both c and a, `startAfter`
  // skips both.
  expect(await found(byPoints, startAt(5))).toBe('cae');
  expect(await found(byPoints, startAfter(5))).toBe('e');
  expect(await found(byPoints, endAt(5))).toBe('bca');
  const third = await getDocFromServer(doc(database, 'groups/c'));
  // A document as cursor also carries its id and so can cut between equals: right after c comes a.
  expect(await found(byPoints, startAfter(third), limit(1))).toBe('a');
});

describe('listening', () => {
  // Runs once with the library's own choice of connection and once with long polling forced on the
  // phone.
  test.each([false, true])('hears of everybody who changes a document (long polling: %s)', async (polls) => {
    await start({ 'users/mira': { seedlings: 1 } });
    const phone = await databaseOf('mira', { experimentalForceLongPolling: polls });
    const browser = await databaseOf('mira');
    const heard = hearDocument(phone, 'users/mira');
    expect(await heard.next()).toEqual({ seedlings: 1 });
    // A missing document is reported too, rather than leaving the listener waiting.
    expect(await hearDocument(phone, 'publicProfiles/mira').next()).toBeUndefined();

    await updateNow(browser, 'users/mira', { bio: 'Hi' });
    expect(await heard.next()).toEqual({ seedlings: 1, bio: 'Hi' });
    // Both updates run without a pause between them, so the phone is expected to hear only the
    // final 3.
    cloud.documents.update('users/mira', { seedlings: 2 });
    cloud.documents.update('users/mira', { seedlings: 3 });
    expect(await heard.next()).toEqual({ seedlings: 3, bio: 'Hi' });
    cloud.documents.remove('users/mira');
    expect(await heard.next()).toBeUndefined();
  });

  test('follows what enters and leaves a query', async () => {
    const note = { uid: 'mira', read: false };
    await start({
      'notifications/a': note,
      'notifications/b': note,
      'notifications/x': { ...note, uid: 'jonas' },
    });
    const database = await databaseOf('mira');
    // The condition on `uid` is what makes the query permissible; without it, the query at the end
    // of this test is refused.
    const unread = [where('uid', '==', 'mira'), where('read', '==', false)];
    const heard = hearIds(database, 'notifications', ...unread);
    expect(await heard.next()).toEqual(['a', 'b']);
    cloud.documents.set('notifications/c', note);
    expect(await heard.next()).toEqual(['a', 'b', 'c']);
    // The document still exists but no longer meets the conditions, so it must leave the result
    // just as a deleted one does.
    cloud.documents.update('notifications/a', { read: true });
    expect(await heard.next()).toEqual(['b', 'c']);
    cloud.documents.remove('notifications/b');
    expect(await heard.next()).toEqual(['c']);
    const everybodys = query(collection(database, 'notifications'), where('read', '==', false));
    await expect(getDocsFromServer(everybodys)).rejects.toMatchObject({ code: 'permission-denied' });
  });

  test('goes on after the cloud was started anew, without what is gone', async () => {
    // The process id keeps test runs at the same time from sharing a file.
    const file = join(tmpdir(), `sylva-documents-${process.pid}.json`);
    await start(
      { 'groups/a': { name: 'A' }, 'groups/b': { name: 'B' }, 'users/mira': { id: 'mira' } },
      { file },
    );
    const database = await databaseOf('mira');
    const [groups, mira] = [hearIds(database, 'groups'), hearDocument(database, 'users/mira')];
    expect([await groups.next(), await mira.next()]).toEqual([['a', 'b'], { id: 'mira' }]);

    // Offline, the app misses the changes below and has to learn of them after the restart,
    // including the two deletions.
    await disableNetwork(database);
    cloud.documents.remove('groups/a');
    cloud.documents.remove('users/mira');
    cloud.documents.set('groups/c', { name: 'C' });
    await cloud.stop();
    // The same port, because the database stays connected to that address. No documents are
    // passed, so they can only come from the file.
    cloud = await startLocalCloud({ port: Number(new URL(cloud.url).port), file });
    await enableNetwork(database);
    // Results from the cache may be heard first, so this waits for the right one instead of taking
    // the next.
    await groups.until(['b', 'c']);
    await mira.until(undefined);
    rmSync(file);
  });
});

test('an ordered failure affects as many requests as ordered', async () => {
  await start({ 'users/mira': { bio: '' }, 'groups/a': {} });
  const database = await databaseOf('mira');
  // `path` names a collection: a write to "users/mira" asks for failures ordered for "users".
  const order = (path: string, status: number) =>
    fetch(`${cloud.url}/control/fail`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ path, status }),
    });
  // Through a transaction with one attempt, since the library would repeat a plain update after
  // some failures and hide them.
  const write = () => updateNow(database, 'users/mira', { bio: 'Hi' });
  const read = () => getDocFromServer(doc(database, 'users/mira'));
  const list = () => getDocsFromServer(collection(database, 'groups'));

  // Names of members are text, hence `Number(status)` below. 500 has no reason of its own in the
  // table of ordered failures and becomes "internal".
  for (const [status, code] of Object.entries({
    403: 'permission-denied',
    500: 'internal',
    503: 'unavailable',
  })) {
    for (const [attempt, path] of [
      [write, 'users'],
      [read, 'users'],
      [list, 'groups'],
    ] as const) {
      await order(path, Number(status));
      await expect(attempt()).rejects.toMatchObject({ code });
      // The second attempt must succeed: the order was used up by the first and does not reach
      // into the next round.
      await attempt();
    }
  }
});

describe('a channel', () => {
  // With a body it sends a form, as the library does for its messages; without one it asks for the
  // answers.
  const ask = async (search: string, body?: Record<string, string>) => {
    const answer = await fetch(`${cloud.url}/google.firestore.v1.Firestore/Write/channel?${search}`, {
      method: body ? 'POST' : 'GET',
      body: body && new URLSearchParams(body),
    });
    return answer.text();
  };

  test('copes with lost answers: nothing is done twice, and all messages are sent again', async () => {
    await start({ 'users/mira': { count: 0 } });
    // The first account is mira, as `start` lists her first.
    const [mira] = cloud.state.accounts;
    const headers = `Authorization:Bearer ${mira && identityToken(cloud, mira, 'custom')}\r\n`;
    // A request without SID opens a channel. Its answer holds the new id as the first quoted word
    // of at least nine characters.
    const [, channel] =
      (await ask('', { headers, count: '1', ofs: '0', req0___data__: '{}' })).match(/"(\w{9,})"/) ?? [];
    const name = 'projects/sylva/databases/(default)/documents/users/mira';
    const updateTransforms = [{ fieldPath: 'count', increment: { integerValue: '1' } }];
    // An empty mask keeps the stored fields, so that the increment is the only change.
    const write = { update: { name }, updateMask: {}, updateTransforms };
    // `ofs` numbers the first message in the body. The opening sent number 0, so this is 1.
    const sent = { count: '1', ofs: '1', req0___data__: JSON.stringify({ writes: [write] }) };
    await ask(`SID=${channel}`, sent);
    // The same message again, as after a lost answer. It must be recognised by its number, or the
    // count would be 2.
    await ask(`SID=${channel}`, sent);
    const answer = await ask(`SID=${channel}&AID=0&CI=1`);
    expect(answer).toContain('commitTime');
    // AID still names 0 as the last answer received, so the later ones must come again, word for
    // word.
    expect(await ask(`SID=${channel}&AID=0&CI=1`)).toBe(answer);
    expect(cloud.documents.get('users/mira')).toEqual({ count: 1 });
  });

  test('that the cloud does not know makes the app open another one', async () => {
    await start({});
    expect(await ask('SID=before')).toMatch(/.Unknown SID/);
  });
});
