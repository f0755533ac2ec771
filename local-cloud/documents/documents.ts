import type { Operator } from './condition';
import type { Value } from './value';

/**
 * The document database's state and the only way to change it. Both the backend's tasks and the
 * database's own protocol go through here, so that listeners see what either of them did.
 */

/** A document in the protocol's format, which keeps the type of each value. */
export interface StoredDocument {
  fields: Record<string, Value>;
  createTime: string;
  updateTime: string;
}

/** A document as the backend's code sees it: plain values, times as `Date`. */
export type Fields = Record<string, unknown>;

export interface Found<T = Fields> {
  path: string;
  id: string;
  data: T;
}

export type Condition = [field: string, operator: Operator, value: unknown];

export interface Documents {
  get<T = Fields>(path: string): T | undefined;
  /** The documents directly in `collection` that meet all conditions, by document id. */
  find<T = Fields>(collection: string, ...conditions: Condition[]): Found<T>[];
  /** Creates the document or replaces it whole. */
  set(path: string, data: Fields): void;
  /** Changes the named fields of an existing document; "a.b" is the member b of a, `undefined` removes. */
  update(path: string, changes: Fields): void;
  /** Deletes the document and everything below it. */
  remove(path: string): void;
  /**
   * Stores several documents as one change, in the protocol's spelling; `undefined` deletes the
   * document alone. Answers with the time of the change.
   */
  commit(changes: ReadonlyMap<string, Record<string, Value> | undefined>): string;
  /** Calls back after every change with the paths that it touched. */
  watch(listener: (paths: string[]) => void): () => void;
}
