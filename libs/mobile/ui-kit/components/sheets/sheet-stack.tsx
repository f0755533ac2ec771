import { cloneElement, type ReactElement, useEffect, useState } from 'react';
import { Easing } from 'react-native-reanimated';

/** How a sheet leaves and returns. */
export const MOVE = { duration: 300, easing: Easing.out(Easing.quad) };

export type SheetElement = ReactElement<{ isInSight: boolean }>;

/** Draws the open sheets, and those that have just been closed until they are out of sight. */
export function SheetStack({ children: open }: { children: SheetElement[] }) {
  const [before, setBefore] = useState(open);
  const [closed, setClosed] = useState<SheetElement[]>([]);
  if (open !== before) {
    const isOpen = ({ key }: SheetElement) => open.some((sheet) => sheet.key === key);
    setBefore(open);
    // The browser's Forward can open a sheet again that has just been closed.
    if (!before.every(isOpen) || closed.some(isOpen))
      setClosed([...closed, ...before].filter((sheet) => !isOpen(sheet)));
  }
  useEffect(() => {
    if (!closed.length) return;
    const timer = setTimeout(() => setClosed([]), MOVE.duration);
    return () => clearTimeout(timer);
  }, [closed]);
  return [...open, ...closed.map((sheet) => cloneElement(sheet, { isInSight: false }))];
}
