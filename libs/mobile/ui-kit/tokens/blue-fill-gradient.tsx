/*
 * Draws a two-colour gradient as an SVG that stretches to whatever box holds it.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { colorPalette } from './color-palette';

const { curiousBlue, mountain } = colorPalette.primary;

/** Fills its container from green to blue. */
export function BlueFillGradient() {
  // Gives each mounted copy its own gradient id, since on a web page `url(#…)` looks through the
  // whole document.
  const id = useId();
  // With `none` the 318 by 49 drawing stretches on each axis separately, so no edge stays bare.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 318 49" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={3.5} y1={24.5} x2={318} y2={24.5}>
          <Stop offset={0} stopColor={mountain} />
          <Stop offset={1} stopColor={curiousBlue} />
        </LinearGradient>
      </Defs>
      <Rect width={318} height={49} fill={`url(#${id})`} />
    </Svg>
  );
}
