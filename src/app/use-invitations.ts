import { useNavigation } from '@react-navigation/native';
import { groupInviteQuery, initialLinkState, invitationIn, invitationQuery } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { isNetworkFailure, listenToForeground } from '@sylva/platform';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useAtom, useStore } from 'jotai';
import { useEffect } from 'react';
import { openOnce } from './open-once';

/** Shows invitations to teams: that of a link, and those that wait for the user. */
export function useInvitations() {
  const navigation = useNavigation();
  const store = useStore();
  const queryClient = useQueryClient();
  const [link, setLink] = useAtom(initialLinkState);
  const groupInviteId = invitationIn(link);
  // Asked again when the connection or the user returns.
  const { data: invite, error, isFetching } = useQuery(groupInviteQuery(groupInviteId));
  // A link that leads nowhere stays without an answer.
  const isUseless = error && !isNetworkFailure(error);

  useEffect(() => {
    if (!groupInviteId || isFetching || !(invite || isUseless)) return;
    if (invite && !isUseless) {
      const { group: groupId, referrer: referrerId, consumable = false } = invite;
      const invitation = { groupId, referrerId, groupInviteId, consumable };
      openOnce(navigation, { name: ScreenName.invitationModal, params: invitation });
    }
    setLink(null);
  }, [groupInviteId, invite, isUseless, isFetching, navigation, setLink]);

  useEffect(() => {
    async function check() {
      const { teamName } = await queryClient.fetchQuery(invitationQuery);
      // The invitation of a link comes first, and must not be taken for this one.
      const isBusy =
        invitationIn(store.get(initialLinkState)) ||
        navigation.getState()?.routes.some(({ name }) => name === ScreenName.invitationModal);
      if (teamName && !isBusy) navigation.navigate(ScreenName.invitationModal);
    }
    const tryCheck = () => void check().catch(() => {});

    tryCheck();
    return listenToForeground((isInForeground) => isInForeground && tryCheck());
  }, [navigation, queryClient, store]);
}
