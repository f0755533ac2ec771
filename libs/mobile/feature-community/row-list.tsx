import { FlatList, TryAgain } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import type { UseQueryResult } from '@tanstack/react-query';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingRows } from './loading-rows';

interface Props<Entry> extends Omit<ComponentProps<typeof FlatList<Entry>>, 'data'> {
  query: Pick<UseQueryResult, 'isLoading' | 'isLoadingError'> & { refetch: () => unknown };
  entries: Entry[] | undefined;
  /** Number of placeholders while the list is loading. */
  awaited?: number;
}

const Gap = () => <View style={own.gap} />;

/** A list that can be long. Only rows close to what is in sight are drawn. */
export function RowList<Entry>({ query, entries, awaited = 8, ListFooterComponent, ...props }: Props<Entry>) {
  const waiting = query.isLoading && <LoadingRows amount={awaited} />;
  const failed = query.isLoadingError && <TryAgain onPress={() => void query.refetch()} />;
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
