/**
 * A value as the database's protocol spells it: one member, named after the value's type. Integers
 * are written as text there, and so are the doubles that JSON cannot express, such as NaN.
 */
export interface Value {
  nullValue?: unknown;
  booleanValue?: boolean;
  integerValue?: string;
  doubleValue?: number | string;
  timestampValue?: string;
  stringValue?: string;
  bytesValue?: string;
  referenceValue?: string;
  geoPointValue?: { latitude?: number; longitude?: number };
  arrayValue?: { values?: Value[] };
  mapValue?: { fields?: Record<string, Value> };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Members without a value are left out. */
export const toValues = (data: Record<string, unknown>): Record<string, Value> =>
  Object.fromEntries(
    Object.entries(data)
      .filter(([, member]) => member !== undefined)
      .map(([name, member]) => [name, toValue(member)]),
  );

/**
 * An empty map may come without `fields`, which counts as no members.
 */
export const fromValues = (fields: Record<string, Value> = {}): Record<string, unknown> =>
  Object.fromEntries(Object.entries(fields).map(([name, member]) => [name, fromValue(member)]));

/**
 * The order of the checks matters: dates, bytes and arrays are objects too and would otherwise end
 * up as maps. A member that is `undefined` is dropped by `toValues`, but as an element of an array
 * it reaches the error at the end.
 */
export function toValue(plain: unknown): Value {
  if (plain === null) return { nullValue: null };
  if (typeof plain === 'boolean') return { booleanValue: plain };
  if (typeof plain === 'string') return { stringValue: plain };
  if (typeof plain === 'number') {
    // 5 becomes the integer "5", 7.5 stays a double, and NaN becomes the double "NaN".
    if (Number.isSafeInteger(plain)) return { integerValue: String(plain) };
    return { doubleValue: Number.isFinite(plain) ? plain : String(plain) };
  }
  if (plain instanceof Date) return { timestampValue: plain.toISOString() };
  if (plain instanceof Uint8Array) return { bytesValue: Buffer.from(plain).toString('base64') };
  if (Array.isArray(plain)) return { arrayValue: { values: plain.map(toValue) } };
  if (isRecord(plain)) return { mapValue: { fields: toValues(plain) } };
  throw new TypeError(`The database cannot store ${typeof plain}`);
}

export function fromValue(value: Value): unknown {
  if (value.mapValue) return fromValues(value.mapValue.fields);
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(fromValue);
  // A `Date` holds milliseconds only: a stored time ending in .123456Z is read as .123.
  if (value.timestampValue !== undefined) return new Date(value.timestampValue);
  if (value.bytesValue !== undefined) return Buffer.from(value.bytesValue, 'base64');
  // Asked by name, because the member's own value is null and `??` below would pass over it.
  if ('nullValue' in value) return null;
  // `??` rather than `||`, so that 0, false and empty text come back as they are.
  return (
    numberIn(value) ?? value.booleanValue ?? value.stringValue ?? value.referenceValue ?? value.geoPointValue
  );
}

/** The number in a value of either number type. */
export function numberIn({ integerValue, doubleValue }: Value): number | undefined {
  // `Number` also reads the doubles written as text, such as "NaN" and "-Infinity".
  const number = integerValue ?? doubleValue;
  return number === undefined ? undefined : Number(number);
}
