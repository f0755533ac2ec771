import { StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOut } from 'react-native-reanimated';
import { Ellipse, Svg } from 'react-native-svg';

/** Three hills for each slide, from back to front: centre and radii in percent of the screen. */
const HILLS = [
  ['50 125 120 56', '46 130 105 53', '35 135 85 50'],
  ['54 125 120 56', '50 130 105 53', '50 135 80 50'],
  ['54 125 120 56', '50 130 105 53', '50 135 80 50'],
  ['45 125 120 55', '55 130 105 53', '72 135 80 50'],
];
const OPACITY = [0.2, 0.3, 0.9];

export const SLIDES = HILLS.length;

export const SlideDecoration = ({ step, color }: { step: number; color: string }) => (
  <Animated.View entering={FadeInUp.duration(1400)} exiting={FadeOut.duration(300)} style={own.hills}>
    <Svg width="100%" height="100%">
      {HILLS[step]?.map((hill, index) => {
        const [cx, cy, rx, ry] = hill.split(' ').map((share) => `${share}%`);
        return <Ellipse key={hill} {...{ cx, cy, rx, ry }} fill={color} fillOpacity={OPACITY[index]} />;
      })}
    </Svg>
  </Animated.View>
);

// The hills slide down from 25 above their place. The extra height covers the bottom of the screen meanwhile.
const own = StyleSheet.create({ hills: { ...StyleSheet.absoluteFill, bottom: -25 } });
