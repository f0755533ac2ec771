import {
  EVERY_GROUP,
  groupQuery,
  refreshTeams,
  tellFailure,
  updateTeam,
  uploadGroupImage,
  userIdState,
} from '@sylva/data-access';
import type { Group } from '@sylva/types';
import { showToast } from '@sylva/ui-kit';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { checkedName, lacksName } from './team-name';
import type { TeamDraft } from './use-team-form';

interface Saving extends TeamDraft {
  id: string;
  /** The name that the form began with. */
  firstName: string;
}

/** Saves only the fields that the user has changed: another lead may have changed the others meanwhile. */
export function useSaveTeam({ id, firstName, teamName, image }: Saving) {
  const { t } = useTranslation('community');
  const queryClient = useQueryClient();
  const uid = useAtomValue(userIdState);

  return useMutation({
    mutationFn: async () => {
      const name = checkedName(teamName);
      // The user may have been removed by now, or the team be gone.
      const team = await queryClient.fetchQuery({ ...groupQuery(id), retry: false });
      if (!uid || !team?.members.includes(uid)) throw new Error('no-group');
      if (!team.admins?.includes(uid)) throw new Error('no-lead');
      const changes: Partial<Group> = {};
      if (name !== firstName) changes.name = name;
      if (image) changes.image = await uploadGroupImage({ groupId: id, uri: image });
      if (Object.keys(changes).length) await updateTeam({ id, ...changes });
    },
    meta: { stale: EVERY_GROUP },
    onError: (error) => {
      if (lacksName(error)) return;
      if (error.message === 'no-group') showToast(t('edit-team.error-no-team'));
      else tellFailure();
      // The team may have been deleted, or saved despite the error.
      void refreshTeams();
    },
  });
}
