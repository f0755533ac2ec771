import { useSetAtom } from 'jotai';
import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type View } from 'react-native';
import { holdingSheetsState } from './behind-sheets';

/**
 * Has a screen reader go on from a view that has just come, and keeps it from what lies behind. Without a view it finds
 * its way by itself.
 */
export function useHeldFocus(view?: RefObject<View | null>) {
  const setHolding = useSetAtom(holdingSheetsState);
  useEffect(() => {
    if (!view?.current) return;
    AccessibilityInfo.sendAccessibilityEvent(view.current, 'focus');
    setHolding((count) => count + 1);
    return () => setHolding((count) => count - 1);
  }, [view, setHolding]);
}
