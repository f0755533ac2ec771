/*
 * Rearranges the colours of `colorPalette` into nested hues and shades, with a few values written
 * out here. The groups do not match one to one: `secondary.green` comes from the typography group,
 * and `gray` draws on three groups. Where a hue has a `DEFAULT`, its other shades stand beside it.
 * Edits to a shared colour belong in `colorPalette`, from which this follows.
 */
import { colorPalette } from './color-palette';

const { basic, primary, quenda, secondary, typography } = colorPalette;

/** The raw colours by hue and shade. */
export const themePalette = {
  primary: {
    pear: primary.pear,
    mountain: primary.mountain,
    curiousBlue: primary.curiousBlue,
    greenApple: primary.greenApple,
    mercuryGray: primary.mercuryGrey,
  },
  secondary: {
    orange: secondary.orange,
    red: secondary.red,
    blue: secondary.blue,
    purple: secondary.purple,
    green: typography.alt,
  },
  gray: {
    lightest: basic.background,
    lighter: secondary.lightGrey,
    light: basic.border,
    DEFAULT: secondary.grey,
    dark: typography.dark,
    darker: secondary.black,
  },
  transparent: 'transparent',
  white: basic.white,
  black: basic.black,
  quenda: {
    green: {
      envy: {
        DEFAULT: quenda.primary.green2422c,
        dark: '#00a83a',
        darker: '#00852c',
      },
      acovado: quenda.primary.green8bd843,
      tea: quenda.secondary.green00a351,
    },
    orange: quenda.secondary.orange151c,
    blue: {
      DEFAULT: quenda.secondary.blue2935C,
      indieOcean: quenda.secondary.blue4fddec,
    },
  },
};
