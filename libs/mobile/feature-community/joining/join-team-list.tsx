/*
 * Lists the teams that the user can join, followed by a card for creating a new one.
 * `useTeamsToJoin` supplies both the rows, already in order, and a combined query state for
 * RowList. Sites and teams come mixed in one flat list, so each row's `type` decides whether it
 * becomes a heading or a team with a button.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@sylva/navigation';
import { Heading, JoinCreateTeamCard } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { JoinTeamListItem } from './join-team-list-item';
import { nameOf } from '../name-of';
import { RowList } from '../row-list';
import { useTeamsToJoin } from './use-teams-to-join';

/** The company's teams, to join one of them or to create a new one. */
export function JoinTeamList() {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  // `rows` is undefined while loading and after a failed load, which hides the card for a new
  // team. An empty list is still truthy, so a company without teams does get the card.
  const { rows, query } = useTeamsToJoin();
  return (
    <RowList
      query={query}
      entries={rows}
      awaited={3}
      ListHeaderComponent={
        <Heading type="h2" variant="alt" aria-level={1}>
          {t('team.join-team.heading')}
        </Heading>
      }
      renderItem={({ item: group, index }) =>
        group.type === 'site' ? (
          <Heading type="h4" style={[own.site, index > 0 && own.nextSite]}>
            {nameOf(group)}
          </Heading>
        ) : (
          <JoinTeamListItem team={group} />
        )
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

/**
 * `nextSite` separates a site from the teams above it, so the first row goes without. `alone`
 * applies when the card has no rows above it.
 */
const own = StyleSheet.create({
  site: { textAlign: 'left' },
  nextSite: { marginTop: 16 },
  alone: { marginTop: 4 },
});
