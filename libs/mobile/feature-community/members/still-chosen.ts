/** The chosen members, in the order of choice. Undefined while the list is not being edited. */
export type Chosen = readonly string[] | undefined;

/** Removes members who have left the team from the choice. If that removes all of them, editing ends. */
export function stillChosen(chosen: Chosen, members: readonly string[]): Chosen {
  const remaining = chosen?.filter((uid) => members.includes(uid));
  if (remaining?.length === chosen?.length) return chosen;
  return remaining?.length ? remaining : undefined;
}
