import { useSetAtom } from 'jotai';
import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type View } from 'react-native';
import { holdingSheetsState } from './behind-sheets';

/**
 * Moves a phone's screen reader to a view that has just opened, and keeps it out of the screens behind. Without a view
 * it does nothing. `isOpen` tells whether the view is open, and not on its way out.
 */
export function useHeldFocus(view?: RefObject<View | null>, isOpen = true) {
  const setHolding = useSetAtom(holdingSheetsState);
  useEffect(() => {
    if (!view?.current || !isOpen) return;
    AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
    setHolding((count) => count + 1);
    return () => setHolding((count) => count - 1);
  }, [view, isOpen, setHolding]);
}
