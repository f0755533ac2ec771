const NO_NAME = 'no-team-name';

/** The team's name as it will be saved. Throws if it is empty; the form shows that error. */
export function checkedName(typed: string): string {
  const name = typed.trim();
  if (!name) throw new Error(NO_NAME);
  return name;
}

export const lacksName = (error: Error | null) => error?.message === NO_NAME;
