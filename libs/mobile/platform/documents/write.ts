import { isRecord } from '@sylva/util';
import { doc, runTransaction, type Transaction, updateDoc } from 'firebase/firestore';
import { askWithToken } from './ask-with-token';
import { database } from './database';
import { forLibrary } from './for-library';
import { collectionAt, documentAt, type Path } from './path';

/** Fields that are `undefined` are left out, at any depth. */
export type Fields = Record<string, unknown>;

function existing<T>(place: T | undefined): T {
  if (!place) throw Object.assign(new Error('There is no such document'), { code: 'not-found' });
  return place;
}

/**
 * Writes now, or fails for good. A plain write of the library would stay in its queue after a failure, and still reach
 * the server later.
 */
const commit = (change: (transaction: Transaction) => unknown) =>
  askWithToken(() =>
    runTransaction(database, async (transaction) => void (await change(transaction)), { maxAttempts: 1 }),
  );

/** Replaces the named fields of a document, which must exist. A "." in a name leads into a map. */
export async function update(path: Path, fields: Fields): Promise<void> {
  const document = existing(documentAt(path));
  await commit((transaction) => transaction.update(document, forLibrary(fields)));
}

/** Leaves out empty maps where `stored` already has a map of that name. */
const withoutEmptyMaps = (fields: Fields, stored: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([name, value]) => {
      const known = stored[name];
      if (!isRecord(value) || !isRecord(known)) return [[name, value]];
      const rest = withoutEmptyMaps(value, known);
      return Object.keys(rest).length ? [[name, rest]] : [];
    }),
  );

/** Writes into a document, field by field also within maps, and creates it when it is missing. */
export async function merge(path: Path, fields: Fields): Promise<void> {
  const document = existing(documentAt(path));
  // The library would replace a stored map by an empty one, and its content would be lost.
  const mayEmptyMaps = JSON.stringify(fields).includes('{}');
  await commit(async (transaction) => {
    const stored = mayEmptyMaps ? (await transaction.get(document)).data() : undefined;
    transaction.set(document, forLibrary(withoutEmptyMaps(fields, stored ?? {})), { merge: true });
  });
}

/** Creates a document and gives its new id. */
export async function add(path: Path, fields: Fields): Promise<string> {
  const document = doc(existing(collectionAt(path)));
  await commit((transaction) => transaction.set(document, forLibrary(fields)));
  return document.id;
}

/** Like `update`, but returns at once. Without a connection the change waits for one. */
export function queueUpdate(path: Path, fields: Fields): void {
  const document = documentAt(path);
  if (!document) return;
  updateDoc(document, forLibrary(fields)).catch(({ code }) =>
    console.warn('A queued write was refused:', code),
  );
}
