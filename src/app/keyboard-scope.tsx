import { type ReactNode, useEffect } from 'react';
import { Keyboard } from 'react-native';

interface Props {
  isModal: boolean;
  children: ReactNode;
}

/** Phones keep to the screen in front by themselves, but for a field behind a modal: its keyboard would cover that. */
export function KeyboardScope({ isModal, children }: Props) {
  useEffect(() => {
    if (isModal) Keyboard.dismiss();
  }, [isModal]);
  return children;
}
