import { useRef } from 'react';

/** Longer than a double tap, shorter than a second thought. */
const PAUSE = 500;

/** Passes over a second press that comes before the first one shows. */
export function useSinglePress(onPress?: () => void) {
  const last = useRef(-PAUSE);
  return () => {
    const now = performance.now();
    if (now - last.current < PAUSE) return;
    last.current = now;
    onPress?.();
  };
}
