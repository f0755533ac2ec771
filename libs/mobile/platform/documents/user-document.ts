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

// Deletes the stored copy when its user signs out or somebody else signs in.
listenToAccounts((user) => {
  if (!copyFor(user?.uid)) fastStore.delete(KEY);
});

/**
 * Listens to the user's own document. Begins with the copy that the device stored when the server last answered, so
 * that a start without a connection has something to show. For this copy `isConfirmed` is false: nothing may be written
 * back until the server has answered.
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
