import { useTheme } from '@sylva/data-access';
import { named } from '@sylva/types';
import type { ReactNode } from 'react';
import { type TextProps, useWindowDimensions } from 'react-native';
import { PlainText } from './plain-text';
import { headingLevels, typographyStyles } from './typography-styles';
import { fittedSize, LETTERS } from './word-fit';

export const HeadingType = named('h1', 'h2', 'h3', 'h4', 'card');
export type HeadingType = keyof typeof HeadingType;

export const HeadingVariant = named('dark', 'alt', 'light');
export type HeadingVariant = keyof typeof HeadingVariant;

interface Props extends TextProps {
  type?: HeadingType;
  /** "alt" is the company's own green, and for `h2` alone. */
  variant?: HeadingVariant;
}

const FITTED = { h1: LETTERS.title, h2: LETTERS.body };

/** The free room at both sides of a heading in a card, together. */
const MARGINS = 64;

/** Shrinks a large heading until its longest word fits the screen. Only very long names still have to break. */
function useFittedSize(type: HeadingType | undefined, text: ReactNode) {
  const { width, fontScale } = useWindowDimensions();
  if ((type !== 'h1' && type !== 'h2') || typeof text !== 'string') return;
  const { fontSize } = typographyStyles[type];
  return { fontSize: fittedSize(fontSize, fontScale, text, width - MARGINS, FITTED[type]) };
}

export function Heading({ type, variant, style, ...props }: Props) {
  const { colors } = useTheme();
  const fitted = useFittedSize(type, props.children);
  if (variant === 'alt' && type !== 'h2')
    console.warn('Heading `alt` variant should only be used for h2 headings');

  return (
    <PlainText
      role="heading"
      aria-level={type && headingLevels[type]}
      {...props}
      style={[
        type && typographyStyles[type],
        fitted,
        variant && variant !== 'dark' && typographyStyles[variant],
        variant === 'alt' && { color: colors.text.alt },
        style,
      ]}
    />
  );
}
