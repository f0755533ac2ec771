import { SyError, SyErrorCode } from '@sylva/util';
import {
  EmailAuthProvider,
  isSignInWithEmailLink,
  linkWithCredential,
  OAuthProvider,
  onAuthStateChanged,
  sendPasswordResetEmail,
  signInAnonymously,
  signInWithCredential,
  signInWithCustomToken,
  signInWithEmailAndPassword,
  signInWithEmailLink,
  signOut as endSession,
  updateProfile,
  type User as Account,
  type UserCredential,
} from 'firebase/auth';
import { fromStored } from './documents/timestamp';
import { fastStore } from './fast-store';
import { auth } from './firebase';
import { answerOf } from './network-failure';
import { withinTime } from './within-time';

export interface User {
  uid: string;
  displayName?: string;
  email?: string;
  photoURL?: string;
  /** When the account was made. */
  creationTime?: string;
}

const KEY = 'signed-in-user';
const TIME_LIMIT = 10_000;

const userOf = ({ uid, displayName, email, photoURL, metadata }: Account): User => ({
  uid,
  displayName: displayName ?? undefined,
  email: email ?? undefined,
  photoURL: photoURL ?? undefined,
  creationTime: metadata.creationTime,
});

/**
 * The user of the last run, until the service reports who is signed in. It first confirms the session over the network,
 * which takes up to a minute on a bad connection. Meanwhile the user can see what the device has stored.
 */
let remembered = fromStored<User>(fastStore.getString(KEY));

/** The signed-in user, `null` if there is none, `undefined` until that is known. */
let state: User | null | undefined = remembered;
const listeners = new Set<(user: User | null) => void>();

onAuthStateChanged(auth, (account) => {
  const user = account && userOf(account);
  const isNews = JSON.stringify(user) !== JSON.stringify(state);
  remembered = undefined;
  state = user;
  if (user) fastStore.set(KEY, JSON.stringify(user));
  else fastStore.delete(KEY);
  if (isNews) listeners.forEach((listener) => listener(user));
});

/** Tells who is signed in, or null: right after this call, then at each sign-in and sign-out. */
export function listen(listener: (user: User | null) => void): () => void {
  let isOver = false;
  queueMicrotask(() => {
    if (isOver) return;
    listeners.add(listener);
    if (state !== undefined) listener(state);
  });
  return () => {
    isOver = true;
    listeners.delete(listener);
  };
}

export const currentUser = () => (auth.currentUser ? userOf(auth.currentUser) : remembered);

function signedIn(): Account {
  if (!auth.currentUser) throw new SyError(SyErrorCode.authNoUser);
  return auth.currentUser;
}

async function fetchToken(isFresh: boolean): Promise<string> {
  await auth.authStateReady();
  return answerOf(signedIn().getIdToken(isFresh));
}

/** The token that proves to the services who the user is. */
export const identityToken = (isFresh = false) => withinTime(TIME_LIMIT, fetchToken(isFresh));

const userFrom = async (session: Promise<UserCredential>) => userOf((await answerOf(session)).user);

export const isSignInLink = (link: string) => isSignInWithEmailLink(auth, link);

export const signInWithLink = (email: string, link: string) =>
  userFrom(signInWithEmailLink(auth, email, link));

/** Signs in with a token that the backend made for this. */
export const signInWithToken = (token: string) => userFrom(signInWithCustomToken(auth, token));

/** Signs in with an identity token from a company's identity provider; `provider` is an id such as "oidc.birch". */
export const signInWithProvider = (provider: string, idToken: string) =>
  userFrom(signInWithCredential(auth, new OAuthProvider(provider).credential({ idToken })));

export const signOut = () => endSession(auth);

// Only `data-access/legacy.ts` calls what follows.

export const signInWithPassword = (email: string, password: string) =>
  userFrom(signInWithEmailAndPassword(auth, email, password));

export const signInAsNobody = () => userFrom(signInAnonymously(auth));

export const sendPasswordReset = (email: string) => answerOf(sendPasswordResetEmail(auth, email));

/** Lets the signed-in user sign in with a password too. */
export const addPassword = (email: string, password: string) =>
  userFrom(linkWithCredential(signedIn(), EmailAuthProvider.credential(email, password)));

export const setDisplayName = (displayName: string) => answerOf(updateProfile(signedIn(), { displayName }));
