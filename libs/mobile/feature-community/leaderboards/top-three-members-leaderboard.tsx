/*
 * Loads the top members of one group for the current user and hands the whole query to
 * `TopThreeBoard`, which chooses between placeholders, a retry button and rows; ranks come with
 * the data, not from `topThree`.
 */
import { topMembersQuery, userIdState } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { LeaderboardMemberItem } from './leaderboard-member-item';
import { TopThreeBoard } from './top-three-board';

interface Props {
  groupId: string;
  amount?: number;
}

export function TopThreeMembersLeaderboard({ groupId, amount }: Props) {
  const board = useQuery(topMembersQuery(groupId, useAtomValue(userIdState)));
  return (
    <TopThreeBoard
      board={board}
      amount={amount}
      renderRow={({ member, rank }) => (
        <LeaderboardMemberItem key={member.id} member={member} since={board.dataUpdatedAt} rank={rank} />
      )}
    />
  );
}
