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
import { tellDrags } from './tell-drags';

/** What the library tells, and what makes a sheet close. */
type Ways = 'onChange' | 'onClose' | 'enablePanDownToClose';

export interface SheetOptions extends Partial<Omit<BottomSheetProps, 'children' | 'snapPoints' | Ways>> {
  /** Heights of the sheet from low to high. It gets no higher than there is room. */
  snapPoints?: (string | number)[];
}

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
export function Sheet({
  isInSight,
  backdropComponent: Backdrop,
  snapPoints = [],
  topInset = 0,
  ...props
}: Props) {
  const { containerLayoutState } = useBottomSheetModalInternal();
  const { height } = useWindowDimensions();
  // When its room changes, the library moves no sheet to the very top, so one pixel stays free.
  const heights = useDerivedValue(() => {
    const room = containerLayoutState.get().height - topInset;
    const isMeasured = room > 0;
    return snapPoints.map((point) =>
      typeof point === 'number' && isMeasured ? Math.min(point, room - 1) : point,
    );
  });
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
      ref={tellDrags}
      {...outOfReach(!isInSight)}
      pointerEvents={isInSight ? 'box-none' : 'none'}
      style={[StyleSheet.absoluteFill, moving]}
    >
      <BottomSheet
        {...sheetOptions}
        {...props}
        snapPoints={heights}
        topInset={topInset}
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
