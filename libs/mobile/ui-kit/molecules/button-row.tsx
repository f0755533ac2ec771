import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ButtonSize } from './button';

const EQUAL = {
  style: { flexBasis: 0, flexGrow: 1, flexShrink: 1, margin: 0 },
  size: ButtonSize.medium,
  // Leaves room for two words on half the width of a small phone.
  textWrapperStyle: { paddingHorizontal: 8 },
};

interface Props {
  /** A function gets the props that make its buttons equally wide. */
  children: ReactNode | ((equal: typeof EQUAL) => ReactNode);
  style?: StyleProp<ViewStyle>;
}

export const ButtonRow = ({ children, style }: Props) => (
  <View style={[own.row, typeof children === 'function' && own.apart, style]}>
    {typeof children === 'function' ? children(EQUAL) : children}
  </View>
);

const own = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  apart: { gap: 8 },
});
