import {
  doc,
  type DocumentReference,
  runTransaction,
  setDoc,
  type Transaction,
  updateDoc,
} from 'firebase/firestore';
import { answerOf } from '../network-failure';
import { database } from './database';
import { forLibrary, isMap } from './for-library';
import { collectionAt, documentAt, type Path } from './path';

/** Those without a value are left out, at any depth. */
export type Fields = Record<string, unknown>;

function existing<T>(place: T | undefined): T {
  if (!place) throw Object.assign(new Error('There is no such document'), { code: 'not-found' });
  return place;
}

/**
 * Reaches the server now or fails for good. The library's plain write stays queued after its caller was told that
 * it failed, and lands later.
 */
const commit = (change: (transaction: Transaction) => unknown) =>
  answerOf(
    runTransaction(database, async (transaction) => void (await change(transaction)), { maxAttempts: 1 }),
  );

/** Replaces the named fields of a document, which must exist. A "." in a name leads into a map. */
export async function update(path: Path, fields: Fields): Promise<void> {
  const document = existing(documentAt(path));
  await commit((transaction) => transaction.update(document, forLibrary(fields)));
}

/** `fields` without the empty maps in whose place `stored` has one already. */
const withoutNeedless = (fields: Fields, stored: Fields): Fields =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([name, value]) => {
      const known = stored[name];
      if (!isMap(value) || !isMap(known)) return [[name, value]];
      const rest = withoutNeedless(value, known);
      return Object.keys(rest).length ? [[name, rest]] : [];
    }),
  );

/** Writes into a document, field by field also within maps, and creates it when it is missing. */
export async function merge(path: Path, fields: Fields): Promise<void> {
  const document = existing(documentAt(path));
  // The library would replace a stored map by an empty one, with all that it holds.
  const mayEmptyMaps = JSON.stringify(fields).includes('{}');
  await commit(async (transaction) => {
    const stored = mayEmptyMaps ? (await transaction.get(document)).data() : undefined;
    transaction.set(document, forLibrary(withoutNeedless(fields, stored ?? {})), { merge: true });
  });
}

/** Creates a document and gives its new id. */
export async function add(path: Path, fields: Fields): Promise<string> {
  const document = doc(existing(collectionAt(path)));
  await commit((transaction) => transaction.set(document, forLibrary(fields)));
  return document.id;
}

function queue(path: Path, write: (document: DocumentReference) => Promise<void>) {
  const document = documentAt(path);
  if (document) write(document).catch(({ code }) => console.warn('A queued write was refused:', code));
}

/** Like `update`, but the change waits for a connection, and its caller for nothing. */
export const queueUpdate = (path: Path, fields: Fields): void =>
  queue(path, (document) => updateDoc(document, forLibrary(fields)));

/** Like `merge`, but the change waits for a connection, and its caller for nothing. */
export const queueMerge = (path: Path, fields: Record<string, string | number | boolean>): void =>
  queue(path, (document) => setDoc(document, forLibrary(fields), { merge: true }));
