import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** The largest part of the page that contains the opener (the pressed button) but not the `element` it has opened. */
function partBehind(opener: Element | null, element: HTMLElement) {
  let part = opener;
  while (part?.parentElement && !part.parentElement.contains(element)) part = part.parentElement;
  // Some browsers do not focus a pressed button. The opener is then the whole body, which contains the element.
  return part instanceof HTMLElement && !part.contains(element) ? part : undefined;
}

/** Moves the keyboard focus into the view. What it returns moves it back to where it was. */
function holdFocus(view: View | null) {
  const opener = document.activeElement;
  const element = view as HTMLElement | null;
  const behind = element && partBehind(opener, element);
  // The view is not a control, so it shows no focus ring.
  element?.style.setProperty('outline', 'none');
  element?.focus({ preventScroll: true });
  if (behind) behind.inert = true;
  return () => {
    if (behind) behind.inert = false;
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
}

/** Moves the keyboard focus into a view that has just opened. Keys and screen readers cannot reach the page behind. */
export const useHeldFocus = (view?: RefObject<View | null>, isOpen = true) =>
  useEffect(() => (isOpen ? holdFocus(view?.current ?? null) : undefined), [view, isOpen]);
