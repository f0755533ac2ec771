/*
 * Lists the teams of a company or a site in the order in which the query returns them. Nothing is
 * sorted here: the rank is the position plus one, so it is right only if the data arrives ranked.
 */
import type { RouteProp } from '@react-navigation/native';
import { customerIdState, rankedTeamsQuery } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { RowList } from '../row-list';
import { LeaderboardTeamItem } from './leaderboard-team-item';

interface Props {
  route: RouteProp<Routes, ScreenName.teamLeaderboard>;
}

export function TeamLeaderboardScreen({ route: { params } }: Props) {
  const customer = useAtomValue(customerIdState);
  // The company's page leaves `isSiteLeaderboard` out and the site's page sets it, so it may be
  // undefined here.
  const board = useQuery(rankedTeamsQuery(customer, params.groupId, params.isSiteLeaderboard));
  return (
    <RowList
      query={board}
      entries={board.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => <LeaderboardTeamItem group={item} rank={index + 1} />}
    />
  );
}
