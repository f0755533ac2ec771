/**
 * Decides whether a record passes a nested filter by walking both together: a field name narrows
 * the values to those below it, an operator tests the values reached so far. Because lists are
 * flattened on the way, a condition holds if one member meets it, and `$notIn` only if no member
 * is in the list.
 */
type Filter = { [name: string]: unknown };

/**
 * Only strings of digits turn into numbers, so "900" is below "3000". Other texts, such as ISO
 * dates, are compared as text.
 */
const numeric = (value: unknown) =>
  typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : value;

/**
 * Parameters arrive as text, so the id 1 has to equal "1".
 */
const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/**
 * A list from an address is a record with the keys "0", "1" and so on, hence `Object.values`.
 */
const includes = (list: unknown, value: unknown) =>
  Object.values(list as object).some((each) => isSame(each, value));

/** Each operator gets all values of a field: several if the field is a list, none if it is missing. */
const OPERATORS: Record<string, (values: unknown[], wanted: unknown) => boolean> = {
  $eq: (values, wanted) => values.some((value) => isSame(value, wanted)),
  $in: (values, wanted) => values.some((value) => includes(wanted, value)),
  $notIn: (values, wanted) => !values.some((value) => includes(wanted, value)),
  // "true" asks for a field without values; any other text asks for at least one.
  $null: (values, wanted) => (values.length === 0) === (wanted === 'true'),
  $lte: (values, wanted) => values.some((value) => (numeric(value) as number) <= (numeric(wanted) as number)),
  $gte: (values, wanted) => values.some((value) => (numeric(value) as number) >= (numeric(wanted) as number)),
};

const under = (record: unknown, name: string) =>
  [(record as Filter)[name]].flat().filter((value) => value !== undefined && value !== null);

/** Whether a record passes the filter of a request, as `{ uid: { $eq: 'zuze' } }`. */
export function matches(values: unknown[], filter: unknown): boolean {
  if (typeof filter !== 'object' || filter === null) return OPERATORS.$eq!(values, filter);
  // An empty filter has no entries and lets every record pass.
  return Object.entries(filter).every(([name, wanted]) => {
    if (name === '$and') return Object.values(wanted as object).every((each) => matches(values, each));
    if (name === '$or') return Object.values(wanted as object).some((each) => matches(values, each));
    const operator = OPERATORS[name];
    return operator
      ? operator(values, wanted)
      : matches(
          values.flatMap((value) => under(value, name)),
          wanted,
        );
  });
}
