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

/** What the backend knows the user by. */
export const getUserAuthToken = accounts.identityToken;

/** Gives a way to learn whether whoever is signed in now still is. */
export function watchUser(): () => boolean {
  const uid = accounts.currentUser()?.uid;
  return () => accounts.currentUser()?.uid === uid;
}

/**
 * Waits for something that concerns the signed-in user alone. Whoever is gone by then is not told any more: what would
 * follow must not reach the next user.
 */
export async function forUser<T>(answer: Promise<T>): Promise<T> {
  const isStillThere = watchUser();
  await Promise.allSettled([answer]);
  if (!isStillThere()) await new Promise(() => {});
  return answer;
}

/** Does something for one user, and nothing once that user is gone. */
export const onlyFor = async <T>(uid: string | undefined, act: () => Promise<T>): Promise<T> =>
  accounts.currentUser()?.uid === uid ? forUser(act()) : new Promise(() => {});

/** Null when nobody is signed in; without a value until that is known. */
export const userState = atom<accounts.User | null>();
export const userIdState = atom((get) => get(userState)?.uid);
/** When the account was made. */
export const userCreationTimeState = atom((get) => get(userState)?.creationTime);

/** Keeps `userState` up to date, and returns nothing: whoever wants the user reads that. `useStart` calls it, once. */
export function useAuth() {
  const setUser = useSetAtom(userState);
  useEffect(() => addAuthStateListener(setUser), [setUser]);
}
