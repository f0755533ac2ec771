import { accounts } from '@sylva/platform';
import { SyError, SyErrorCode } from '@sylva/util';
import { atom, useSetAtom } from 'jotai';
import { useEffect } from 'react';

export const addAuthStateListener = accounts.listen;

/** Who is signed in. Fails when nobody is. */
export function getUser(): accounts.User {
  const user = accounts.currentUser();
  if (!user) throw new SyError(SyErrorCode.authNoUser);
  return user;
}

/** The token that tells the backend who the user is. */
export const getUserAuthToken = accounts.identityToken;

/** Remembers who is signed in now. The returned function says whether that user still is. */
export function watchUser(): () => boolean {
  const uid = accounts.currentUser()?.uid;
  return () => accounts.currentUser()?.uid === uid;
}

/**
 * Waits for an answer that is only for the signed-in user. If the user has changed by then, the promise never settles,
 * so that the code after it does not run for the next user.
 */
export async function forUser<T>(answer: Promise<T>): Promise<T> {
  const isStillThere = watchUser();
  await Promise.allSettled([answer]);
  if (!isStillThere()) await new Promise(() => {});
  return answer;
}

/** Calls `act` if this user is signed in. If not, or if the user changes meanwhile, the promise never settles. */
export const onlyFor = async <T>(uid: string | undefined, act: () => Promise<T>): Promise<T> =>
  accounts.currentUser()?.uid === uid ? forUser(act()) : new Promise(() => {});

/** Null when nobody is signed in, undefined until that is known. */
export const userState = atom<accounts.User | null>();
export const userIdState = atom((get) => get(userState)?.uid);
/** When the account was made. */
export const userCreationTimeState = atom((get) => get(userState)?.creationTime);

/** Keeps `userState` up to date. Only `useStart` calls this; other components read `userState`. */
export function useAuth() {
  const setUser = useSetAtom(userState);
  useEffect(() => addAuthStateListener(setUser), [setUser]);
}
