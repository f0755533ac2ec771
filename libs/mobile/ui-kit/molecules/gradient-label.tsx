/*
 * Draws a button's label as a gradient cut to the shape of the letters. `Button` puts it behind a
 * transparent copy of the same text, so type, size, box style and `LARGEST` have to match that
 * copy, or the visible letters would not be where the label was measured.
 */
import MaskedView from '@react-native-masked-view/masked-view';
import { atoms, BlueFillGradient, type TextType } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SyText } from '../atoms/sy-text';
import { LARGEST } from './label-size';

/**
 * The browser's variant takes the same props.
 */
export interface LabelProps {
  type: TextType;
  size: number;
  /** Of the box around the label. */
  boxStyle: StyleProp<ViewStyle>;
  isHeld: boolean;
  children: ReactNode;
}

/** Lets the gradient that fills a button show through the letters of its label. */
export const GradientLabel = ({ type, size, boxStyle, isHeld, children }: LabelProps) => (
  <MaskedView
    aria-hidden
    style={[StyleSheet.absoluteFill, isHeld && atoms.opacity50]}
    maskElement={
      <View style={[atoms.flex, atoms.itemsCenter, atoms.justifyCenter]}>
        <View style={boxStyle}>
          <SyText type={type} maxFontSizeMultiplier={LARGEST} style={{ fontSize: size }}>
            {children}
          </SyText>
        </View>
      </View>
    }
  >
    <BlueFillGradient />
  </MaskedView>
);
