import { useMyTeam } from '@sylva/data-access';
import { Heading, TryAgain } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { JoinTeamList } from '../joining/join-team-list';
import { LoadingRows } from '../loading-rows';
import { TeamOverview } from '../team/team-overview';
import { GroupPage } from './group-page';
import { MembersSection } from './members-section';

/** The user's team, or those that are there to join. */
export function TeamScreen() {
  const { t } = useTranslation('community');
  const { data: team, isLoading, isLoadingError, refetch } = useMyTeam();
  // Whoever may have a team is not asked to join another.
  if (isLoading || isLoadingError)
    return (
      <GroupPage>
        {isLoading ? <LoadingRows amount={3} /> : <TryAgain onPress={() => void refetch()} />}
      </GroupPage>
    );
  if (!team) return <JoinTeamList />;

  return (
    <GroupPage>
      <Heading type="h2" variant="alt" aria-level={1}>
        {team.name || t('team.overview.heading-fallback')}
      </Heading>
      <TeamOverview groupId={team.id} />
      <MembersSection group={team} kind="team" />
    </GroupPage>
  );
}
