import { accounts, DELETE_ACCOUNT, push } from '@sylva/platform';
import { forgetTexts } from '../device/unsaved-texts';
import { ask, LONG_TIME_LIMIT } from '../server/backend';
import { awaitBriefly, forgetRecords, queryClient } from '../server/query-client';

async function endSession(): Promise<void> {
  push.logOut();
  await accounts.signOut();
}

const isChanging = () =>
  queryClient.isMutating({ predicate: ({ options }) => options.mutationFn !== signOut }) > 0;

/** Waits until all that the user has just changed has reached the servers. */
const changesArrive = () =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (isChanging()) return;
      stop();
      resolve();
    };
    const stop = queryClient.getMutationCache().subscribe(check);
    check();
  });

/** Signs out. First waits, a few seconds at most, for changes that are still being saved. */
export async function signOut(): Promise<void> {
  await awaitBriefly(changesArrive());
  await endSession();
}

/** Deletes the signed-in user's account for good. A refusal leaves everything as it is. */
export async function deleteAccount(): Promise<void> {
  await ask(DELETE_ACCOUNT, undefined, { method: 'PUT', timeLimit: LONG_TIME_LIMIT });
  await endSession();
}

/**
 * Calls `listener` each time a user has signed out or another one has signed in. The former user's records and unsaved
 * texts are deleted from the device before.
 */
export function listenToSessionEnd(listener: () => void): () => void {
  let last = accounts.currentUser()?.uid;
  return accounts.listen((user) => {
    const isOver = last && last !== user?.uid;
    last = user?.uid;
    if (!isOver) return;
    forgetRecords();
    forgetTexts();
    if (!user) push.logOut();
    listener();
  });
}
