import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** Longer than the pause in a double tap, shorter than the one before a deliberate second press. */
const PAUSE = 500;

/**
 * When the user pressed, in milliseconds. A slow device may handle the press much later. Phones write the time into the
 * native event, and browsers into the event itself.
 */
const timeOf = (event?: GestureResponderEvent) =>
  event?.nativeEvent?.timestamp ?? event?.timeStamp ?? performance.now();

/** Ignores a second press that comes before the screen has reacted to the first one. */
export function useSinglePress(onPress?: () => void) {
  const last = useRef(-Infinity);
  return (event?: GestureResponderEvent) => {
    const time = timeOf(event);
    // Fingers and screen readers can have different clocks, so the later press may have the smaller number.
    if (Math.abs(time - last.current) < PAUSE) return;
    last.current = time;
    onPress?.();
  };
}
