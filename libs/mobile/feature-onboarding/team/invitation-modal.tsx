/*
 * Shows an invitation to a team and lets the user accept or decline it. With a `groupId` in the
 * route, the texts come from the records of the team, its site and its challenge; without one,
 * from the invitation that the server holds. Each answer is a mutation that blocks the other's
 * button while it is pending, and either success closes the modal. A failed acceptance reloads the
 * records, which then decide whether the modal closes as accepted after all or stays for another
 * try.
 */
import { CommonActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  consumeInviteMutation,
  denyInvitation,
  forgetInvitation,
  groupQuery,
  hasMember,
  invitationQuery,
  ownNameState,
  refreshTeams,
  teamChallengeOf,
  tellFailure,
  UNTIL_KNOWN,
  useChallenge,
  useMemberNames,
  userIdState,
  useTellMissing,
} from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { isRefusal } from '@sylva/platform';
import { SyTrans, TeamSuccess, Text } from '@sylva/ui-kit';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useAtomValue, useStore } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';

type Props = NativeStackScreenProps<Routes, ScreenName.invitationModal>;

/**
 * Picks the text by which of the two names is known, so that the sentence has no gap.
 */
function captionFor(site: string, challenge: string) {
  if (site) return challenge ? 'invitation-modal.caption' : 'invitation-modal.caption_noChallenge';
  return challenge ? 'invitation-modal.caption_noSite' : 'invitation-modal.caption_NoChallengeNoSite';
}

/** Asks whether to join a team. Parameters describe the invitation of a link; without them, the server has one. */
export function InvitationModal({ navigation, route: { key, params } }: Props) {
  const { t } = useTranslation('community');
  const { groupId, referrerId, groupInviteId, consumable } = params ?? {};
  const name = useAtomValue(ownNameState);
  const store = useStore();
  const uid = useAtomValue(userIdState);
  useEffect(() => {
    // A link that comes while this modal is open changes its parameters.
    if (params?.groupInviteId) forgetInvitation(store);
  }, [params, store]);

  // The cache may hold an invitation that was answered long ago.
  const waiting = useQuery({ ...invitationQuery, refetchOnMount: 'always' });
  // Until a fetch of this mount has ended, a cached invitation counts as none, and so does `null`.
  const invitation = (waiting.isFetchedAfterMount && waiting.data) || {};
  const teamQuery = useQuery({ ...groupQuery(groupId), ...UNTIL_KNOWN });
  const { data: team } = teamQuery;
  const { data: site } = useQuery(groupQuery(team?.site));
  const [referrer] = useMemberNames(referrerId ? [referrerId] : []);
  useTellMissing(teamQuery);
  const { data: challenge } = useChallenge(teamChallengeOf(team));

  // Apart from the referrer, who goes by `referrerId`, the `groupId` alone picks the source. A
  // team that is still loading therefore never borrows a name from the server's invitation.
  const texts = {
    referrerName: (referrerId ? referrer : invitation.referrerName) ?? '',
    team: (groupId ? team?.name : invitation.teamName) ?? '',
    site: (groupId ? site?.name : invitation.siteName) ?? '',
    challenge: (groupId ? challenge?.name : invitation.challengeName) ?? '',
    membersCount: (groupId ? team?.members.length : invitation.teamMembers) ?? 0,
  };
  // The lock matters just for an invitation that has an id and is not consumable. It disables
  // accepting, while declining stays possible.
  const isLocked = !!team?.isLocked && !!groupInviteId && !consumable;

  // The user cannot answer before the texts of the invitation are loaded.
  const isLoading = groupId
    ? team === undefined || (!!referrerId && !referrer)
    : waiting.isFetching && !waiting.isFetchedAfterMount;

  // The team or the invitation may have been deleted by now.
  const hasTeam = groupId ? !!team : !!invitation.teamName;

  /** Closes this modal, which may be closed already or lie below another one. */
  const close = () =>
    navigation.dispatch((state) => {
      // Removing the route by its own key, instead of going back, leaves a modal above it in
      // place. Of three routes two remain, and `index` becomes 1, the top one.
      const routes = state.routes.filter((route) => route.key !== key);
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  const accept = useMutation({
    ...consumeInviteMutation,
    onSuccess: close,
    // The reload matters beyond the display: `isOpen` and `isAccepted` judge by the new records
    // whether the failed request took effect.
    onError: () => {
      tellFailure();
      void refreshTeams();
      if (!groupId) void waiting.refetch();
    },
  });
  // The invitation may have been accepted despite the error. The team then has the user, or the invitation is gone.
  const record = groupId ? teamQuery : waiting;
  // The outcome is unknown while the record is older than the request. With a record of time 1000
  // and a request of time 2000, declining is blocked; a reload at 2500 releases it.
  const isOpen = accept.isError && !isRefusal(accept.error) && record.dataUpdatedAt < accept.submittedAt;
  // Without the error, a user who was a member before opening the modal would see it close at
  // once.
  const isAccepted = accept.isError && (groupId ? hasMember(team, uid) : !isLoading && !hasTeam);
  // `close` is new on each render. As an effect event it stays out of the dependencies, so the
  // effect runs on a change of `isAccepted` alone.
  const closeAccepted = useEffectEvent(close);
  useEffect(() => {
    if (isAccepted) closeAccepted();
  }, [isAccepted]);

  const decline = useMutation({ mutationFn: denyInvitation, onSuccess: close, onError: tellFailure });

  // `answer` is the mutation of the button itself, `other` that of its neighbour.
  const stateOf = (answer: { isPending: boolean }, other: typeof answer) => {
    if (answer.isPending) return 'active';
    return isLoading || other.isPending ? 'disabled' : 'enabled';
  };

  const subtitle = () => {
    if (isLoading) return '';
    if (!hasTeam) return t('errors.unhandled');
    return t(isLocked ? 'invitation-modal.subtitle-locked' : 'invitation-modal.subtitle', texts);
  };

  return (
    <TeamSuccess
      isInvite
      title={t('invitation-modal.title', { name })}
      subtitle={subtitle()}
      caption={
        <>
          {isLoading && <ActivityIndicator />}
          {!isLoading && hasTeam && (
            <SyTrans
              t={t}
              i18nKey={captionFor(texts.site, texts.challenge)}
              values={{ ...texts, teamName: texts.team }}
              components={{ bold: <Text type="tabTextSelected" /> }}
            />
          )}
        </>
      }
      primaryButton={() => accept.mutate({ groupInviteId, groupId })}
      primaryButtonState={isLocked || !hasTeam ? 'disabled' : stateOf(accept, decline)}
      secondaryButton={() => decline.mutate(groupInviteId)}
      secondaryButtonState={isOpen ? 'disabled' : stateOf(decline, accept)}
    />
  );
}
