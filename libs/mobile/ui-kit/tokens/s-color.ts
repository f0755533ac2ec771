import { StyleSheet } from 'react-native';
import { palette } from './palette';

/** Styles that draw one part of a component in a colour. */
export const sColor = (color = palette.primaryDarkGrey, width = 1) =>
  StyleSheet.create({
    border: { borderWidth: width, borderColor: color },
    borderBottom: { borderBottomWidth: width, borderColor: color },
    bg: { backgroundColor: color },
    tint: { tintColor: color },
    text: { color },
  });
