import { withoutNulls } from '@sylva/util';
import { getCountFromServer, getDocFromServer, getDocsFromServer } from 'firebase/firestore';
import { isNetworkFailure } from '../network-failure';
import { withinTime } from '../within-time';
import { askWithToken } from './ask-with-token';
import { collectionAt, documentAt, type Path } from './path';
import { type Found, foundIn, type Query, queryFor } from './query';
import { countReconnections, reconnect } from './reconnect';

/** The library can take a minute to notice that a connection is dead. */
const TIME_LIMIT = 10_000;
/** If a read fails sooner, the library may not have tried at all: it pauses after each failed attempt. */
const AT_ONCE = 1000;

/** Asks the server. If the library has not really tried, or a reconnection has cut the read off, asks once more. */
async function ask<T>(read: () => Promise<T>): Promise<T> {
  const attempt = () => withinTime(TIME_LIMIT, askWithToken(read));
  const start = Date.now();
  const countBefore = countReconnections();
  try {
    return await attempt();
  } catch (error) {
    if (!isNetworkFailure(error)) throw error;
    const duration = Date.now() - start;
    const wasCutOff = await reconnect(countBefore);
    if (duration > (wasCutOff ? TIME_LIMIT - AT_ONCE : AT_ONCE)) throw error;
    return attempt();
  }
}

/** The document as the server has it; nothing when there is none. */
export async function read<T>(path: Path): Promise<T | undefined> {
  const document = documentAt(path);
  if (!document) return undefined;
  const snapshot = await ask(() => getDocFromServer(document));
  return withoutNulls(snapshot.data() as T | undefined);
}

/** The documents of a collection that match, as the server has them. */
export async function readAll<T>(path: Path, query: Query = {}): Promise<Found<T>[]> {
  const collection = collectionAt(path);
  if (!collection) return [];
  const { docs } = await ask(() => getDocsFromServer(queryFor(collection, query)));
  return foundIn(docs, query);
}

/** How many documents of a collection match. None of them is sent. */
export async function count(path: Path, query: Query): Promise<number> {
  const collection = collectionAt(path);
  if (!collection) return 0;
  return (await ask(() => getCountFromServer(queryFor(collection, query)))).data().count;
}
