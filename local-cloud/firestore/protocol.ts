import type { Value } from '../documents/value';

/** The parts of the database's protocol that the official library uses for the app. */

interface Field {
  fieldPath: string;
}

interface Condition {
  field: Field;
  op: string;
  value?: Value;
}

export interface Filter {
  compositeFilter?: { op: 'AND' | 'OR'; filters: Filter[] };
  fieldFilter?: Condition;
  /** A condition that needs no value, such as "IS_NULL". */
  unaryFilter?: Condition;
}

interface Cursor {
  values: Value[];
  /** The position is right before the documents with these values, not right after them. */
  before?: boolean;
}

interface Order {
  field: Field;
  direction: 'ASCENDING' | 'DESCENDING';
}

export interface Query {
  /** Name of the document above the collection, or of the database's root. */
  parent: string;
  structuredQuery: {
    from: { collectionId: string; allDescendants?: boolean }[];
    where?: Filter;
    orderBy?: Order[];
    startAt?: Cursor;
    endAt?: Cursor;
    limit?: number;
  };
}

/** Asks how many documents a query finds. */
export interface CountQuery {
  structuredAggregationQuery: {
    aggregations: { alias: string; count: object }[];
    structuredQuery: Query['structuredQuery'];
  };
}

/** What a listener listens to: documents by name, or all that a query finds. */
export interface Target {
  targetId: number;
  documents?: { documents: string[] };
  query?: Query;
}

export interface Transform {
  fieldPath: string;
  setToServerValue?: 'REQUEST_TIME';
  increment?: Value;
  appendMissingElements?: { values?: Value[] };
  removeAllFromArray?: { values?: Value[] };
}

/** One change to one document: `update`, `delete` or, to change nothing and only check it, `verify`. */
export interface Write {
  update?: { name: string; fields?: Record<string, Value> };
  /** Without it `update` replaces the whole document. */
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: Transform[];
  delete?: string;
  verify?: string;
  currentDocument?: { exists?: boolean; updateTime?: string };
}

/** A document's name is its path below the name of the database. */
export const pathOf = (name: string) => name.split('/').slice(5).join('/');
