import type { RouteProp } from '@react-navigation/native';
import { memberPagesQuery } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { TryAgain } from '@sylva/ui-kit';
import { useInfiniteQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { LoadingRows } from '../loading-rows';
import { RowList } from '../row-list';
import { LeaderboardMemberItem } from './leaderboard-member-item';
import { onceEach } from './once-each';

/** How long names stay in the cache once their rows are gone. Those of a large company would fill the device. */
const BRIEFLY = 60_000;

interface Props {
  route: RouteProp<Routes, ScreenName.memberLeaderboard>;
}

/** All members of a group, ranked by seedlings. With a `headerTitle`, the list does not show the seedlings. */
export function MemberLeaderboardScreen({ route: { params } }: Props) {
  const board = useInfiniteQuery(memberPagesQuery(params.groupId));
  const { hasNextPage, isFetching, isFetchNextPageError, isFetchingNextPage, fetchNextPage } = board;
  const goOn = () => void fetchNextPage();
  return (
    <RowList
      query={board}
      entries={board.data && onceEach(board.data.pages)}
      keyExtractor={({ member }) => member.id}
      renderItem={({ item: { member }, index }) => (
        <LeaderboardMemberItem
          member={member}
          since={board.dataUpdatedAt}
          rank={index + 1}
          showSeedlings={!params.headerTitle}
          gcTime={BRIEFLY}
        />
      )}
      onEndReachedThreshold={0.5}
      onEndReached={() => hasNextPage && !isFetching && !isFetchNextPageError && goOn()}
      ListFooterComponent={
        <View style={own.foot}>
          {isFetchingNextPage && <LoadingRows amount={1} />}
          {isFetchNextPageError && !isFetching && <TryAgain onPress={goOn} />}
        </View>
      }
    />
  );
}

const own = StyleSheet.create({ foot: { paddingTop: 8 } });
