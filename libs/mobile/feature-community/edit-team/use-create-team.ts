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
  /** Told of a team that exists and lacks its picture. */
  onIncomplete?: (groupId: string) => void;
  onSuccess?: (groupId: string) => void;
}

/** Makes a team at the user's site. An empty name fails, of which the form tells. */
export function useCreateTeam({ customerId, teamName, image, onIncomplete, onSuccess }: NewTeam) {
  const queryClient = useQueryClient();
  const uid = useAtomValue(userIdState);
  // When only its picture failed, the next attempt is about the same team.
  const existing = useRef<string>(undefined);
  const lastName = useRef<string>(undefined);

  /** The team of the last attempt, when only its answer was lost. */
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
      // The team may exist all the same, and whoever goes back now must not be asked to make one.
      await refreshTeams();
    },
  });
  // Whoever went back before the team is there would make another one.
  usePreventRemove(creation.isPending, () => {});
  return creation;
}
