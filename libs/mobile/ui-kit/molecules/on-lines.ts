import type { TextProps } from 'react-native';

/** Tells after each layout of a text how many lines it has. */
export const onLinesOf = (_size: number, onLines: (lines: number) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.length),
});
