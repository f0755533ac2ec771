import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Within these milliseconds the same text is said once: several lists of a page can fail together. */
const TOGETHER = 1000;
let last = { text: '', time: 0 };

/** Makes a phone's screen reader say a text, after it has finished the current one. In browsers, roles do that. */
export function announce(text: string) {
  if (Platform.OS === 'web') return;
  const time = Date.now();
  const isSaid = text === last.text && time - last.time < TOGETHER;
  last = { text, time };
  if (!isSaid) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** Announces a text when it appears, and again when it changes. */
export function useAnnounced(text: ReactNode) {
  useEffect(() => {
    if (typeof text === 'string' && text) announce(text);
  }, [text]);
}
