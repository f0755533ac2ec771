import { hasMember } from '@sylva/data-access';
import type { Group } from '@sylva/types';

/** The position of the user's best team in a list of teams, the best first. 0 if no team of the user is listed. */
export const standingOf = (teams: Pick<Group, 'members'>[], uid: string | undefined) =>
  teams.length
    ? { position: teams.findIndex((team) => hasMember(team, uid)) + 1, total: teams.length }
    : undefined;
