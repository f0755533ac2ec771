import {
  addGroupEvent,
  EVERY_GROUP,
  getGroup,
  getUser,
  onlyFor,
  refreshTeams,
  tellFailure,
  updateTeamLeads,
} from '@sylva/data-access';
import { GroupEventType } from '@sylva/types';
import { useMutation } from '@tanstack/react-query';
import { showAddLeadersSuccess } from './add-leaders-success';

/** Makes members leads of their team. Calls `onSuccess` with the chosen members once the team is up to date. */
export const useMakeLeads = (groupId: string, onSuccess: (uids: readonly string[]) => void) =>
  useMutation({
    mutationFn: async (uids: readonly string[]) => {
      const admin = getUser().uid;
      // Leave out members whom another lead has removed meanwhile: nobody could take the lead from them again.
      const team = await onlyFor(admin, () => getGroup(groupId));
      const leads = uids.filter((uid) => team?.members.includes(uid));
      if (!leads.length) throw new Error('no-member');
      await updateTeamLeads({ groupId, admins: leads });
      const events = leads.map((uid) =>
        addGroupEvent({ uid, admin, type: GroupEventType.makeAdmin, groupId }),
      );
      // The members are leads even if these events could not be stored.
      await Promise.all(events).catch(() => {});
      showAddLeadersSuccess(leads);
    },
    meta: { stale: EVERY_GROUP },
    onSuccess: (_data, uids) => onSuccess(uids),
    onError: () => {
      tellFailure();
      // The members may have left the team, or be leads despite the error.
      void refreshTeams();
    },
  });
