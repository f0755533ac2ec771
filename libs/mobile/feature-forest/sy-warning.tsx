/*
 * Draws a line of text beside a sign, both in the same colour. The text can wrap, because it
 * shrinks to the width that the sign leaves.
 */
import { color, pictures, Text } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import { type ColorValue, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  text: ReactNode;
  /**
   * Tints both sign and text. The component renames it to `tint`, so that `color` still means the
   * imported palette that holds the default.
   */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** Says why something is not possible. */
export const SyWarning = ({ text, color: tint = color.error, style }: Props) => (
  <View style={[own.row, style]}>
    <Image source={pictures.information} tintColor={tint} style={own.sign} />
    <Text type="p" style={[own.text, { color: tint }]}>
      {text}
    </Text>
  </View>
);

const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Upside down its "i" is an exclamation mark.
  sign: { width: 16, height: 16, transform: [{ rotate: '180deg' }] },
  text: { flexShrink: 1, marginLeft: 8, paddingBottom: 0 },
});
