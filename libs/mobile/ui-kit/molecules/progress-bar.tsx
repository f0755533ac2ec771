/*
 * Draws a row of equal segments and lays one gradient over them, whose width follows the open step
 * and animates when that changes. Screen readers get the same step, counted from 1.
 */
import { useTheme } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Gradient } from '../atoms/gradient';

interface Props {
  /** The open step; the first is 0. */
  progress: number;
  maxProgress?: number;
  style?: StyleProp<ViewStyle>;
}

/** Which step of a few is open. */
export function ProgressBar({ progress, maxProgress = 5, style }: Props) {
  const { challengeIntroBar, barStartColor, barStopColor } = useTheme().colors.progressBar;
  const { t } = useTranslation();
  // The open step counts as filled: of five steps, `progress` 0 gives 20% and 4 gives 100%.
  // Callers must keep `progress` below `maxProgress`, or the width passes 100%.
  const target = `${(100 * (progress + 1)) / maxProgress}%` as const;
  const filled = useAnimatedStyle(() => ({ width: withTiming(target) }));

  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('controls.progress')}
      aria-valuemin={1}
      aria-valuemax={maxProgress}
      aria-valuenow={progress + 1}
      aria-valuetext={`${progress + 1} / ${maxProgress}`}
      style={[own.row, style]}
    >
      {Array.from({ length: maxProgress }, (_, index) => (
        <View key={index} style={[own.segment, { backgroundColor: challengeIntroBar }]} />
      ))}
      <Animated.View style={[own.fill, filled]}>
        <Gradient from={barStartColor} to={barStopColor} />
      </Animated.View>
    </View>
  );
}

/**
 * The fill is absolute, so it takes no room from the segments and covers the gaps between them
 * too.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  segment: { flex: 1, height: 4, borderRadius: 8 },
  fill: { position: 'absolute', height: 4, borderRadius: 4, overflow: 'hidden' },
});
