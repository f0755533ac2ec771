import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

/**
 * Keeps what is around a view where it is. A browser scrolls to whatever is pressed or reached by keys, even in what only
 * hides its edges.
 */
function fixAround(view: Element) {
  for (let around = view.parentElement; around; around = around.parentElement)
    if (getComputedStyle(around).overflow === 'hidden') around.style.overflow = 'clip';
}

/** Remembered, since an element that gets out of reach loses the focus. */
let lastFocused: EventTarget | null = null;
document.addEventListener('focusin', ({ target }) => (lastFocused = target));

/** What it returns moves the keyboard focus back to where it was before the sheet, if it vanished with the sheet. */
function returnFocusLater() {
  const opener = lastFocused;
  return () => {
    if (document.activeElement === document.body && opener instanceof HTMLElement)
      opener.focus({ preventScroll: true });
  };
}

/** Holds what a sheet shows in the part of it that is in sight, or a browser could not scroll to its end. */
export function VisiblePart({ children }: { children: ReactNode }) {
  const { animatedPosition, animatedLayoutState, animatedDetentsState } = useBottomSheetInternal();
  const part = useRef<View>(null);
  useEffect(() => fixAround(part.current as unknown as Element), []);
  useEffect(returnFocusLater, []);
  const visible = useAnimatedStyle(() => {
    const { containerHeight, handleHeight } = animatedLayoutState.get();
    const { detents = [] } = animatedDetentsState.get();
    // On its way in it has its later height at once.
    const top = Math.min(animatedPosition.get(), detents[1] ?? detents[0] ?? 0);
    return { height: Math.max(0, containerHeight - top - handleHeight) };
  });
  return (
    <Animated.View ref={part} style={[own.part, visible]}>
      {children}
    </Animated.View>
  );
}

// For what is quite solid and lies over a map, Chromium without hardware acceleration leaves out a part of that map, and the
// wrong one.
const own = StyleSheet.create({ part: { opacity: 0.999 } });
