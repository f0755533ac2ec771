interface Entry {
  member: { id: string };
}

/** The ranking can change while its pages load, so a later page may repeat a member. The first place counts. */
export function onceEach<Found extends Entry>(pages: Found[][]): Found[] {
  const seen = new Set<string>();
  return pages.flat().filter(({ member: { id } }) => !seen.has(id) && seen.add(id));
}
