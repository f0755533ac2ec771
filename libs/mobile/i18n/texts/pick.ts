/** The texts under `keys`, in their order. */
export const pick = <Texts, Key extends keyof Texts>(texts: Texts, ...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, texts[key]])) as Pick<Texts, Key>;
