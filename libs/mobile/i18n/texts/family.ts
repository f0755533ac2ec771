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
