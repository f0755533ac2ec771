/*
 * Lays out a slider that moves in steps of 1, with its upper limit written beside it. It holds no
 * value itself: the range and `onSet` go straight to `SliderControl`.
 */
import { atoms, centerRow, palette, sColor } from '@sylva/ui-kit/tokens';
import { StyleSheet, View } from 'react-native';
import { SyText } from '../atoms/sy-text';
import { SliderControl } from './slider-control';

interface Props {
  initialValue: number;
  min: number;
  max: number;
  /** Called while the thumb moves. */
  onSet: (value: number) => void;
}

/** Chooses an amount of seedlings. */
export function SySlider({ initialValue, min, max, onSet }: Props) {
  // Only `max` is written out. A caller that wants to show the chosen amount has to take it from
  // `onSet`.
  return (
    <View style={[centerRow, atoms.flex, atoms.px4]}>
      <SliderControl
        initialValue={initialValue}
        onSet={onSet}
        min={min}
        max={max}
        step={1}
        trackColor={palette.primaryMountain}
        thumbStyle={[atoms.bgWhite, atoms.radius6, sColor(palette.primaryGreen).border]}
        style={own.control}
      />
      <SyText style={atoms.ml2}>{max}</SyText>
    </View>
  );
}

const own = StyleSheet.create({
  control: { flex: 1, ...atoms.ml1, ...atoms.radius5, backgroundColor: palette.secondaryLightGrey },
});
