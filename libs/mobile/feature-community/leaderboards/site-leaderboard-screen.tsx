/*
 * Lists the company's sites with the best first, numbering them by position, so sites with equal
 * totals still get different ranks.
 */
import { customerIdState, customerSitesQuery } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { RowList } from '../row-list';
import { LeaderboardTeamItem } from './leaderboard-team-item';
import { rankSites } from './rank-sites';

export function SiteLeaderboardScreen() {
  // `select` sorts a copy for this screen only. The cached list, which `useTeamsToJoin` reads as
  // well, keeps its order.
  const board = useQuery({ ...customerSitesQuery(useAtomValue(customerIdState)), select: rankSites });
  return (
    <RowList
      query={board}
      entries={board.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => <LeaderboardTeamItem group={item} rank={index + 1} isSite />}
    />
  );
}
