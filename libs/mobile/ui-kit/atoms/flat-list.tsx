/*
 * Draws a long list inside the same frame and with the same padding as `ScrollView`. The caller's
 * `style` goes to the frame, while `contentContainerStyle` and the remaining props, a ref
 * included, go to the list itself.
 */
import type { ComponentPropsWithRef } from 'react';
import { FlatList as PlainFlatList } from 'react-native';
import { contentStyle, ScrollFrame, styles } from './scroll-frame';
import { FlatListInSheet } from './scroll-in-sheet';

interface Props<Item> extends ComponentPropsWithRef<typeof PlainFlatList<Item>> {
  /**
   * Drops the padding of 28 above, 16 at the sides and 40 below; the content still grows to fill
   * the screen.
   */
  noPadding?: boolean;
  isBottomSheet?: boolean;
}

/** `ScrollView` for long lists. */
export function FlatList<Item>({
  noPadding = false,
  isBottomSheet = false,
  style,
  contentContainerStyle,
  ...props
}: Props<Item>) {
  const List = isBottomSheet ? FlatListInSheet : PlainFlatList;
  return (
    <ScrollFrame isBottomSheet={isBottomSheet} style={style}>
      <List
        contentInsetAdjustmentBehavior="automatic"
        style={styles.scrollView}
        contentContainerStyle={contentStyle(noPadding, contentContainerStyle)}
        {...props}
      />
    </ScrollFrame>
  );
}
