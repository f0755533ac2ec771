import { type ReactNode, useDeferredValue } from 'react';

/** Keeps a long page from holding up the press that opens it. */
export const DrawnLater = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children;
