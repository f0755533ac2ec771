import { FlatList, TryAgain } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import type { UseQueryResult } from '@tanstack/react-query';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingRows } from '../loading-rows';

interface Props<Entry> extends Omit<ComponentProps<typeof FlatList<Entry>>, 'data'> {
  board: Pick<UseQueryResult, 'isLoading' | 'isLoadingError' | 'refetch'>;
  entries: Entry[] | undefined;
}

const Gap = () => <View style={own.gap} />;

/** All entries of a board. Only rows close to what is in sight are drawn. */
export function FullBoard<Entry>({ board, entries, ListFooterComponent, ...props }: Props<Entry>) {
  const waiting = board.isLoading && <LoadingRows amount={8} />;
  const failed = board.isLoadingError && <TryAgain onPress={() => void board.refetch()} />;
  return (
    <FlatList
      data={entries}
      windowSize={5}
      contentContainerStyle={readingWidth}
      ItemSeparatorComponent={Gap}
      ListFooterComponent={waiting || failed || ListFooterComponent}
      {...props}
    />
  );
}

const own = StyleSheet.create({ gap: { height: 8 } });
