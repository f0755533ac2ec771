/*
 * Ranks the company's sites on the device: `select` passes the loaded list through `rankSites` and
 * `topThree`, and `TopThreeBoard` draws the result.
 */
import { customerIdState, customerSitesQuery, hasMember, userIdState } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { LeaderboardTeamItem } from './leaderboard-team-item';
import { rankSites } from './rank-sites';
import { topThree } from './top-three';
import { TopThreeBoard } from './top-three-board';

/** The sites of the user's company. */
export function TopThreeSitesLeaderboard({ amount }: { amount: number }) {
  const uid = useAtomValue(userIdState);
  const board = useQuery({
    ...customerSitesQuery(useAtomValue(customerIdState)),
    // `select` leaves the cached list whole and only shapes what this component sees. If the
    // user's site is fifth, ranks 1, 2, 3 and 5 come out.
    select: (sites) => topThree(rankSites(sites), (site) => hasMember(site, uid)),
  });
  return (
    <TopThreeBoard
      board={board}
      amount={amount}
      renderRow={({ entry: site, rank }) => (
        <LeaderboardTeamItem key={site.id} group={site} rank={rank} isSite />
      )}
    />
  );
}
