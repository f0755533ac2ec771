import type { TextProps } from 'react-native';

/** Phones make a text only as wide as its longest line. */
export const useSpareWidth = (): [number, TextProps] => [0, {}];
