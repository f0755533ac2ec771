import { accounts, fastStore, fromStored } from '@sylva/platform';
import type { PersistedClient, Persister } from '@tanstack/react-query-persist-client';

const KEY = 'records';
const PAUSE = 1000;

interface Copy {
  uid: string;
  client: PersistedClient;
}

const currentUid = () => accounts.currentUser()?.uid;

let latest: PersistedClient;
let written: string | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** A text that changes when any record is updated. Comparing it is cheaper than comparing the data. */
const versionOf = ({ clientState: { queries } }: PersistedClient) =>
  queries.map(({ queryHash, state }) => `${queryHash} ${state.dataUpdatedAt} ${state.isInvalidated}`).join();

function write() {
  timer = undefined;
  const uid = currentUid();
  // Records that are not kept, such as the rows of long lists, cause calls too. Then there is nothing new to write.
  const version = `${uid} ${versionOf(latest)}`;
  if (!uid || version === written) return;
  written = version;
  fastStore.set(KEY, JSON.stringify({ uid, client: latest } satisfies Copy));
}

/** Keeps the records on the device, for the user who saw them. Writes them once a second at most. */
export const persister: Persister = {
  persistClient(client) {
    latest = client;
    timer ??= setTimeout(write, PAUSE);
  },
  restoreClient() {
    const copy = fromStored<Copy>(fastStore.getString(KEY));
    return copy?.uid === currentUid() ? copy?.client : undefined;
  },
  removeClient() {
    clearTimeout(timer);
    timer = undefined;
    written = undefined;
    fastStore.delete(KEY);
  },
};
