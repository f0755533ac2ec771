import { withoutNulls } from '@sylva/util';
import {
  type CollectionReference,
  documentId,
  endBefore,
  limit,
  orderBy,
  query,
  type QueryDocumentSnapshot,
  startAfter,
  where,
} from 'firebase/firestore';
import { forLibrary } from './for-library';

/** Where a page ended, as plain data that can be stored. */
export interface Cursor {
  value: unknown;
  id: string;
}

/** Leaves out documents without the field `by`. */
export interface Order {
  by: string;
  direction?: 'asc' | 'desc';
  /** The cursor of the last document on the page before. */
  after?: Cursor;
  /** Leaves out the document with this cursor, and all that follow. */
  before?: Cursor;
}

export type Condition = [
  field: string,
  operator: '==' | '<' | '<=' | '>' | '>=' | 'array-contains',
  value: unknown,
];

export interface Query {
  where?: Condition[];
  /** Without it documents are sorted by id, or by the field of a `where` with "<", "<=", ">" or ">=". */
  order?: Order;
  limit?: number;
}

export interface Found<T> {
  id: string;
  data: T;
  cursor: Cursor;
}

const ordered = ({ by, direction = 'asc', after, before }: Order) => [
  orderBy(by, direction),
  orderBy(documentId(), direction),
  ...(after ? [startAfter(forLibrary(after.value), after.id)] : []),
  ...(before ? [endBefore(forLibrary(before.value), before.id)] : []),
];

export const queryFor = (collection: CollectionReference, { where: conditions, order, limit: most }: Query) =>
  query(
    collection,
    ...(conditions ?? []).map(([field, operator, value]) => where(field, operator, forLibrary(value))),
    ...(order ? ordered(order) : []),
    ...(most ? [limit(most)] : []),
  );

export const foundIn = <T>(documents: QueryDocumentSnapshot[], { order }: Query): Found<T>[] =>
  documents.map((document) => ({
    id: document.id,
    data: withoutNulls(document.data() as T),
    cursor: { value: order && document.get(order.by), id: document.id },
  }));
