import { color } from '@sylva/ui-kit';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

/** Below this the shade ends. */
const SOFT_EDGE = 20;

/** Lets the status bar's white letters be read over the light map. */
export function StatusBarShade() {
  const id = useId();
  const { top } = useSafeAreaInsets();
  if (!top) return null;
  return (
    <View style={[own.shade, { height: top + SOFT_EDGE }]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor={color.text} stopOpacity={0.6} />
            <Stop offset={1} stopColor={color.text} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

const own = StyleSheet.create({
  shade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
