import { useState } from 'react';
import type { LayoutChangeEvent, TextProps } from 'react-native';

/** Browsers make a text of several lines as wide as they can. Tells how much wider than its longest line. */
export function useSpareWidth(): [number, TextProps] {
  const [spare, setSpare] = useState(0);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { target } = nativeEvent as unknown as { target: HTMLElement };
    const lines = document.createRange();
    lines.selectNodeContents(target);
    setSpare(target.getBoundingClientRect().right - lines.getBoundingClientRect().right);
  };
  return [spare, { onLayout }];
}
