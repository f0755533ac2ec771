import { groupQuery, useMyTeam } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';

/** A team by its id, null when there is none. The user's own is known before its record has come. */
export function useTeam(groupId: string) {
  const { data: team } = useQuery(groupQuery(groupId));
  const { data: mine } = useMyTeam();
  return team === undefined && mine?.id === groupId ? mine : team;
}
