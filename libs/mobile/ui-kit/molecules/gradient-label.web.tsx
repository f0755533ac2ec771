/*
 * Draws the gradient label in browsers: the letters are transparent, and a background clipped to
 * their shape shows in their place.
 */
import { atoms, colorPalette } from '@sylva/ui-kit/tokens';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { SyText } from '../atoms/sy-text';
import type { LabelProps } from './gradient-label';

const { mountain, curiousBlue } = colorPalette.primary;

/** Browsers have no masks for this, but can clip a background to letters. */
const GRADIENT = {
  backgroundImage: `linear-gradient(90deg, ${mountain}, ${curiousBlue})`,
  backgroundClip: 'text',
} as TextStyle;

/**
 * The text stretches over the full width of the button, so the gradient runs from edge to edge and
 * a short label shows only its middle.
 */
export const GradientLabel = ({ type, size, boxStyle, isHeld, children }: LabelProps) => (
  <View aria-hidden style={[StyleSheet.absoluteFill, atoms.justifyCenter, isHeld && atoms.opacity50]}>
    <SyText
      type={type}
      color="transparent"
      align="center"
      style={[boxStyle as TextStyle, { fontSize: size }, GRADIENT]}
    >
      {children}
    </SyText>
  </View>
);
