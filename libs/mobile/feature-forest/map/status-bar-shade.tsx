import { color, Gradient } from '@sylva/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How far the shade reaches below the status bar. */
const SOFT_EDGE = 20;

/** Darkens the light map behind the white letters of the status bar. */
export function StatusBarShade() {
  const { top } = useSafeAreaInsets();
  if (!top) return null;
  return (
    <View style={[own.shade, { height: top + SOFT_EDGE }]}>
      <Gradient isFalling from={color.text} />
    </View>
  );
}

const own = StyleSheet.create({
  shade: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0.6, pointerEvents: 'none' },
});
