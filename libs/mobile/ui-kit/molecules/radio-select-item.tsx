/*
 * Draws one choice of a radio group as a pressable row with a ring and a title. It keeps no state:
 * the caller passes `isSelected` and has to change it when `onSelect` is called.
 */
import { useTheme } from '@sylva/data-access';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';

interface Props {
  title: string;
  isSelected?: boolean;
  onSelect: () => void;
  style?: StyleProp<ViewStyle>;
}

export function RadioSelectItem({ title, isSelected = false, onSelect, style }: Props) {
  // The tint below appends `20` to `radioButtonSelected` as hex opacity, about 13%, so the theme
  // must write that colour as `#rrggbb`.
  const { radioButtonSelected, radioButtonUnselected, screen } = useTheme().colors;
  return (
    <Tappable
      role="radio"
      held={1}
      aria-checked={isSelected}
      onPress={onSelect}
      style={[own.item, isSelected && { backgroundColor: screen.screenBackground_light }, style]}
    >
      {isSelected && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: `${radioButtonSelected}20` }]} />
      )}
      <View style={own.row}>
        <View
          style={[
            own.ring,
            isSelected
              ? { borderWidth: 5, borderColor: radioButtonSelected }
              : { borderWidth: 2, borderColor: radioButtonUnselected },
          ]}
        />
        <Text type="tabText">{title}</Text>
      </View>
    </Tappable>
  );
}

/**
 * The ring's border grows inwards, so a selected ring stays 16 wide with a hole of 6, and the
 * title does not move.
 */
const own = StyleSheet.create({
  item: { marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20, paddingVertical: 20 },
  ring: { width: 16, height: 16, marginRight: 12, borderRadius: 8 },
});
