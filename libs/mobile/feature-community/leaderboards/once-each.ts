interface Entry {
  member: { id: string };
}

/** Figures change while pages arrive, so a later page can bring somebody again. The first place counts. */
export function onceEach<Found extends Entry>(pages: Found[][]): Found[] {
  const seen = new Set<string>();
  return pages.flat().filter(({ member: { id } }) => !seen.has(id) && seen.add(id));
}
