import { addGroupEvent, EVERY_GROUP, getUser, tellFailure, updateTeamLeads } from '@sylva/data-access';
import { GroupEventType } from '@sylva/types';
import { useMutation } from '@tanstack/react-query';
import { showAddLeadersSuccess } from './add-leaders-success';

/** Makes members leads of their team. `onSuccess` is told who they are once the team is up to date. */
export const useMakeLeads = (groupId: string, onSuccess: (uids: readonly string[]) => void) =>
  useMutation({
    mutationFn: async (uids: readonly string[]) => {
      const admin = getUser().uid;
      await updateTeamLeads({ groupId, admins: [...uids] });
      const events = uids.map((uid) =>
        addGroupEvent({ uid, admin, type: GroupEventType.makeAdmin, groupId }),
      );
      // They are leads all the same when nobody has noted it.
      await Promise.all(events).catch(() => {});
      showAddLeadersSuccess(uids);
    },
    meta: { stale: EVERY_GROUP },
    onSuccess: (_data, uids) => onSuccess(uids),
    onError: tellFailure,
  });
