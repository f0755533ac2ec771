/*
 * Drives the picture service through the real Firebase client library, so uploads, addresses and
 * error codes are checked as an app would meet them. The tests share one cloud, one client and its
 * signed-in user, and they write to the same few paths. Each test therefore uploads what it needs
 * before it reads.
 */
import { randomBytes } from 'node:crypto';
import { deleteApp, type FirebaseApp, initializeApp } from 'firebase/app';
import { type Auth, connectAuthEmulator, getAuth, signInWithCustomToken } from 'firebase/auth';
import {
  connectStorageEmulator,
  deleteObject,
  type FirebaseStorage,
  getDownloadURL,
  getMetadata,
  getStorage,
  ref,
  uploadBytes,
  uploadBytesResumable,
} from 'firebase/storage';
import { customToken } from '../accounts/tokens';
import { type LocalCloud, startLocalCloud } from '../server';

let cloud: LocalCloud;
let app: FirebaseApp;
let auth: Auth;
let storage: FirebaseStorage;

// Both accounts belong to the group, but only mira is among its admins. The writing test below
// depends on that difference.
beforeAll(async () => {
  cloud = await startLocalCloud({
    world: {
      accounts: [
        { uid: 'mira', email: 'mira@birch.example' },
        { uid: 'jo', email: 'jo@birch.example' },
      ],
      documents: { 'groups/otters': { members: ['mira', 'jo'], admins: ['mira'] } },
    },
  });
  app = initializeApp({ apiKey: 'local', storageBucket: 'sylva' });
  auth = getAuth(app);
  connectAuthEmulator(auth, cloud.url, { disableWarnings: true });
  storage = getStorage(app);
  connectStorageEmulator(storage, '127.0.0.1', Number(new URL(cloud.url).port));
});
// The table of writers below also signs in as jo, so every test starts by returning to mira.
beforeEach(() => signInWithCustomToken(auth, customToken(cloud, 'mira')));
afterAll(async () => {
  await deleteApp(app);
  await cloud.stop();
});

const MINE = 'images/users/mira/profilePicture.jpg';
const about = { contentType: 'image/jpeg', cacheControl: 'public, max-age=31536000' };

// This takes the resumable way, in which the server joins pieces by offset. Random bytes reveal a
// lost or doubled piece, and also any detour through a text encoding.
it('keeps a photo of several megabytes whole', async () => {
  const photo = randomBytes(3_000_000);
  await uploadBytesResumable(ref(storage, MINE), photo, about);
  const answer = await fetch(await getDownloadURL(ref(storage, MINE)));
  expect(answer.headers.get('content-type')).toBe(about.contentType);
  expect(answer.headers.get('cache-control')).toBe(about.cacheControl);
  expect(photo.equals(Buffer.from(await answer.arrayBuffer()))).toBe(true);
});

it('gives every upload a new address', async () => {
  const upload = async (bytes: Buffer) => {
    await uploadBytes(ref(storage, MINE), bytes, about);
    return getDownloadURL(ref(storage, MINE));
  };
  // The content holds a line break and dashes like those before a boundary, yet `readParts` looks
  // for the whole boundary and must not stop here.
  const first = await upload(Buffer.from('first\r\n--picture'));
  const second = await upload(Buffer.from('second'));
  expect(second).not.toBe(first);
  // The second upload replaced the token that the first address carries. A plain `fetch` sends no
  // sign-in, so nothing else lets it in.
  expect((await fetch(first)).status).toBe(403);
  expect(await (await fetch(second)).text()).toBe('second');
});

// The last path matches neither users nor groups, so it has no owner and even a signed-in user is
// refused.
it.each([
  ['mira', 'images/groups/otters/groupAvatar.jpg', true],
  ['jo', 'images/groups/otters/groupAvatar.jpg', false],
  ['jo', MINE, false],
  ['mira', 'elsewhere/mira/picture.jpg', false],
])('%s writing %s: %s', async (uid, path, may) => {
  await signInWithCustomToken(auth, customToken(cloud, uid));
  const upload = uploadBytes(ref(storage, path), Buffer.from('picture'), about);
  if (may) await expect(upload).resolves.toBeDefined();
  else await expect(upload).rejects.toMatchObject({ code: 'storage/unauthorized' });
});

it('deletes', async () => {
  await uploadBytes(ref(storage, MINE), Buffer.from('picture'), about);
  await deleteObject(ref(storage, MINE));
  await expect(getMetadata(ref(storage, MINE))).rejects.toMatchObject({ code: 'storage/object-not-found' });
});
