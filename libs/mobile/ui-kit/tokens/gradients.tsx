/*
 * Offers the gradients as ready elements, to be placed as they are and not called as components.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { BlueFillGradient } from './blue-fill-gradient';
import { colorPalette } from './color-palette';

function GreenGradient() {
  // Runs once for each mounted copy, so sharing the one element below still gives separate ids.
  const id = useId();
  // `slice` keeps the proportions and crops the excess at the right or bottom: in a 140 by 80 box
  // the drawing doubles to 280 by 80, and its right half is cut off.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 140 40" preserveAspectRatio="xMinYMin slice">
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={20} x2={140} y2={20}>
          <Stop offset={0} stopColor="#bbd73a" />
          <Stop offset={0.21} stopColor="#a3cf3e" />
          <Stop offset={0.53} stopColor="#86c643" />
          <Stop offset={0.8} stopColor="#74c046" />
          <Stop offset={1} stopColor={colorPalette.primary.greenApple} />
        </LinearGradient>
      </Defs>
      <Rect width={140} height={40} fill={`url(#${id})`} />
    </Svg>
  );
}

export const Gradients = {
  BlueFill: <BlueFillGradient />,
  green: <GreenGradient />,
};
