import {
  forgetInvitation,
  groupInviteQuery,
  groupQuery,
  hasMember,
  invitationQuery,
  unseenInvitationQuery,
  userIdState,
} from '@sylva/data-access';
import { toTeamTab } from '@sylva/feature-community';
import { ScreenName } from '@sylva/navigation';
import { isRefusal, listenToForeground } from '@sylva/platform';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { atom, useAtomValue, useSetAtom, useStore } from 'jotai';
import { useEffect } from 'react';
import { openInTurnState } from './use-openings';

/** Whether invitations have been checked since the session began. `useInvitations` may mount several times in it. */
const isAskedState = atom(false);

/**
 * Shows invitations to teams, both that of a link and those stored on the server. If a link invites to the user's own
 * team, that team opens.
 */
export function useInvitations() {
  const openInTurn = useSetAtom(openInTurnState);
  const store = useStore();
  const queryClient = useQueryClient();
  const uid = useAtomValue(userIdState);
  const groupInviteId = useQuery(unseenInvitationQuery).data ?? undefined;
  // Asked again when the connection or the user returns.
  const { data: invite, error, isFetching: isInviteFetching } = useQuery(groupInviteQuery(groupInviteId));
  const { data: team, isFetching: isTeamFetching } = useQuery(groupQuery(invite?.group));
  const isMember = hasMember(team, uid);
  const isFetching = isInviteFetching || isTeamFetching;
  // Links to invitations that do not exist are ignored.
  const isUseless = isRefusal(error);

  useEffect(() => {
    if (!groupInviteId || isFetching || !(invite || isUseless)) return;
    if (invite && !isUseless && !isMember) {
      const { group: groupId, referrer: referrerId, consumable = false } = invite;
      // The modal forgets the link as soon as it is open.
      const params = { groupId, referrerId, groupInviteId, consumable };
      return openInTurn({ name: ScreenName.invitationModal, params });
    }
    if (!isUseless) openInTurn({ name: ScreenName.mainBottomTabs, params: toTeamTab() });
    forgetInvitation(store);
  }, [groupInviteId, invite, isUseless, isMember, isFetching, openInTurn, store]);

  useEffect(() => {
    async function check() {
      const { teamName } = await queryClient.fetchQuery(invitationQuery);
      // The invitation of a link comes first.
      if (teamName && !queryClient.getQueryData(unseenInvitationQuery.queryKey))
        openInTurn({ name: ScreenName.invitationModal, params: undefined });
    }
    const tryCheck = () => void check().catch(() => {});

    if (!store.get(isAskedState)) tryCheck();
    store.set(isAskedState, true);
    return listenToForeground((isInForeground) => isInForeground && tryCheck());
  }, [openInTurn, queryClient, store]);
}
