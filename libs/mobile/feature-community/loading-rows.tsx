import { ListItem } from '@sylva/ui-kit';
import { StyleSheet, View } from 'react-native';

/** Keeps the place of a list's first rows. */
export const LoadingRows = ({ amount }: { amount: number }) => (
  <View style={own.rows}>
    {Array.from({ length: amount }, (_, row) => (
      <ListItem key={row} isLoading />
    ))}
  </View>
);

const own = StyleSheet.create({ rows: { gap: 8 } });
