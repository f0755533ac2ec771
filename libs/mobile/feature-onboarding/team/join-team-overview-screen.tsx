/*
 * Shows one team and lets the user join it. The card, the text about its size and the button share
 * the team's cached record, found by the `teamId` of the route. After joining, an onboarded user
 * returns to the screen before, while a new user first waits for the record of their team and then
 * goes on to the success modal.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  completedOnboardingState,
  customerIdState,
  groupQuery,
  hasMember,
  joinTeamMutation,
  myTeamQuery,
  refreshTeams,
  tellFailure,
  userIdState,
} from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Button, color, ScrollView, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useFootSpace } from '../use-foot-space';
import { footerFor } from './footer-for';
import { TeamOverviewCard } from './team-overview-card';

type Props = NativeStackScreenProps<Routes, ScreenName.joinTeamOverview>;

export function JoinTeamOverviewScreen({ navigation, route }: Props) {
  const { t } = useTranslation('onboarding');
  const footSpace = useFootSpace();
  const { teamId } = route.params;
  const queryClient = useQueryClient();
  const isOnboarded = useAtomValue(completedOnboardingState);
  const uid = useAtomValue(userIdState);
  const myTeam = myTeamQuery(uid, useAtomValue(customerIdState));
  const { data: team } = useQuery(groupQuery(teamId));

  const goOn = async () => {
    if (!isOnboarded) {
      // What comes next depends on the new team.
      await queryClient.prefetchQuery(myTeam);
      // `prefetchQuery` does not throw, so the cache may still be empty after a failure. The
      // record shown here then stands in, while a fetched team is kept. If `team` is undefined
      // too, nothing is written.
      queryClient.setQueryData(myTeam.queryKey, (known) => known ?? team);
    }
    // A user who has left this screen meanwhile may be joining another team.
    if (!navigation.isFocused()) return;
    if (isOnboarded) navigation.goBack();
    else navigation.navigate(ScreenName.teamSuccessModal);
  };
  const isMember = hasMember(team, uid);
  const join = useMutation({
    ...joinTeamMutation,
    onSuccess: goOn,
    // The refresh is awaited because the cache must tell what became of the team. `null` means
    // that it is gone, so the screen closes; any other value keeps the user here to try again.
    onError: async () => {
      tellFailure();
      await refreshTeams();
      const isGone = queryClient.getQueryData(groupQuery(teamId).queryKey) === null;
      if (isGone && navigation.isFocused()) navigation.goBack();
    },
  });
  // A lock keeps out new members only. While the team is loading this is false, so the button is
  // enabled.
  const isClosed = !!team?.isLocked && !isMember;

  return (
    <ScrollView edges={['left', 'right']} contentContainerStyle={[own.page, footSpace]}>
      <TeamOverviewCard teamId={teamId} style={own.card} />
      <View>
        <Text type="tabText" style={own.footer}>
          {team !== undefined && t(`join-team-overview-screen.${footerFor(team?.members.length ?? 0)}`)}
        </Text>
        <Button
          size="large"
          state={join.isPending ? 'active' : isClosed ? 'disabled' : 'enabled'}
          onPress={() => join.mutate({ groupId: teamId })}
          style={own.join}
        >
          {t('join-team-overview-screen.button', { teamName: team?.name ?? '' })}
        </Button>
      </View>
    </ScrollView>
  );
}

const own = StyleSheet.create({
  page: { ...readingWidth, justifyContent: 'space-between' },
  card: { flexGrow: 1 },
  footer: { marginTop: 16, marginBottom: 4, color: color.text_grey, textAlign: 'center' },
  join: { marginHorizontal: 0 },
});
