import { isRecord } from '@sylva/util';
import * as library from 'firebase/firestore';
import { ServerValue } from './server-value';
import { Timestamp } from './timestamp';

/** Replaces our own `Timestamp` and `ServerValue` objects, at any depth, by those of the database's library. */
export function forLibrary<Value>(value: Value): Value;
export function forLibrary(value: unknown): unknown {
  if (value instanceof Timestamp) return new library.Timestamp(value.seconds, value.nanoseconds);
  if (value instanceof ServerValue) return value.make(library);
  if (Array.isArray(value)) return value.map((member) => forLibrary(member));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, forLibrary(member)]));
}
