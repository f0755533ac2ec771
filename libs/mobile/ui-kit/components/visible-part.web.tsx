import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/** Holds what a sheet shows in the part of it that is in sight, or a browser could not scroll to its end. */
export function VisiblePart({ children }: { children: ReactNode }) {
  const { animatedPosition, animatedLayoutState, animatedDetentsState } = useBottomSheetInternal();
  const visible = useAnimatedStyle(() => {
    const { containerHeight, handleHeight } = animatedLayoutState.get();
    const { detents = [] } = animatedDetentsState.get();
    // On its way in it has its later height at once.
    const top = Math.min(animatedPosition.get(), detents[1] ?? detents[0] ?? 0);
    return { height: Math.max(0, containerHeight - top - handleHeight) };
  });
  return <Animated.View style={visible}>{children}</Animated.View>;
}
