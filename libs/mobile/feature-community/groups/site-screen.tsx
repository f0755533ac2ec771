/*
 * Shows the user's site: its figures, a board of its teams if there are any, and a board of its
 * members. Everything comes from the one group that `useMySite` returns, and the sections receive
 * it or its id. The team board passes `isSiteLeaderboard` both to its short list and to the full
 * screen, so the two must stay in step.
 */
import { useNavigation } from '@react-navigation/native';
import { useMySite } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { HeadingWithTooltip } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { TopThreeTeamLeaderboard } from '../leaderboards/top-three-team-leaderboard';
import { BoardSection } from './board-section';
import { CompanyKPIs } from './company-kpis';
import { GroupPage } from './group-page';
import { MembersSection } from './members-section';

export function SiteScreen() {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const { data: site } = useMySite();
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!site) return null;

  // `teams` has no default and may be undefined. The double negation in the condition below turns
  // a length of 0 into false; a bare 0 would be rendered as text outside a Text element, which
  // React Native does not allow.
  const { id: groupId, name = '', teams } = site;
  return (
    <GroupPage>
      <HeadingWithTooltip
        variant="alt"
        aria-level={1}
        title={name}
        toolTipContent={t('site.kpis.heading-tooltip')}
        width={112}
        height={112}
      />
      <CompanyKPIs group={site} />
      {!!teams?.length && (
        <BoardSection
          title={t('site.team-leaderboard.heading')}
          tooltip={t('site.team-leaderboard.heading-tooltip')}
          size={[160, 120]}
          ranked={teams}
          action={t('site.team-leaderboard.action')}
          onPress={() =>
            navigation.navigate(ScreenName.teamLeaderboard, { groupId, isSiteLeaderboard: true })
          }
        >
          <TopThreeTeamLeaderboard groupId={groupId} amount={teams.length} isSiteLeaderboard />
        </BoardSection>
      )}
      <MembersSection group={site} kind="site" />
    </GroupPage>
  );
}
