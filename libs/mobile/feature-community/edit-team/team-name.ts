const NO_NAME = 'no-team-name';

/** What a team will be called. Fails when nothing was typed, and the form tells of that. */
export function checkedName(typed: string): string {
  const name = typed.trim();
  if (!name) throw new Error(NO_NAME);
  return name;
}

export const lacksName = (error: Error | null) => error?.message === NO_NAME;
