import { ON_TOP } from '@sylva/data-access';
import { TryAgain } from '@sylva/ui-kit';
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingRows } from '../loading-rows';

interface Props<Entry> {
  board: UseQueryResult<Entry[]>;
  /** How many there are to rank, so that nothing below moves when they arrive. */
  amount?: number;
  renderRow: (entry: Entry) => ReactNode;
}

/** The top of a board, what waits for it, or the way to ask again. */
export function TopThreeBoard<Entry>({ board, amount = ON_TOP, renderRow }: Props<Entry>) {
  if (board.isLoading) return <LoadingRows amount={Math.min(amount, ON_TOP)} />;
  if (board.isLoadingError) return <TryAgain onPress={() => void board.refetch()} />;
  return <View style={own.rows}>{board.data?.map(renderRow)}</View>;
}

const own = StyleSheet.create({ rows: { gap: 8 } });
