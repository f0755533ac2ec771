const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** The paths below `name`: "projects.image" gives "image" for "projects". Empty if no path begins with `name`. */
const inside = (paths: string[], name: string) =>
  paths.flatMap((path) =>
    path === name ? [''] : path.startsWith(`${name}.`) ? [path.slice(name.length + 1)] : [],
  );

/** Related entries and components come only when the request names them; plain values always come. */
export function populate(value: unknown, paths: string[]): unknown {
  if (Array.isArray(value)) return value.map((each) => populate(each, paths));
  if (!isRecord(value)) return value;
  // Fields lie within `attributes` and related entries within `data`. Paths leave out both names.
  if ('attributes' in value) return { ...value, attributes: populate(value.attributes, paths) };
  if ('data' in value) return { ...value, data: populate(value.data, paths) };
  return Object.fromEntries(
    Object.entries(value).flatMap(([name, member]) => {
      if (!isRecord(member)) return [[name, member]];
      const asked = inside(paths, name);
      return asked.length ? [[name, populate(member, asked)]] : [];
    }),
  );
}
