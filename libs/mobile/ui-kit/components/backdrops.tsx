import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { color } from '@sylva/ui-kit/tokens';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

/** Dims the screen as a sheet rises from its lowest place. A press on it sends the sheet back there. */
export const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    disappearsOnIndex={0}
    appearsOnIndex={1}
    opacity={0.2}
    pressBehavior="collapse"
    // Nobody needs it who does not see it.
    accessible={false}
    accessibilityRole={null}
    accessibilityLabel={null}
    accessibilityHint={null}
    {...props}
  />
);

/** Dims the screen as a sheet opens. Presses on it do nothing. */
export function CustomBackdrop({
  animatedIndex,
  style,
}: Pick<BottomSheetBackdropProps, 'animatedIndex' | 'style'>) {
  const dimmed = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.value, [-1, 0], [0, 0.3], Extrapolation.CLAMP),
  }));
  return <Animated.View style={[style, own.backdrop, dimmed]} />;
}

const own = StyleSheet.create({
  backdrop: { backgroundColor: color.overlay },
});
