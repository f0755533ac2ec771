import { groupQuery, useMyTeam, userIdState } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';

/** A team by its id, null if none exists. For the user's own team, `useMyTeam` helps out until the record arrives. */
export function useTeam(groupId: string) {
  const { data: team } = useQuery(groupQuery(groupId));
  const { data: mine } = useMyTeam();
  return team === undefined && mine?.id === groupId ? mine : team;
}

/** Whether the user leads a team. */
export function useIsLead(groupId: string): boolean {
  const uid = useAtomValue(userIdState);
  const team = useTeam(groupId);
  return !!uid && !!team?.admins?.includes(uid);
}
