import { useNavigation } from '@react-navigation/native';
import { getGroupInviteByID, getSearchParams, initialLinkState, invitationQuery } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { listenToForeground } from '@sylva/platform';
import { useQueryClient } from '@tanstack/react-query';
import { useAtom, useStore } from 'jotai';
import { useEffect } from 'react';
import { isInvitation } from './linking';

/** The id of the invitation that a link stands for. */
export const invitationIn = (link: string | null): string | undefined =>
  link && isInvitation(link) ? getSearchParams(link).id || undefined : undefined;

/** Shows invitations to teams: that of a link, and those that wait for the user. */
export function useInvitations() {
  const navigation = useNavigation();
  const store = useStore();
  const queryClient = useQueryClient();
  const [link, setLink] = useAtom(initialLinkState);
  const groupInviteId = invitationIn(link);

  useEffect(() => {
    if (!groupInviteId) return;
    let isOver = false;
    getGroupInviteByID(groupInviteId)
      .then(({ group, referrer, consumable = false }) => {
        if (isOver) return;
        const invitation = { groupId: group, referrerId: referrer, groupInviteId, consumable };
        navigation.navigate(ScreenName.invitationModal, invitation, { pop: true });
      })
      // A link that leads nowhere stays without an answer.
      .catch(() => {})
      .finally(() => !isOver && setLink(null));
    return () => void (isOver = true);
  }, [groupInviteId, navigation, setLink]);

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
