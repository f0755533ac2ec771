/*
 * Turns a structured query into a function that picks, sorts and cuts documents out of the stored
 * record. `toFind` does the work that depends on the query alone, once; the function it returns
 * can then run again on each new state, which is how a listener uses it. `collectionOf` and
 * `fixedFields` also serve the permission check in `reading.ts`, which runs before a query is
 * carried out. Parts of a query that are not supported end in an `UNIMPLEMENTED` failure instead
 * of a wrong result.
 */
import { meets, type Operator } from '../documents/condition';
import type { Fields, StoredDocument } from '../documents/documents';
import { valueAt } from '../documents/field-path';
import { compareValues } from '../documents/order';
import { idOf, parentOf } from '../documents/path';
import { fromValue, type Value } from '../documents/value';
import { Failure } from './failure';
import { type Filter, pathOf, type Query } from './protocol';

/** A document with its name. */
type Named = [name: string, document: StoredDocument];

/**
 * An operator that is missing here makes `toTest` throw, so a new one needs an entry before
 * queries can use it.
 */
const OPERATORS: Record<string, Operator> = {
  EQUAL: '==',
  IS_NULL: '==',
  LESS_THAN: '<',
  LESS_THAN_OR_EQUAL: '<=',
  GREATER_THAN: '>',
  GREATER_THAN_OR_EQUAL: '>=',
  ARRAY_CONTAINS: 'array-contains',
  IN: 'in',
};

/**
 * A document's name is not among its fields, so `__name__` is answered with a reference value,
 * which lets filters, sorting and cursors treat it like a field.
 */
const valueIn = ([name, { fields }]: Named, path: string): Value | undefined =>
  path === '__name__' ? { referenceValue: name } : valueAt(fields, path);

function toTest({ compositeFilter, fieldFilter, unaryFilter }: Filter): (document: Named) => boolean {
  if (compositeFilter) {
    const tests = compositeFilter.filters.map(toTest);
    return compositeFilter.op === 'OR'
      ? (document) => tests.some((test) => test(document))
      : (document) => tests.every((test) => test(document));
  }
  const condition = fieldFilter ?? unaryFilter;
  const operator = OPERATORS[condition?.op ?? ''];
  if (!condition || !operator) throw new Failure('UNIMPLEMENTED', `Unknown condition ${condition?.op}`);
  // A unary filter carries no value, so null stands in: `IS_NULL` becomes `== null`.
  const { field, value = { nullValue: null } } = condition;
  return (document) => meets(valueIn(document, field.fieldPath), operator, value);
}

/** The name of the collection in which a query looks. */
export function collectionOf({ parent, structuredQuery: { from } }: Query): string {
  const [source] = from;
  if (!source || source.allDescendants)
    throw new Failure('UNIMPLEMENTED', 'Queries look in one collection only');
  return `${parent}/${source.collectionId}`;
}

/** The fields that are the same in all documents that the query can find. */
export function fixedFields({ compositeFilter, fieldFilter }: Filter = {}): Fields {
  // Only conditions joined by AND hold for all results. An OR falls through to the empty object,
  // as does any comparison but `EQUAL`: `a == 1 AND b > 2` gives `{ a: 1 }`.
  if (compositeFilter?.op === 'AND') return Object.assign({}, ...compositeFilter.filters.map(fixedFields));
  if (fieldFilter?.op !== 'EQUAL' || !fieldFilter.value) return {};
  return { [fieldFilter.field.fieldPath]: fromValue(fieldFilter.value) };
}

/** Looks documents up in what is stored. */
export type Find = (stored: Record<string, StoredDocument>) => Named[];

/** Finds and sorts a query's documents. Those that lack a field to sort by are left out. */
export function toFind(query: Query): Find {
  const { where, orderBy = [], startAt, endAt, limit } = query.structuredQuery;
  const collection = collectionOf(query);
  const collectionPath = pathOf(collection);
  const test = where ? toTest(where) : () => true;

  // Compares field by field in the order of `orderBy`; the first difference decides. A cursor may
  // have fewer values than there are sort fields: the missing ones count as equal, so a cursor
  // `[5]` matches every position that starts with 5.
  function compare(position: (Value | undefined)[], other: (Value | undefined)[]): number {
    for (const [index, { direction }] of orderBy.entries()) {
      const [a, b] = [position[index], other[index]];
      const order = a && b ? compareValues(a, b) : 0;
      if (order) return direction === 'DESCENDING' ? -order : order;
    }
    return 0;
  }

  // A document right at a cursor compares as 0. With `before`, `startAt` keeps it (0 > -1) and
  // `endAt` drops it (0 < 0 fails); without `before` it is the other way round. The limit comes
  // after sorting, and an undefined limit keeps everything.
  return (stored) =>
    Object.entries(stored)
      .filter(([path]) => parentOf(path) === collectionPath)
      .map(([path, document]): Named => [`${collection}/${idOf(path)}`, document])
      .filter(test)
      .map((document) => ({
        document,
        position: orderBy.map(({ field }) => valueIn(document, field.fieldPath)),
      }))
      .filter(
        ({ position }) =>
          position.every(Boolean) &&
          (!startAt || compare(position, startAt.values) > (startAt.before ? -1 : 0)) &&
          (!endAt || compare(position, endAt.values) < (endAt.before ? 0 : 1)),
      )
      .sort((a, b) => compare(a.position, b.position))
      .slice(0, limit)
      .map(({ document }) => document);
}
