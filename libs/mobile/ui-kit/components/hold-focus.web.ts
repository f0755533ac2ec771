import type { View } from 'react-native';

/** Has keys go on from a view that has just come. Gives what has them go on from where they were before. */
export function holdFocus(view: View | null): (() => void) | void {
  const opener = document.activeElement;
  const element = view as HTMLElement | null;
  // It is no control, and looks like none.
  element?.style.setProperty('outline', 'none');
  element?.focus({ preventScroll: true });
  return () => {
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
}
