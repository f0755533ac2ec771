import { useNavigation } from '@react-navigation/native';
import { useMySite } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { HeadingWithTooltip } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { TopThreeMembersLeaderboard } from '../leaderboards/top-three-members-leaderboard';
import { TopThreeTeamLeaderboard } from '../leaderboards/top-three-team-leaderboard';
import { BoardSection } from './board-section';
import { CompanyKPIs } from './company-kpis';
import { GroupPage } from './group-page';

export function SiteScreen() {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const { data: site } = useMySite();
  if (!site) return null;

  const { id: groupId, name = '', teams, members } = site;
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
      <BoardSection
        title={t('site.member-leaderboard.heading')}
        tooltip={t('site.member-leaderboard.heading-tooltip')}
        size={[180, 140]}
        ranked={members}
        action={t('site.member-leaderboard.action')}
        onPress={() => navigation.navigate(ScreenName.memberLeaderboard, { groupId })}
      >
        <TopThreeMembersLeaderboard groupId={groupId} amount={members?.length} />
      </BoardSection>
    </GroupPage>
  );
}
