/*
 * Draws a bar that springs to its progress, a centred row, and a handle for a bottom sheet with an
 * optional back button. The hook connects that handle to a sheet: after mounting, it passes the
 * sheet's option setter a `handleComponent` that renders it.
 */
import { atoms, apply, BASE_PIXEL, palette, rowHeight } from '@sylva/ui-kit/tokens';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { Icon } from '../atoms/icon';
import { Tappable } from '../atoms/tappable';

/** Components that no screen shows yet. */

interface ProgressProps extends ViewProps {
  /** From 0 to 1. */
  progress: number | SharedValue<number>;
}

export function SyProgressBar({ progress, style, ...props }: ProgressProps) {
  const value = typeof progress === 'number' ? progress : progress.value;
  // Only a partly filled bar gets the heavy, damped spring. At 0 and 1 the `undefined` leaves
  // Reanimated's defaults in place.
  const spring = value > 0 && value < 1 ? { mass: 5, damping: 50 } : undefined;
  // The filled part is the bar's only child, so a `flex` of 0.4 covers 40% of the length. At 0 a
  // sliver of 3% remains.
  const filled = useAnimatedStyle(() => ({ flex: withSpring(Math.max(value, 0.03), spring) }));
  return (
    <View
      {...props}
      style={apply([atoms.row, { flexBasis: 150 }, atoms.h1, atoms.radius3, atoms.bgShadow, style])}
    >
      <Animated.View style={[atoms.radius3, atoms.bgPrimaryGreen, filled]} />
    </View>
  );
}

export const SimpleRow = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[atoms.row, atoms.itemsCenter, style]} />
);

/**
 * `onBack` has no effect without `showBack`, as the button is then not drawn.
 */
interface HandleProps {
  showBack?: boolean;
  onBack?: () => void;
}

/**
 * The back button is positioned absolutely and takes no room in the row, so the line stays in the
 * middle with or without it.
 */
export function SyBottomSheetHandle({ showBack = false, onBack }: HandleProps) {
  const { t } = useTranslation();
  return (
    <View style={[rowHeight, atoms.row, atoms.itemsCenter]}>
      <View style={[atoms.flex, atoms.itemsCenter]}>
        <Icon name="horizontal-rule" size={8} color={palette.primaryBlue} />
      </View>
      {showBack && (
        <Tappable aria-label={t('controls.back')} onPress={onBack} style={own.back}>
          <Icon name="arrow-left" size={6 * BASE_PIXEL} color={palette.primaryBlue} />
        </Tappable>
      )}
    </View>
  );
}

interface SheetOptions {
  handleComponent: () => React.ReactNode;
}

/** Gives a sheet the handle above, with the way back that it had at first. */
export function useBottomSheetHandler(setOptions: (options: SheetOptions) => void, onBack?: () => void) {
  // An effect event is not a dependency, so the effect can use both arguments and still run once.
  // With `onBack` as a dependency, a function made anew at each render would set the options each
  // time.
  const install = useEffectEvent(() =>
    setOptions({ handleComponent: () => <SyBottomSheetHandle showBack onBack={onBack} /> }),
  );
  useEffect(() => install(), []);
}

const own = StyleSheet.create({ back: { position: 'absolute', left: 16, top: 8 } });
