import { hasMember } from '@sylva/data-access';
import type { Group } from '@sylva/types';

/** Where somebody's best team stands among all teams, the best first: 0 when it is not among them. */
export const standingOf = (teams: Pick<Group, 'members'>[], uid: string | undefined) =>
  teams.length
    ? { position: teams.findIndex((team) => hasMember(team, uid)) + 1, total: teams.length }
    : undefined;
