import {
  customerIdState,
  customerSitesQuery,
  customerTeamsQuery,
  useMySite,
  useTheme,
} from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { teamRows } from './team-rows';

/** The company's teams as rows of a list. In themes that show sites, the teams follow their site. */
export function useTeamsToJoin() {
  const customer = useAtomValue(customerIdState);
  const hasSites = useTheme().id === 'quenda';
  const teams = useQuery(customerTeamsQuery(customer));
  const sites = useQuery(customerSitesQuery(hasSites ? customer : undefined));
  const mySite = useMySite();
  const needed = hasSites ? [teams, sites] : [teams];

  const isKnown = needed.every(({ data }) => data) && !(hasSites && mySite.isLoading);
  const isMissing = needed.some(({ isLoadingError }) => isLoadingError);
  return {
    /** Nothing while they are loading. */
    rows: isKnown ? teamRows(teams.data ?? [], sites.data, mySite.data?.id) : undefined,
    query: {
      isLoading: !isKnown && !isMissing,
      isLoadingError: isMissing,
      refetch: () => needed.filter(({ isError }) => isError).forEach(({ refetch }) => void refetch()),
    },
  };
}
