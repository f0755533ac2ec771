import { ON_TOP } from '@sylva/data-access';
import { TryAgain } from '@sylva/ui-kit';
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingRows } from '../loading-rows';

interface Props<Entry> {
  board: UseQueryResult<Entry[]>;
  /** How many entries there are. The placeholders are as many, so that nothing below moves when the entries arrive. */
  amount?: number;
  renderRow: (entry: Entry) => ReactNode;
}

/** The first rows of a board, or their placeholders, or a button to try again. */
export function TopThreeBoard<Entry>({ board, amount = ON_TOP, renderRow }: Props<Entry>) {
  if (board.isLoading) return <LoadingRows amount={Math.min(amount, ON_TOP)} />;
  if (board.isLoadingError) return <TryAgain onPress={() => void board.refetch()} />;
  return <View style={own.rows}>{board.data?.map(renderRow)}</View>;
}

const own = StyleSheet.create({ rows: { gap: 8 } });
