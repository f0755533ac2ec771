import { useTheme } from '@sylva/data-access';
import { named } from '@sylva/types';
import { Text, type TextProps } from 'react-native';
import { headingLevels, typographyStyles } from './typography-styles';

export const HeadingType = named('h1', 'h2', 'h3', 'h4', 'card');
export type HeadingType = keyof typeof HeadingType;

export const HeadingVariant = named('dark', 'alt', 'light');
export type HeadingVariant = keyof typeof HeadingVariant;

interface Props extends TextProps {
  type?: HeadingType;
  /** "alt" is the company's own green, and for `h2` alone. */
  variant?: HeadingVariant;
}

export function Heading({ type, variant, style, ...props }: Props) {
  const { colors } = useTheme();
  if (variant === 'alt' && type !== 'h2')
    console.warn('Heading `alt` variant should only be used for h2 headings');

  return (
    <Text
      role="heading"
      aria-level={type && headingLevels[type]}
      {...props}
      style={[
        type && typographyStyles[type],
        variant && variant !== 'dark' && typographyStyles[variant],
        variant === 'alt' && { color: colors.text.alt },
        style,
      ]}
    />
  );
}
