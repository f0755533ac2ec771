import { type ReactNode, useDeferredValue } from 'react';

/** Draws its children a moment after the rest of the screen, so that a screen with a long page opens at once. */
export const DrawnLater = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children;
