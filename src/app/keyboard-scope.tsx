import { type ReactNode, useEffect } from 'react';
import { Keyboard } from 'react-native';

interface Props {
  isModal: boolean;
  children: ReactNode;
}

/** Closes the keyboard when a modal opens, because it would cover the modal. Phones do the rest by themselves. */
export function KeyboardScope({ isModal, children }: Props) {
  useEffect(() => {
    if (isModal) Keyboard.dismiss();
  }, [isModal]);
  return children;
}
