import { useRef } from 'react';

/** Longer than the pause in a double tap, shorter than the one before a deliberate second press. */
const PAUSE = 500;

/** Ignores a second press that comes before the screen has reacted to the first one. */
export function useSinglePress(onPress?: () => void) {
  const last = useRef(-PAUSE);
  return () => {
    const now = performance.now();
    if (now - last.current < PAUSE) return;
    last.current = now;
    onPress?.();
  };
}
