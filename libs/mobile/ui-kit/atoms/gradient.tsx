import { colorPalette } from '@sylva/ui-kit/tokens';
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Rect, Stop, type SvgProps } from 'react-native-svg';

interface Props extends SvgProps {
  from: string;
  /** Without it, `from` fades to transparent. */
  to?: string;
  /** Runs from top to bottom, instead of from left to right. */
  isFalling?: boolean;
}

/** Fills its container with a gradient. */
export function Gradient({ from, to, isFalling = false, ...props }: Props) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" {...props}>
      <Defs>
        <LinearGradient id={id} x1="0%" y1="0%" x2={isFalling ? '0%' : '100%'} y2={isFalling ? '100%' : '0%'}>
          <Stop offset="0%" stopColor={from} />
          <Stop offset="100%" stopColor={to ?? from} stopOpacity={to ? 1 : 0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const { pear, greenApple } = colorPalette.primary;

export const GradientCardBackground = (props: SvgProps) => (
  <Gradient width={400} height={400} from={pear} to={greenApple} {...props} />
);
