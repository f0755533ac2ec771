/** Members in the order in which they were chosen. Without a value nobody can be chosen now. */
export type Chosen = readonly string[] | undefined;

/** Whoever has left the team is no longer chosen. The choice is over when nobody of it is left. */
export function stillChosen(chosen: Chosen, members: readonly string[]): Chosen {
  const left = chosen?.filter((uid) => members.includes(uid));
  if (left?.length === chosen?.length) return chosen;
  return left?.length ? left : undefined;
}
