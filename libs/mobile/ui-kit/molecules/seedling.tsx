/*
 * Draws an amount with a picture of a seedling after it, at the end of the row unless `style` says
 * otherwise.
 */
import { useWriting } from '@sylva/i18n';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pictures } from '../assets';
import { Text } from '../atoms/text';

interface Props {
  /**
   * A number is written by `writeFigure`, a string shows as it is, and any other node is drawn
   * without the text style. The check is on the type, so 0 still shows.
   */
  amount?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** An amount of seedlings. */
export function Seedling({ amount, style }: Props) {
  const { writeFigure } = useWriting();
  return (
    <View style={[own.row, style]}>
      {typeof amount === 'number' || typeof amount === 'string' ? (
        <Text type="p" numberOfLines={1} style={own.amount}>
          {typeof amount === 'number' ? writeFigure(amount) : amount}
        </Text>
      ) : (
        amount
      )}
      <Image source={pictures.seedling} style={own.seedling} />
    </View>
  );
}

const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  amount: { flexShrink: 1, marginLeft: 2, paddingBottom: 0, fontSize: 14 },
  seedling: { width: 18, height: 18, top: -3, marginLeft: 6, resizeMode: 'contain' },
});
