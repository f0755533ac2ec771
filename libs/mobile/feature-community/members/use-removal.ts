import { refreshTeams, removeMembersMutation, tellFailure } from '@sylva/data-access';
import { useIsMutating, useMutation } from '@tanstack/react-query';

const keyOf = (groupId: string) => ['remove-members', groupId];

/** Whether members are being removed. The removal goes on if the user closes the confirmation. */
export const useIsRemoving = (groupId: string) => useIsMutating({ mutationKey: keyOf(groupId) }) > 0;

/** Removes members from a team. */
export const useRemoval = (groupId: string, onSettled: () => void) =>
  useMutation({
    ...removeMembersMutation,
    mutationKey: keyOf(groupId),
    onError: () => {
      tellFailure();
      // The members may have been removed despite the error.
      void refreshTeams();
    },
    onSettled,
  });
