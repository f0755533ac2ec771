import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { OUTLINES } from './icon-outlines';

const HEIGHT = 512;

interface Props {
  name: keyof typeof OUTLINES;
  /** Its height. */
  size: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** An icon. Screen readers skip it, so the control around it needs a label. */
export function Icon({ name, size, color, style }: Props) {
  const [width, outline] = OUTLINES[name];
  return (
    <Svg
      aria-hidden
      width={(size * width) / HEIGHT}
      height={size}
      viewBox={`0 0 ${width} ${HEIGHT}`}
      style={style}
    >
      <Path d={outline} fill={color} />
    </Svg>
  );
}
