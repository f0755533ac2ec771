import type { TextProps } from 'react-native';

/** How high a line of the body font is, in font sizes. */
const LINE = 1.364;

/** Browsers tell only how high a text is. */
export const onLinesOf = (size: number, onLines: (lines: number) => void): TextProps => ({
  onLayout: ({ nativeEvent }) => onLines(Math.round(nativeEvent.layout.height / (size * LINE))),
});
