import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** The largest part of the page that holds the opener but not what it has opened. */
function partBehind(opener: Element | null, element: HTMLElement) {
  let part = opener;
  while (part?.parentElement && !part.parentElement.contains(element)) part = part.parentElement;
  // Some browsers give no focus to a button that is pressed.
  return part instanceof HTMLElement && !part.contains(element) ? part : undefined;
}

/** Gives what has keys go on from where they were before. */
function holdFocus(view: View | null) {
  const opener = document.activeElement;
  const element = view as HTMLElement | null;
  const behind = element && partBehind(opener, element);
  // It is no control, and looks like none.
  element?.style.setProperty('outline', 'none');
  element?.focus({ preventScroll: true });
  if (behind) behind.inert = true;
  return () => {
    if (behind) behind.inert = false;
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
}

/** Has keys go on from a view that has just come, and keeps them and screen readers from what lies behind it. */
export const useHeldFocus = (view?: RefObject<View | null>) =>
  useEffect(() => holdFocus(view?.current ?? null), [view]);
