import { currentUser, listen as listenToAccounts } from '../accounts';
import { fastStore } from '../fast-store';
import { listen } from './calls';
import { fromStored } from './timestamp';

const KEY = 'user-document';

interface Copy<T> {
  uid: string;
  data: T;
}

function copyFor<T>(uid: string | undefined): T | undefined {
  const copy = fromStored<Copy<T>>(fastStore.getString(KEY));
  return copy?.uid === uid ? copy?.data : undefined;
}

function keep<T>({ uid, data }: Copy<T | undefined>) {
  if (currentUser()?.uid !== uid) return;
  if (data) fastStore.set(KEY, JSON.stringify({ uid, data }));
  else fastStore.delete(KEY);
}

// The copy belongs to the user who is signed in, and to nobody else.
listenToAccounts((user) => {
  if (!copyFor(user?.uid)) fastStore.delete(KEY);
});

/**
 * Listens to the user's own document. Begins with what the server confirmed last, also in an earlier run, so that
 * a start without a connection has something to show. `isConfirmed` says whether the server has answered by now;
 * nothing may be written back before.
 */
export function listenToUser<T>(
  uid: string,
  onNext: (data: T | undefined, isConfirmed: boolean) => void,
  onError: (error: Error) => void,
): () => void {
  let isWaiting = true;
  const copy = copyFor<T>(uid);
  if (copy) queueMicrotask(() => isWaiting && onNext(copy, false));

  const stop = listen<T>(
    ['users', uid],
    (data) => {
      isWaiting = false;
      keep({ uid, data });
      onNext(data, true);
    },
    onError,
  );
  return () => {
    isWaiting = false;
    stop();
  };
}
