import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../atoms/text';

interface Props {
  color?: ColorValue;
  /** Has to set the position on the card. */
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A word or two on a card's picture. */
export const Badge = ({ color, style, children }: Props) => (
  <View style={[own.badge, { backgroundColor: color }, style]}>
    {/* The picture does not grow with the letters, and has to hold two badges. */}
    <Text type="tabTextSelected" variant="light" maxFontSizeMultiplier={1.5} style={own.text}>
      {children}
    </Text>
  </View>
);

const own = StyleSheet.create({
  badge: { position: 'absolute', paddingHorizontal: 12, paddingVertical: 4, borderRadius: 12 },
  text: { textTransform: 'uppercase' },
});
