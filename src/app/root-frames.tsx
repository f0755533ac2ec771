import type { ReactNode } from 'react';
import { type Root, useOpenings } from './use-openings';

/** Lies around the root stack. */
export function StackFrame({ children, ...root }: Root & { children: ReactNode }) {
  useOpenings(root);
  return children;
}
