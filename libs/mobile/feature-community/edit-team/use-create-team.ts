import { usePreventRemove } from '@react-navigation/native';
import {
  createTeam,
  EVERY_GROUP,
  mySiteQuery,
  myTeamQuery,
  refreshTeams,
  tellFailure,
  updateTeam,
  uploadGroupImage,
  userIdState,
} from '@sylva/data-access';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { checkedName, lacksName } from './team-name';
import type { TeamDraft } from './use-team-form';

interface NewTeam extends TeamDraft {
  customerId: string | undefined;
  /** Called when the team was created but its picture could not be saved. */
  onIncomplete?: (groupId: string) => void;
  onSuccess?: (groupId: string) => void;
}

/** Creates a team at the user's site. Fails if the name is empty; the form shows that error. */
export function useCreateTeam({ customerId, teamName, image, onIncomplete, onSuccess }: NewTeam) {
  const queryClient = useQueryClient();
  const uid = useAtomValue(userIdState);
  // Id of the created team. If only its picture failed, the next attempt saves it for the same team.
  const existing = useRef<string>(undefined);
  const lastName = useRef<string>(undefined);

  /** Looks for the team of the last attempt. It may exist if only the response was lost. */
  const findMade = async () => {
    if (!lastName.current) return undefined;
    const team = await queryClient.fetchQuery(myTeamQuery(uid, customerId));
    return team?.name === lastName.current ? team.id : undefined;
  };

  const creation = useMutation({
    mutationFn: async () => {
      if (!customerId) throw new Error('no-customer');
      const name = checkedName(teamName);
      existing.current ??= await findMade();
      const isRetry = !!existing.current;
      if (!existing.current) {
        const site = await queryClient.ensureQueryData(mySiteQuery(uid, customerId));
        lastName.current = name;
        existing.current = await createTeam({ name, customerId, siteId: site?.id });
      }
      const id = existing.current;
      if (image) await updateTeam({ id, name, image: await uploadGroupImage({ groupId: id, uri: image }) });
      else if (isRetry) await updateTeam({ id, name });
      return id;
    },
    meta: { stale: EVERY_GROUP },
    onSuccess: (id) => onSuccess?.(id),
    onError: async (error) => {
      if (lacksName(error)) return;
      tellFailure();
      if (existing.current) onIncomplete?.(existing.current);
      // The team may exist despite the error. The screens below must then show it, and not ask to create one.
      await refreshTeams();
    },
  });
  // A user who went back before the team exists might create a second one.
  usePreventRemove(creation.isPending, () => {});
  return creation;
}
