import { numberIn, type Value } from './value';

/** Values of different types stand in this order; both number types count as one. */
const TYPES: (keyof Value)[][] = [
  ['nullValue'],
  ['booleanValue'],
  ['integerValue', 'doubleValue'],
  ['timestampValue'],
  ['stringValue'],
  ['bytesValue'],
  ['referenceValue'],
  ['geoPointValue'],
  ['arrayValue'],
  ['mapValue'],
];
const typeOf = (value: Value) => TYPES.findIndex((names) => names.some((name) => name in value));

export const sameType = (a: Value, b: Value) => typeOf(a) === typeOf(b);

/** NaN stands before every other number. */
function compareNumbers(a = 0, b = 0): number {
  if (a === b) return 0;
  if (Number.isNaN(a)) return Number.isNaN(b) ? 0 : -1;
  return a < b ? -1 : 1;
}

/** By UTF-8 bytes, which is not how the language itself orders text. */
export const compareText = (a = '', b = '') => (a === b ? 0 : Buffer.compare(Buffer.from(a), Buffer.from(b)));

/** The first difference decides; without one the shorter list comes first. */
function compareLists<T>(a: T[], b: T[], compare: (a: T, b: T) => number): number {
  for (const [index, member] of a.entries()) {
    if (index >= b.length) return 1;
    const order = compare(member, b[index] as T);
    if (order) return order;
  }
  return a.length - b.length;
}

/** Paths are compared name by name, so that a document stands right before what is below it. */
export const comparePaths = (a = '', b = '') => compareLists(a.split('/'), b.split('/'), compareText);

/** Times come with up to nine digits after the second, or none. */
function sortableTime(time = ''): string {
  const [seconds = '', fraction = ''] = time.replace('Z', '').split('.');
  return `${seconds}.${fraction.padEnd(9, '0')}`;
}

export const compareTimes = (a?: string, b?: string) => compareText(sortableTime(a), sortableTime(b));

const members = ({ mapValue }: Value) =>
  Object.entries(mapValue?.fields ?? {}).sort(([a], [b]) => compareText(a, b));

/** The database's order of all values. */
export function compareValues(a: Value, b: Value): number {
  const byType = typeOf(a) - typeOf(b);
  if (byType) return byType;
  if ('nullValue' in a) return 0;
  if ('booleanValue' in a) return Number(a.booleanValue) - Number(b.booleanValue);
  if ('timestampValue' in a) return compareTimes(a.timestampValue, b.timestampValue);
  if ('stringValue' in a) return compareText(a.stringValue, b.stringValue);
  if ('bytesValue' in a)
    return Buffer.compare(
      Buffer.from(a.bytesValue ?? '', 'base64'),
      Buffer.from(b.bytesValue ?? '', 'base64'),
    );
  if ('referenceValue' in a) return comparePaths(a.referenceValue, b.referenceValue);
  if ('geoPointValue' in a)
    return (
      compareNumbers(a.geoPointValue?.latitude, b.geoPointValue?.latitude) ||
      compareNumbers(a.geoPointValue?.longitude, b.geoPointValue?.longitude)
    );
  if ('arrayValue' in a)
    return compareLists(a.arrayValue?.values ?? [], b.arrayValue?.values ?? [], compareValues);
  if ('mapValue' in a)
    return compareLists(
      members(a),
      members(b),
      ([nameA, valueA], [nameB, valueB]) => compareText(nameA, nameB) || compareValues(valueA, valueB),
    );
  return compareNumbers(numberIn(a), numberIn(b));
}
