import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/**
 * Keeps what is around a view where it is. A browser scrolls to whatever is pressed or reached by keys, even in what only
 * hides its edges.
 */
function fixAround(view: Element) {
  for (let around = view.parentElement; around; around = around.parentElement)
    if (getComputedStyle(around).overflow === 'hidden') around.style.overflow = 'clip';
}

/** Holds what a sheet shows in the part of it that is in sight, or a browser could not scroll to its end. */
export function VisiblePart({ children }: { children: ReactNode }) {
  const { animatedPosition, animatedLayoutState, animatedDetentsState } = useBottomSheetInternal();
  const part = useRef<View>(null);
  useEffect(() => fixAround(part.current as unknown as Element), []);
  const visible = useAnimatedStyle(() => {
    const { containerHeight, handleHeight } = animatedLayoutState.get();
    const { detents = [] } = animatedDetentsState.get();
    // On its way in it has its later height at once.
    const top = Math.min(animatedPosition.get(), detents[1] ?? detents[0] ?? 0);
    return { height: Math.max(0, containerHeight - top - handleHeight) };
  });
  return (
    <Animated.View ref={part} style={visible}>
      {children}
    </Animated.View>
  );
}
