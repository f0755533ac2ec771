import BottomSheet, { type BottomSheetProps, useBottomSheetModalInternal } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { outOfReach } from '../../atoms/out-of-reach';
import { sheetOptions } from './sheet-options';
import { MOVE } from './sheet-stack';

/** What the library tells, and what makes a sheet close. */
type Ways = 'onChange' | 'onClose' | 'enablePanDownToClose';

export type SheetOptions = Partial<Omit<BottomSheetProps, 'children' | Ways>>;

interface Props extends SheetOptions, Pick<BottomSheetProps, Ways> {
  ref?: Ref<BottomSheet>;
  /** Otherwise the sheet lies below the screen's edge, and later returns to where it was. */
  isInSight: boolean;
  children: ReactNode;
}

/**
 * A sheet of the library, inside a view that takes it out of sight and back. The library ignores some orders while a
 * sheet moves, so it only raises sheets and lets users drag them.
 */
export function Sheet({ isInSight, backdropComponent: Backdrop, ...props }: Props) {
  const { containerLayoutState } = useBottomSheetModalInternal();
  const { height } = useWindowDimensions();
  const top = useSharedValue(height);
  const absence = useDerivedValue(() => withTiming(isInSight ? 0 : 1, MOVE));
  const shift = useDerivedValue(() => absence.get() * (height - top.get()));
  const moving = useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] }));
  // The dimming fades and does not move.
  const fading = useAnimatedStyle(() => ({
    opacity: 1 - absence.get(),
    transform: [{ translateY: -shift.get() }],
  }));

  return (
    <Animated.View
      {...outOfReach(!isInSight)}
      pointerEvents={isInSight ? 'box-none' : 'none'}
      style={[StyleSheet.absoluteFill, moving]}
    >
      <BottomSheet
        {...sheetOptions}
        {...props}
        // The host measures the room for its sheets. In a hidden tab, a sheet itself would find none, and sink.
        $modal
        containerLayoutState={containerLayoutState}
        animatedPosition={top}
        backdropComponent={
          Backdrop &&
          ((backdrop) => (
            <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, fading]}>
              <Backdrop {...backdrop} />
            </Animated.View>
          ))
        }
      />
    </Animated.View>
  );
}
