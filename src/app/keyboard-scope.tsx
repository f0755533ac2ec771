import type { ReactNode } from 'react';

interface Props {
  isModal: boolean;
  children: ReactNode;
}

/** Phones keep to the screen in front by themselves. */
export const KeyboardScope = ({ children }: Props) => children;
