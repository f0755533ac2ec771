import { useMyTeam } from '@sylva/data-access';
import { Heading, TryAgain } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { JoinTeamList } from '../joining/join-team-list';
import { LoadingRows } from '../loading-rows';
import { TeamOverview } from '../team/team-overview';
import { GroupPage } from './group-page';
import { MembersSection } from './members-section';

/** The user's team, or a list of teams to join. */
export function TeamScreen() {
  const { t } = useTranslation('community');
  const { data: team, isLoading, isLoadingError, refetch } = useMyTeam();
  // Offer teams to join only once it is certain that the user has none.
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
