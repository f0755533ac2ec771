/*
 * Draws a button that is only a title, with an optional icon after it or a spinner while something
 * loads. The spinner takes the colour of the title and is also available to callers as a member of
 * the button. Loading marks the button as busy but does not disable it; a caller that wants this
 * passes `disabled`.
 */
import { color as fixedColor } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import {
  ActivityIndicator as PlainIndicator,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';

interface IndicatorProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const ActivityIndicator = ({ color = fixedColor.text, style }: IndicatorProps) => (
  <PlainIndicator size="small" color={color} style={[own.indicator, style]} />
);

interface Props extends PressableProps {
  title: string;
  color?: string;
  /**
   * Without it, or with 0, the size of the text type stays.
   */
  fontSize?: number;
  /** After the title, and in place of the spinner. */
  icon?: ReactNode;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function TextButton({
  title,
  color = fixedColor.text,
  fontSize,
  icon,
  isLoading = false,
  style,
  ...props
}: Props) {
  // The caller's props can replace `reach` and `held`, while `style` comes after them so that it
  // adds to the row layout.
  return (
    <Tappable aria-busy={isLoading} reach={13} held={0.6} {...props} style={[own.button, style]}>
      <Text type="textButton" style={[own.title, { color }, !!fontSize && { fontSize }]}>
        {title}
      </Text>
      {icon || (isLoading && <ActivityIndicator color={color} style={own.beside} />)}
    </Tappable>
  );
}

TextButton.ActivityIndicator = ActivityIndicator;

/**
 * `beside` takes the spinner out of the layout, so the title does not move when loading starts or
 * ends.
 */
const own = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  indicator: { transform: [{ scale: 0.6 }] },
  beside: { position: 'absolute', top: -1, right: -22 },
});
