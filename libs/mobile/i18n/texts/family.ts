type Filled<Pattern extends string, Id extends string> = Pattern extends `${infer Before}*${infer After}`
  ? `${Before}${Id}${After}`
  : never;

/** Texts that differ only in a name: the star in `pattern` stands for each id in turn. */
export const family = <Id extends string, Pattern extends string>(
  names: Record<Id, string>,
  pattern: Pattern,
  text: (name: string) => string,
) =>
  Object.fromEntries(
    Object.entries<string>(names).map(([id, name]) => [pattern.replace('*', id), text(name)]),
  ) as Record<Filled<Pattern, Id>, string>;

/** Like `family`, but each id has a text for one and, under the key with `_plural`, a text for several. */
export const pairs = <Id extends string, Pattern extends string>(
  names: Record<Id, string>,
  pattern: Pattern,
  one: (name: string) => string,
  several: (name: string) => string,
) =>
  Object.fromEntries(
    Object.entries<string>(names).flatMap(([id, name]) => {
      const key = pattern.replace('*', id);
      return [
        [key, one(name)],
        [`${key}_plural`, several(name)],
      ];
    }),
  ) as Record<Filled<Pattern | `${Pattern}_plural`, Id>, string>;
