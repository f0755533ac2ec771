import {
  createTeam,
  GROUP_RECORDS,
  mySiteQuery,
  tellFailure,
  updateTeam,
  uploadGroupImage,
  userIdState,
} from '@sylva/data-access';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useRef } from 'react';

interface NewTeam {
  customerId: string | undefined;
  teamName: string;
  /** The path of a picture on this device. */
  image?: string;
  onSuccess: (groupId: string) => void;
}

const { teams, myTeam, mySite, rankedTeams } = GROUP_RECORDS;

/** Makes a team at the user's site. An empty name fails with "no-team-name", of which the form tells. */
export function useCreateTeam({ customerId, teamName, image, onSuccess }: NewTeam) {
  const queryClient = useQueryClient();
  const uid = useAtomValue(userIdState);
  // When only its picture failed, the next attempt is about the same team.
  const existing = useRef<string>(undefined);

  return useMutation({
    mutationFn: async () => {
      if (!customerId) throw new Error('no-customer');
      if (!teamName) throw new Error('no-team-name');
      const isRetry = !!existing.current;
      const site = await queryClient.ensureQueryData(mySiteQuery(uid, customerId));
      const id = (existing.current ??= await createTeam({ name: teamName, customerId, siteId: site?.id }));
      if (image)
        await updateTeam({ id, name: teamName, image: await uploadGroupImage({ groupId: id, uri: image }) });
      else if (isRetry) await updateTeam({ id, name: teamName });
      return id;
    },
    meta: { stale: [teams, myTeam, mySite, rankedTeams] },
    onSuccess: (id) => onSuccess(id),
    onError: ({ message }) => {
      if (message !== 'no-team-name') tellFailure();
    },
  });
}
