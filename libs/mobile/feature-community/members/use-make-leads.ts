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

/** Makes members leads of their team. `onSuccess` is told who was chosen once the team is up to date. */
export const useMakeLeads = (groupId: string, onSuccess: (uids: readonly string[]) => void) =>
  useMutation({
    mutationFn: async (uids: readonly string[]) => {
      const admin = getUser().uid;
      // Another lead may have removed some of them meanwhile, and nobody could take the lead from them again.
      const team = await onlyFor(admin, () => getGroup(groupId));
      const leads = uids.filter((uid) => team?.members.includes(uid));
      if (!leads.length) throw new Error('no-member');
      await updateTeamLeads({ groupId, admins: leads });
      const events = leads.map((uid) =>
        addGroupEvent({ uid, admin, type: GroupEventType.makeAdmin, groupId }),
      );
      // They are leads all the same when nobody has noted it.
      await Promise.all(events).catch(() => {});
      showAddLeadersSuccess(leads);
    },
    meta: { stale: EVERY_GROUP },
    onSuccess: (_data, uids) => onSuccess(uids),
    onError: () => {
      tellFailure();
      // They may have left, or lead the team all the same.
      void refreshTeams();
    },
  });
