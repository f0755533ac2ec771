import type { Value } from './value';

/** The names in a path such as "offset.`birch.example`": dots divide, but not between backticks. */
export function namesIn(path: string): string[] {
  const parts = path.match(/`(?:\\.|[^`\\])*`|[^.`]+/g) ?? [];
  return parts.map((part) => (part.startsWith('`') ? part.slice(1, -1).replace(/\\(.)/g, '$1') : part));
}

/** The value at `path`, if there is one. */
export function valueAt(fields: Record<string, Value> | undefined, path: string): Value | undefined {
  const names = namesIn(path);
  const last = names.pop() ?? '';
  for (const name of names) fields = fields?.[name]?.mapValue?.fields;
  return fields?.[last];
}

/** A copy of `fields` with `value` at `path`. Adds missing maps on the way; `undefined` removes the field. */
export function withValueAt(
  fields: Record<string, Value> | undefined,
  path: string,
  value: Value | undefined,
): Record<string, Value> {
  return withValue(fields, namesIn(path), value);
}

function withValue(
  fields: Record<string, Value> = {},
  [name = '', ...below]: string[],
  value: Value | undefined,
): Record<string, Value> {
  const { [name]: member, ...others } = fields;
  if (!below.length) return value ? { ...others, [name]: value } : others;
  if (!value && !member?.mapValue) return fields;
  return { ...others, [name]: { mapValue: { fields: withValue(member?.mapValue?.fields, below, value) } } };
}
