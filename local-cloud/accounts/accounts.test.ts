/*
 * Runs the official Firebase client against a local cloud that is started afresh for each test,
 * and checks the account service from the client's side: whom it lets in, and which `auth/` code a
 * refusal turns into. Signing in goes over HTTP, while the tests reach into `cloud.state` and
 * `cloud.documents` directly to prepare or inspect what the server holds. The hooks set `cloud`,
 * `app` and `auth` anew, so these can be used only while a test or hook runs.
 */
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { deleteApp, type FirebaseApp, initializeApp } from 'firebase/app';
import {
  type Auth,
  connectAuthEmulator,
  getAuth,
  isSignInWithEmailLink,
  OAuthProvider,
  sendPasswordResetEmail,
  signInAnonymously,
  signInWithCredential,
  signInWithCustomToken,
  signInWithEmailAndPassword,
  signInWithEmailLink,
  updateProfile,
} from 'firebase/auth';
import type { SignInProvider } from '../cloud';
import { makeIdentityToken } from '../identity-provider/identity-token';
import { type LocalCloud, startLocalCloud } from '../server';
import { sendSignInLink } from './sign-in-link';
import { accountOf, customToken } from './tokens';

const MIRA = 'mira@birch.example';
/**
 * The process id keeps test processes that run side by side from sharing a file.
 */
const FILE = join(tmpdir(), `sylva-accounts-${process.pid}.json`);

let cloud: LocalCloud;
let app: FirebaseApp;
let auth: Auth;

beforeEach(async () => {
  cloud = await startLocalCloud({
    file: FILE,
    appUrl: 'http://app.example',
    world: {
      accounts: [
        { uid: 'mira', email: MIRA, name: 'Mira', created: { time: '2025-06-08T08:00:00Z' } },
        { uid: 'off', email: 'off@birch.example', disabled: true },
      ],
    },
  });
  app = initializeApp({ apiKey: 'local' });
  auth = getAuth(app);
  // Must come before the first request of `auth`, or the client would turn to the real service.
  connectAuthEmulator(auth, cloud.url, { disableWarnings: true });
});
// The client goes first, while its server still runs, and the file last, once no server uses it.
// Deleting the app also lets the next test make a default app with no user signed in.
afterEach(async () => {
  await deleteApp(app);
  await cloud.stop();
  rmSync(FILE, { force: true });
});

/**
 * Asks for the mail without a request and takes the newest one. Without any mail the link is
 * empty, and the test fails at its own expectation.
 */
function mailedLink(email = MIRA): string {
  sendSignInLink(cloud, email);
  return cloud.state.mails.at(-1)?.link ?? '';
}

describe('a mailed link', () => {
  it('signs in once', async () => {
    const link = mailedLink();
    expect(isSignInWithEmailLink(auth, link)).toBe(true);
    expect(new URL(link).searchParams.get('continueUrl')).toBe(cloud.appUrl);

    // The capital M differs from the stored address, as the server compares both in small letters.
    const { user } = await signInWithEmailLink(auth, 'Mira@birch.example', link);
    expect(user).toMatchObject({ uid: 'mira', displayName: 'Mira', email: MIRA, isAnonymous: false });
    expect(user.metadata.creationTime).toBe('Sun, 08 Jun 2025 08:00:00 GMT');
    expect(accountOf(cloud, 'identity', await user.getIdToken())?.uid).toBe('mira');

    // The code was deleted at the end of the successful sign-in, so the server no longer knows it.
    await expect(signInWithEmailLink(auth, MIRA, link)).rejects.toMatchObject({
      code: 'auth/invalid-action-code',
    });
  });

  it('works only with the address that it was sent to, even after somebody tried another one', async () => {
    const link = mailedLink();
    await expect(signInWithEmailLink(auth, 'jo@birch.example', link)).rejects.toMatchObject({
      code: 'auth/invalid-email',
    });
    // The mismatch is refused before the code is deleted, which is why the link still works for
    // its owner.
    await expect(signInWithEmailLink(auth, MIRA, link)).resolves.toBeDefined();
  });

  it('does not let a disabled account in', async () => {
    await expect(
      signInWithEmailLink(auth, 'off@birch.example', mailedLink('off@birch.example')),
    ).rejects.toMatchObject({ code: 'auth/user-disabled' });
  });
});

it('signs in with a custom token of its own only', async () => {
  await expect(signInWithCustomToken(auth, customToken(cloud, 'mira'))).resolves.toMatchObject({
    user: { uid: 'mira' },
  });
  // An identity token names the same account but was made for another use, which `accountOf` tells
  // apart.
  const identity = await auth.currentUser?.getIdToken();
  await expect(signInWithCustomToken(auth, `${identity}`)).rejects.toMatchObject({
    code: 'auth/invalid-custom-token',
  });
});

it('keeps people signed in when it is started again', async () => {
  const { user } = await signInWithCustomToken(auth, customToken(cloud, 'mira'));
  await cloud.stop();
  // The port must be the old one because `auth` stays connected to that address. No `world` is
  // given here, so the account can come only from the file.
  cloud = await startLocalCloud({ file: FILE, port: Number(new URL(cloud.url).port) });
  // Node learns with its next request that the old connection is gone.
  await fetch(cloud.url).catch(() => {});
  // `true` forces a request with the refresh token from before the restart, so that token must
  // outlive the server too.
  expect(accountOf(cloud, 'identity', await user.getIdToken(true))?.uid).toBe('mira');
});

it.each(['disabled', 'deleted'])('signs a %s account out', async (what) => {
  const { user } = await signInWithCustomToken(auth, customToken(cloud, 'mira'));
  if (what === 'deleted') cloud.state.accounts = [];
  else Object.assign(cloud.state.accounts[0] ?? {}, { disabled: true });
  // Without `true` the client would answer from its cached token, which is good for an hour, and
  // would not notice the change.
  await expect(user.getIdToken(true)).rejects.toMatchObject({ code: 'auth/user-token-expired' });
  expect(auth.currentUser).toBeNull();
});

it('takes a new name', async () => {
  const { user } = await signInWithCustomToken(auth, customToken(cloud, 'mira'));
  await updateProfile(user, { displayName: 'Mira Holm' });
  // Loads the account from the server again, so the name checked below is the one stored there.
  await user.reload();
  expect(user.displayName).toBe('Mira Holm');
});

// The attempts are wrapped in functions because this table is built before `beforeEach` has set
// `auth`.
it.each([
  ['auth/user-not-found', () => signInWithEmailAndPassword(auth, 'nobody@birch.example', 'secret')],
  ['auth/wrong-password', () => signInWithEmailAndPassword(auth, MIRA, 'secret')],
  ['auth/user-not-found', () => sendPasswordResetEmail(auth, 'nobody@birch.example')],
  ['auth/admin-restricted-operation', () => signInAnonymously(auth)],
])('refuses with %s what nobody may do', async (code, attempt) => {
  await expect(attempt()).rejects.toMatchObject({ code });
});

describe('an identity token', () => {
  const jo = { email: 'jo@birch.example', name: 'Jo Reed' };
  let birch: SignInProvider;
  // The provider id has to equal `birch.id`, by which the server finds the provider.
  const signIn = (idToken: string) =>
    signInWithCredential(auth, new OAuthProvider('oidc.birch').credential({ idToken }));

  // Runs after the outer hook, so `cloud.url` is already that of the new server.
  beforeEach(() => {
    const issuer = `${cloud.url}/identity-provider/birch`;
    birch = { id: 'oidc.birch', name: 'Birch', icon: '', issuer, clientId: 'sylva' };
    cloud.state.providers = [birch];
  });

  it('signs in, and makes an account that can join its company at the first time', async () => {
    const { user } = await signIn(makeIdentityToken(birch, jo));
    expect(user).toMatchObject({ email: jo.email, displayName: jo.name });
    // The second sign-in finds the account by its address, with this provider among its methods,
    // and so gets the same uid.
    await expect(signIn(makeIdentityToken(birch, jo))).resolves.toMatchObject({ user: { uid: user.uid } });

    // The group is written straight into the documents, and the request below then joins it with
    // the new user's own token.
    cloud.documents.set('groups/birch', { id: 'birch', type: 'mainGroup', customer: 'birch', members: [] });
    const joined = await fetch(`${cloud.url}/groups/joinGroupOrTeam`, {
      method: 'POST',
      headers: { Authorization: await user.getIdToken(), 'Content-Type': 'application/json' },
      body: JSON.stringify({ authProvider: 'oidc.birch' }),
    });
    expect(joined.status).toBe(200);
    expect(cloud.documents.get(`users/${user.uid}`)).toMatchObject({ customer: 'birch', groups: ['birch'] });
  });

  it('does not take over an account that signs in otherwise', async () => {
    // This first sign-in matters: it records "emailLink" as a method. An account without any
    // method would be let in through the provider.
    await signInWithEmailLink(auth, MIRA, mailedLink());
    await expect(signIn(makeIdentityToken(birch, { email: MIRA, name: '' }))).rejects.toMatchObject({
      code: 'auth/account-exists-with-different-credential',
    });
  });

  // Each case gets a valid token, but only the last one builds on it. The first two make their
  // own, with one field of the provider changed.
  it.each<[string, (good: string) => string]>([
    ['of another issuer', () => makeIdentityToken({ ...birch, issuer: 'http://elsewhere' }, jo)],
    ['for another app', () => makeIdentityToken({ ...birch, clientId: 'other' }, jo)],
    [
      'that was changed on its way',
      (good) => {
        const [header, payload = '', signature] = good.split('.');
        const claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
        const changed = Buffer.from(JSON.stringify({ ...claims, email: MIRA })).toString('base64url');
        // The old signature is kept, so it no longer fits the payload with Mira's address.
        return [header, changed, signature].join('.');
      },
    ],
  ])('%s is refused', async (_case, forge) => {
    await expect(signIn(forge(makeIdentityToken(birch, jo)))).rejects.toMatchObject({
      code: 'auth/invalid-credential',
    });
  });
});
