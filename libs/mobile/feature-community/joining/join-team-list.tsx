import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@sylva/navigation';
import { FlatList, Heading, JoinCreateTeamCard, TryAgain } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { JoinTeamListItem } from './join-team-list-item';
import { LoadingRows } from '../loading-rows';
import { nameOf } from '../name-of';
import { useTeamsToJoin } from './use-teams-to-join';

const Gap = () => <View style={own.gap} />;

/** All teams of the company to choose one from, and the way to a new one. */
export function JoinTeamList() {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const { rows, isMissing, tryAgain } = useTeamsToJoin();
  return (
    <FlatList
      data={rows}
      windowSize={5}
      contentContainerStyle={readingWidth}
      ListHeaderComponent={
        <Heading type="h2" variant="alt" aria-level={1}>
          {t('team.join-team.heading')}
        </Heading>
      }
      ItemSeparatorComponent={Gap}
      renderItem={({ item: group, index }) =>
        group.type === 'site' ? (
          <Heading type="h4" style={[own.site, index > 0 && own.nextSite]}>
            {nameOf(group)}
          </Heading>
        ) : (
          <JoinTeamListItem team={group} />
        )
      }
      ListEmptyComponent={
        rows ? null : isMissing ? <TryAgain onPress={tryAgain} /> : <LoadingRows amount={3} />
      }
      ListFooterComponent={
        rows && (
          <JoinCreateTeamCard
            type="create"
            content={t('company.create-team.content')}
            onPress={() => navigation.navigate(ScreenName.editTeam)}
            style={!rows.length && own.alone}
          />
        )
      }
    />
  );
}

const own = StyleSheet.create({
  gap: { height: 8 },
  site: { textAlign: 'left' },
  nextSite: { marginTop: 16 },
  alone: { marginTop: 4 },
});
