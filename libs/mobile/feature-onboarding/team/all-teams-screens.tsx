/*
 * Two scrolling lists of teams, one for the user's site and one for the whole customer, both
 * ordered by `smallestFirst` and empty while no data is there.
 */
import { customerIdState, customerTeamsQuery, siteTeamsQuery, useMySite } from '@sylva/data-access';
import { ScrollView } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { smallestFirst } from './order-teams';
import { TeamRows } from './team-rows';

export function AllSiteTeamsScreen() {
  const site = useMySite();
  // The team query takes the site's id, so `TeamRows` gets the state of the site's query until the
  // site is known.
  const teams = useQuery(siteTeamsQuery(useAtomValue(customerIdState), site.data?.id));
  return (
    <ScrollView edges={['left', 'right']} contentContainerStyle={readingWidth}>
      <TeamRows teams={smallestFirst(teams.data ?? [])} query={site.data ? teams : site} />
    </ScrollView>
  );
}

export function AllCustomerTeamsScreen() {
  const teams = useQuery(customerTeamsQuery(useAtomValue(customerIdState)));
  return (
    <ScrollView edges={['left', 'right']} contentContainerStyle={readingWidth}>
      <TeamRows teams={smallestFirst(teams.data ?? [])} query={teams} />
    </ScrollView>
  );
}
