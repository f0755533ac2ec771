import { useTheme } from '@sylva/data-access';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withSpring } from 'react-native-reanimated';

/** A slow spring between start and end, so that the jumps of a download look like one movement. */
const CALM = { mass: 5, damping: 50 };

/** Shows at the bottom edge how much of an update has arrived, from 0 to 1. */
export function DownloadBar({ progress }: { progress: SharedValue<number> }) {
  const { splashScreenProgressBar: backgroundColor } = useTheme().colors;
  const width = useAnimatedStyle(() => {
    const { value } = progress;
    return { flexGrow: withSpring(value, value > 0 && value < 1 ? CALM : undefined) };
  });
  return (
    <View style={own.track}>
      <Animated.View style={[{ backgroundColor }, width]} />
    </View>
  );
}

const own = StyleSheet.create({
  track: { position: 'absolute', left: 0, bottom: 0, width: '80%', height: 4, flexDirection: 'row' },
});
