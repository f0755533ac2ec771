import { type DocumentSnapshot, onSnapshot, type QuerySnapshot } from 'firebase/firestore';
import { collectionAt, documentAt, type Path } from './path';
import { type Found, foundIn, type Query, queryFor } from './query';

type Stop = () => void;
type OnError = (error: Error) => void;

/** Without this the library reports nothing when the server confirms data that has not changed. */
const EVERY_CHANGE = { includeMetadataChanges: true };

/**
 * Passes on only what the server has confirmed, and the same content only once. Without a connection the library
 * guesses: it reports unknown documents as missing, and a document with a queued write as if it held nothing else.
 */
function confirmed<Snapshot extends DocumentSnapshot | QuerySnapshot, Content>(
  contentOf: (snapshot: Snapshot) => Content,
  onNext: (content: Content) => void,
) {
  let told: string | undefined;
  return (snapshot: Snapshot) => {
    if (snapshot.metadata.fromCache || snapshot.metadata.hasPendingWrites) return;
    const content = contentOf(snapshot);
    const text = JSON.stringify({ content });
    if (text === told) return;
    told = text;
    onNext(content);
  };
}

/**
 * Calls `onNext` with the content of a document, or `undefined` if there is none: now and after every change. Without a
 * connection it waits for one. After an error it stops.
 */
export function listen<T>(path: Path, onNext: (data: T | undefined) => void, onError: OnError): Stop {
  const document = documentAt(path);
  if (document)
    return onSnapshot(
      document,
      EVERY_CHANGE,
      confirmed((snapshot: DocumentSnapshot) => snapshot.data() as T | undefined, onNext),
      onError,
    );
  queueMicrotask(() => onNext(undefined));
  return () => {};
}

/** Like `listen`, for all documents of a collection that match. */
export function listenToAll<T>(
  path: Path,
  query: Query,
  onNext: (found: Found<T>[]) => void,
  onError: OnError,
): Stop {
  const collection = collectionAt(path);
  if (collection)
    return onSnapshot(
      queryFor(collection, query),
      EVERY_CHANGE,
      confirmed((snapshot: QuerySnapshot) => foundIn<T>(snapshot.docs, query), onNext),
      onError,
    );
  queueMicrotask(() => onNext([]));
  return () => {};
}
