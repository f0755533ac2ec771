import type { Group } from '@sylva/types';

/** Where somebody's best team stands among all teams, the best first: 0 when it is not among them. */
export const standingOf = (teams: Pick<Group, 'members'>[], uid: string | undefined) =>
  teams.length
    ? { position: teams.findIndex(({ members }) => members?.includes(uid ?? '')) + 1, total: teams.length }
    : undefined;
