import { useTheme } from '@sylva/data-access';
import { color } from '@sylva/ui-kit/tokens';
import { StyleSheet, View } from 'react-native';
import { Text } from '../atoms/text';
import { SliderControl } from './slider-control';

/** With more sections, the gaps would leave no room for the bars between them. */
const MOST_SECTIONS = 30;
const PLACEHOLDERS = 3;

interface Props {
  initialValue: number;
  min: number;
  availableSeedlings: number;
  /** How many seedlings one tree or square metre costs. */
  cost: number;
  /** Called while the thumb moves. */
  onSet: (value: number) => void;
}

/** Chooses an amount of seedlings, in steps of what one tree or square metre costs. */
export function SectionedSlider({ initialValue, min, availableSeedlings, cost, onSet }: Props) {
  const { slider, disabledSlider, backgroundColor } = useTheme().colors;
  const units = Math.floor(availableSeedlings / cost);
  const max = units * cost;
  const sections = units > MOST_SECTIONS ? 1 : units;
  const trackColor = max ? slider : disabledSlider;

  return (
    <View style={own.row}>
      <View style={own.bars}>
        {Array.from({ length: sections || PLACEHOLDERS }, (_, index) => (
          <View key={index} style={[own.bar, index === 0 && own.first, index === sections - 1 && own.last]} />
        ))}
        <SliderControl
          initialValue={initialValue}
          onSet={onSet}
          min={min}
          max={max}
          step={cost}
          trackColor={trackColor}
          thumbStyle={[own.thumb, { borderColor: trackColor, backgroundColor }]}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <Text type="p" style={own.max}>
        {max}
      </Text>
    </View>
  );
}

const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 24 },
  bars: { flex: 1, flexDirection: 'row', gap: 4, marginHorizontal: 8 },
  bar: { flex: 1, height: 16, backgroundColor: color.maxTrackTintColor },
  first: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  last: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  thumb: { borderWidth: 1, borderRadius: 24 },
  max: { marginLeft: 8, paddingBottom: 0 },
});
