import { atom, useAtomValue, useSetAtom } from 'jotai';
import { cloneElement, useId, useLayoutEffect } from 'react';
import { type SheetElement, SheetStack } from './sheet-stack';

/** None, or the one that is open. */
const sheetsState = atom<SheetElement[]>([]);

/** Opens a sheet over all screens, and closes it when this is no longer drawn. */
export function OverScreens({ children: sheet }: { children: SheetElement }) {
  const setSheets = useSetAtom(sheetsState);
  const key = useId();
  useLayoutEffect(() => {
    setSheets([cloneElement(sheet, { key })]);
    return () => setSheets([]);
  }, [setSheets, sheet, key]);
  return null;
}

/** The place where `OverScreens` draws. */
export const SheetsOverScreens = () => <SheetStack>{useAtomValue(sheetsState)}</SheetStack>;
