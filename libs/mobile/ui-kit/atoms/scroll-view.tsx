/*
 * Puts a scroll view into `ScrollFrame`, which keeps it clear of the system's bars. The caller's
 * `style` goes to the frame, `contentContainerStyle` is laid over the default padding, and the
 * remaining props go to the scroll view.
 */
import type { ComponentPropsWithRef } from 'react';
import { ScrollView as PlainScrollView } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';
import { contentStyle, ScrollFrame, styles } from './scroll-frame';
import { ScrollViewInSheet } from './scroll-in-sheet';

interface Props extends ComponentPropsWithRef<typeof PlainScrollView> {
  noPadding?: boolean;
  /**
   * When left out, `ScrollFrame` applies its own default of top, right and left; an empty array
   * turns off all of them.
   */
  edges?: Edge[];
  /**
   * Picks the scroll view that works with a sheet's gestures, and gives the frame the card colour.
   */
  isBottomSheet?: boolean;
}

/** Holds what a screen shows. */
export function ScrollView({
  noPadding = false,
  edges,
  isBottomSheet = false,
  style,
  contentContainerStyle,
  ...props
}: Props) {
  const Scroll = isBottomSheet ? ScrollViewInSheet : PlainScrollView;
  return (
    <ScrollFrame edges={edges} isBottomSheet={isBottomSheet} style={style}>
      <Scroll
        style={styles.scrollView}
        contentContainerStyle={contentStyle(noPadding, contentContainerStyle)}
        {...props}
      />
    </ScrollFrame>
  );
}
