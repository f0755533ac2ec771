import { useNavigation } from '@react-navigation/native';
import { useMyTeam } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { Heading, TryAgain } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { JoinTeamList } from '../joining/join-team-list';
import { TopThreeMembersLeaderboard } from '../leaderboards/top-three-members-leaderboard';
import { TeamOverview } from '../team/team-overview';
import { BoardSection } from './board-section';
import { GroupPage } from './group-page';

/** The user's team, or those that are there to join. */
export function TeamScreen() {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const { data: team, isLoadingError, refetch } = useMyTeam();
  // Whoever may have a team is not asked to join another.
  if (isLoadingError)
    return (
      <GroupPage>
        <TryAgain onPress={() => void refetch()} />
      </GroupPage>
    );
  if (!team) return <JoinTeamList />;

  const { id: groupId, name, members } = team;
  return (
    <GroupPage>
      <Heading type="h2" variant="alt" aria-level={1}>
        {name || t('team.overview.heading-fallback')}
      </Heading>
      <TeamOverview groupId={groupId} />
      <BoardSection
        title={t('team.member-leaderboard.heading')}
        tooltip={t('team.member-leaderboard.heading-tooltip')}
        size={[180, 112]}
        ranked={members}
        action={t('team.member-leaderboard.action')}
        onPress={() => navigation.navigate(ScreenName.memberLeaderboard, { groupId })}
      >
        <TopThreeMembersLeaderboard groupId={groupId} amount={members?.length} />
      </BoardSection>
    </GroupPage>
  );
}
