/*
 * Shows the best teams of a company or site, and the user's own team if it ranks lower. The query
 * must deliver the teams best first, since `topThree` only cuts the list and numbers the places.
 */
import { customerIdState, hasMember, rankedTeamsQuery, userIdState } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { LeaderboardTeamItem } from './leaderboard-team-item';
import { topThree } from './top-three';
import { TopThreeBoard } from './top-three-board';

interface Props {
  /** The id of the company or of a site. */
  groupId: string;
  amount: number;
  /** Leaves out the teams of other sites. */
  isSiteLeaderboard?: boolean;
}

export function TopThreeTeamLeaderboard({ groupId, amount, isSiteLeaderboard }: Props) {
  const uid = useAtomValue(userIdState);
  const board = useQuery({
    ...rankedTeamsQuery(useAtomValue(customerIdState), groupId, isSiteLeaderboard),
    // If the user is in none of these teams, `topThree` finds index -1, which is below `ON_TOP`,
    // so no extra row is added.
    select: (teams) => topThree(teams, (team) => hasMember(team, uid)),
  });
  return (
    <TopThreeBoard
      board={board}
      amount={amount}
      renderRow={({ entry: team, rank }) => <LeaderboardTeamItem key={team.id} group={team} rank={rank} />}
    />
  );
}
