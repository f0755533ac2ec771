/*
 * Shows the user's company: its figures, a board of its sites or teams, a board of its members
 * and, for users without a team, a card that leads to one. All of it hangs on `useMyCompany`. The
 * heading and the figures have fallbacks and are drawn without data, while both boards wait for
 * the company. The last card opens the team screen if the company has teams, and otherwise the
 * screen that creates one.
 */
import { useNavigation } from '@react-navigation/native';
import { groupsState, useMyCompany } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { HeadingWithTooltip, JoinCreateTeamCard, TryAgain } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { TopThreeSitesLeaderboard } from '../leaderboards/top-three-sites-leaderboard';
import { TopThreeTeamLeaderboard } from '../leaderboards/top-three-team-leaderboard';
import { BoardSection } from './board-section';
import { CompanyKPIs } from './company-kpis';
import { GroupPage } from './group-page';
import { MembersSection } from './members-section';

export function CompanyScreen() {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const groups = useAtomValue(groupsState);
  const { data: company, isLoadingError, refetch } = useMyCompany();
  // The defaults cover both a company that is not loaded and one without these lists, so the code
  // below can read lengths without checks.
  const { id: groupId, sites = [], teams = [] } = company ?? {};
  // One shared id is enough: with teams t1 and t2, a user whose groups contain t2 is in a team,
  // and the card at the end is left out.
  const isInTeam = teams.some((team) => groups.includes(team));
  // Switches heading, ranking, button and content together. With 2 sites and 5 teams the board
  // shows the sites, and `ranked` must be the sites too, since BoardSection compares its length
  // with ON_TOP to decide on the button. The board as a whole still depends on the teams: a
  // company with sites but no teams gets none.
  const hasSites = sites.length > 0;

  return (
    <GroupPage>
      <HeadingWithTooltip
        variant="alt"
        aria-level={1}
        title={company?.name || t('company.kpis.heading-fallback')}
        toolTipContent={t('company.kpis.heading-tooltip')}
        width={112}
        height={112}
      />
      <CompanyKPIs group={company} />
      {isLoadingError && <TryAgain onPress={() => void refetch()} />}

      {groupId && teams.length > 0 && (
        <BoardSection
          title={t(hasSites ? 'company.site-leaderboard.heading' : 'company.team-leaderboard.heading')}
          tooltip={t('company.team-leaderboard.heading-tooltip')}
          size={[160, 120]}
          ranked={hasSites ? sites : teams}
          action={t('company.team-leaderboard.action')}
          onPress={() =>
            hasSites
              ? navigation.navigate(ScreenName.siteLeaderboard)
              : navigation.navigate(ScreenName.teamLeaderboard, { groupId })
          }
        >
          {hasSites ? (
            <TopThreeSitesLeaderboard amount={sites.length} />
          ) : (
            <TopThreeTeamLeaderboard groupId={groupId} amount={teams.length} />
          )}
        </BoardSection>
      )}
      {company && <MembersSection group={company} kind="company" />}

      {!isInTeam &&
        (teams.length ? (
          <JoinCreateTeamCard
            content={t('company.join-team.content')}
            onPress={() => navigation.navigate(ScreenName.team)}
          />
        ) : (
          <JoinCreateTeamCard
            type="create"
            content={t('company.create-team.content')}
            onPress={() => navigation.navigate(ScreenName.editTeam)}
          />
        ))}
    </GroupPage>
  );
}
