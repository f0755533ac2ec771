import { accounts, DELETE_ACCOUNT, push } from '@sylva/platform';
import { accepted, send } from './backend';
import { forgetRecords } from './query-client';
import { forUser, getUserAuthToken } from './user';

export async function signOut(): Promise<void> {
  push.logOut();
  await accounts.signOut();
}

/** Deletes the signed-in user's account for good. A refusal leaves everything as it is. */
export async function deleteAccount(): Promise<void> {
  const deletion = getUserAuthToken().then((token) => send(DELETE_ACCOUNT, { method: 'PUT', token }));
  accepted(await forUser(deletion));
  await signOut();
}

/**
 * Calls back each time a user is gone: signed out, or replaced by another. What the device knew of that user is
 * forgotten by then.
 */
export function listenToSessionEnd(listener: () => void): () => void {
  let last = accounts.currentUser()?.uid;
  return accounts.listen((user) => {
    const isOver = last && last !== user?.uid;
    last = user?.uid;
    if (!isOver) return;
    forgetRecords();
    if (!user) push.logOut();
    listener();
  });
}
