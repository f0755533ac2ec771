import { groupQuery, lockGroup, tellFailure } from '@sylva/data-access';
import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { useTeam } from './use-team';

/** Whether a team is locked, and what switches that. The user's last wish shows until it is stored or refused. */
export function useLock(groupId: string) {
  const queryClient = useQueryClient();
  const { queryKey } = groupQuery(groupId);
  const mutationKey = ['lock-team', groupId];
  const isStored = useTeam(groupId)?.isLocked ?? false;
  const wishes = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => state.variables as boolean,
  });
  const isLocked = wishes.at(-1) ?? isStored;

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: (lock: boolean) => lockGroup({ groupId, lock }),
    // One after the other.
    scope: { id: mutationKey.join() },
    onSuccess: (_data, lock) => {
      queryClient.setQueryData(queryKey, (team) => team && { ...team, isLocked: lock });
    },
    onError: tellFailure,
    onSettled: () => {
      // What is read before the last wish is stored would be old at once.
      if (queryClient.isMutating({ mutationKey }) === 1) void queryClient.invalidateQueries({ queryKey });
    },
  });
  return { isLocked, toggle: () => mutate(!isLocked) };
}
