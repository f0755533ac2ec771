import type { Group } from '@sylva/types';

/** The smallest first; equals stay in the order in which they came. */
export const smallestFirst = (teams: Group[]) =>
  [...teams].sort((one, other) => one.members.length - other.members.length);

/** The teams that new members can join. */
export const openTeams = (teams: Group[]) => smallestFirst(teams.filter(({ isLocked }) => !isLocked));
