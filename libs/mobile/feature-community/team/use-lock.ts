import { groupQuery, lockGroup, useWish } from '@sylva/data-access';
import { useQueryClient } from '@tanstack/react-query';
import { useTeam } from './use-team';

/** Whether a team is locked, and a function that switches that. */
export function useLock(groupId: string) {
  const queryClient = useQueryClient();
  const { queryKey } = groupQuery(groupId);
  const [isLocked, setLocked] = useWish({
    id: `lock-${groupId}`,
    stored: useTeam(groupId)?.isLocked ?? false,
    save: async (lock) => {
      await lockGroup({ groupId, lock });
      queryClient.setQueryData(queryKey, (team) => team && { ...team, isLocked: lock });
    },
  });
  // React Query calls this only for the last of several quick changes. A read before that would be outdated at once.
  const refresh = () => void queryClient.invalidateQueries({ queryKey });
  return { isLocked, toggle: () => setLocked(!isLocked, { onSettled: refresh }) };
}
