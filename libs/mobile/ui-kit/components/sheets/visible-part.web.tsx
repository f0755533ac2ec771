import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/**
 * Keeps the elements around a view from scrolling. A browser scrolls to an element that gets the focus, even inside
 * elements with `overflow: hidden`.
 */
function fixAround(view: Element) {
  for (let around = view.parentElement; around; around = around.parentElement)
    if (getComputedStyle(around).overflow === 'hidden') around.style.overflow = 'clip';
}

/** Remembered, since an element that gets out of reach loses the focus. */
let lastFocused: EventTarget | null = document.activeElement;
document.addEventListener('focusin', ({ target }) => (lastFocused = target));

/** What it returns moves the keyboard focus back to where it was before the sheet, if it vanished with the sheet. */
function returnFocusLater() {
  const opener = lastFocused;
  return () => {
    if (document.activeElement === document.body && opener instanceof HTMLElement)
      opener.focus({ preventScroll: true });
  };
}

/** Makes a sheet's content only as high as the visible part of the sheet. Otherwise its end would stay out of sight. */
export function VisiblePart({ children }: { children: ReactNode }) {
  const { animatedPosition, animatedLayoutState, animatedDetentsState } = useBottomSheetInternal();
  const part = useRef<View>(null);
  useEffect(() => fixAround(part.current as unknown as Element), []);
  useEffect(returnFocusLater, []);
  const visible = useAnimatedStyle(() => {
    const { containerHeight, handleHeight } = animatedLayoutState.get();
    const { detents = [] } = animatedDetentsState.get();
    // While the sheet rises, its content already has the final height.
    const top = Math.min(animatedPosition.get(), detents[1] ?? detents[0] ?? 0);
    return { height: Math.max(0, containerHeight - top - handleHeight) };
  });
  return (
    <Animated.View ref={part} style={[own.part, visible]}>
      {children}
    </Animated.View>
  );
}

// Without hardware acceleration, Chromium skips the part of a map that lies behind an opaque view, but gets the wrong
// part. So this view is not quite opaque.
const own = StyleSheet.create({ part: { opacity: 0.999 } });
