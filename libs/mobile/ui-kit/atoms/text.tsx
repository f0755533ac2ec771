/*
 * Draws a text in one of the kit's types, with variants laid over it and the caller's `style`
 * last. The styles are looked up by name in `typographyStyles`, so each type here needs an entry
 * there, and so does each variant except `dark`.
 */
import { named } from '@sylva/types';
import type { TextProps } from 'react-native';
import { PlainText } from './plain-text';
import { headingLevels, typographyStyles } from './typography-styles';

export const TextType = named(
  'h1',
  'h2',
  'h3',
  'p',
  'buttonSmall',
  'heading2',
  'heading4',
  'caption',
  'link',
  'textButton',
  'error',
  'tabText',
  'tabTextSelected',
);
export type TextType = keyof typeof TextType;

export const TextVariant = named('dark', 'light', 'grey', 'bold', 'underline');
export type TextVariant = keyof typeof TextVariant;

interface Props extends TextProps {
  type?: TextType;
  /** Later ones win. */
  variant?: TextVariant | TextVariant[];
}

export function Text({ type, variant = [], style, ...props }: Props) {
  // One name and a list of names both become a flat list. `dark` has no style, as it leaves the
  // type's colour alone. With `['grey', 'light']` both set the colour, and `light` wins.
  const variants = [variant].flat().map((name) => name !== 'dark' && typographyStyles[name]);
  return (
    <PlainText
      accessibilityRole="text"
      aria-level={props.role === 'heading' && type ? headingLevels[type] : undefined}
      {...props}
      style={[type && typographyStyles[type], ...variants, style]}
    />
  );
}
