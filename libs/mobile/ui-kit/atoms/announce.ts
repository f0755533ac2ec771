import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Several lists of one page can fail together. */
const TOGETHER = 1000;
let last = { text: '', time: 0 };

/** Has a phone's screen reader say a text after what it is saying. Browsers have roles for that. */
export function announce(text: string) {
  if (Platform.OS === 'web') return;
  const time = Date.now();
  const isSaid = text === last.text && time - last.time < TOGETHER;
  last = { text, time };
  if (!isSaid) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Says a text that has come, or another in its place. */
export function useAnnounced(text: ReactNode) {
  useEffect(() => {
    if (typeof text === 'string' && text) announce(text);
  }, [text]);
}
