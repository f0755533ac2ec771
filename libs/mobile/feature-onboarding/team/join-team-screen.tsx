/*
 * Suggests up to three open teams, smallest first, with a way to create a new one and, if there
 * are more, to the full list. The user's site decides on the source: the teams of the site if
 * there is one, otherwise those of the whole customer.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  customerIdState,
  customerTeamsQuery,
  displayNameState,
  siteTeamsQuery,
  useMySite,
} from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { Heading, JoinCreateTeamCard, ScrollView, SyTrans, Text, TextButtonWithChevron } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { openTeams } from './order-teams';
import { TeamRows } from './team-rows';

/**
 * Rows in the short list, and the number of placeholders as long as no better count is known.
 */
const SHOWN = 3;

export function JoinTeamScreen({ navigation }: NativeStackScreenProps<Routes, ScreenName.joinTeam>) {
  const { t } = useTranslation('onboarding');
  const name = useAtomValue(displayNameState) ?? '';
  const customer = useAtomValue(customerIdState);
  const site = useMySite();
  const ofSite = useQuery(siteTeamsQuery(customer, site.data?.id));
  // `null` means that the user has no site, `undefined` that this is not known yet. The customer
  // is passed on only in the first case.
  const ofCompany = useQuery(customerTeamsQuery(site.data === null ? customer : undefined));

  // While the site is unknown this is `ofCompany`, so `TeamRows` gets the query of the site
  // instead, to show its progress or failure.
  const list = site.data ? ofSite : ofCompany;
  // With 5 open teams, three rows and the link to the full list appear; with 3, the link is left
  // out.
  const teams = openTeams(list.data ?? []);
  // The site's record says how many teams there are before they load, so that nothing below moves when they arrive.
  const amount = list.data === undefined ? (site.data?.teams?.length ?? SHOWN) : teams.length;

  return (
    <ScrollView contentContainerStyle={readingWidth}>
      <Heading type="h1">
        <SyTrans t={t} i18nKey="join-team-screen.title" values={{ name }} />
      </Heading>
      <Text type="p" style={own.description}>
        {t('join-team-screen.description')}
      </Text>
      <TeamRows
        teams={teams.slice(0, SHOWN)}
        awaited={Math.min(amount, SHOWN)}
        query={site.data === undefined ? site : list}
      />
      {amount > SHOWN && (
        <TextButtonWithChevron
          title={t('join-team-screen.team-leaderboard.action')}
          onPress={() =>
            navigation.navigate(site.data ? ScreenName.allSiteTeams : ScreenName.allCustomerTeams)
          }
        />
      )}
      <JoinCreateTeamCard
        type="create"
        content={t('company.create-team.content')}
        onPress={() => navigation.navigate(ScreenName.createTeam)}
      />
    </ScrollView>
  );
}

const own = StyleSheet.create({ description: { textAlign: 'center' } });
