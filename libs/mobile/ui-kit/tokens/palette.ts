/*
 * Flattens most groups of `colorPalette` into single names and adds a few colours of its own.
 */
import { colorPalette } from './color-palette';

const { basic, primary, secondary, typography } = colorPalette;

/**
 * `sColor` falls back to `primaryDarkGrey`, so changing that recolours its callers that pass no
 * colour. In `shadow` the last two digits are the opacity, 63 of 255 or about a quarter.
 */
export const palette = {
  primaryPear: primary.pear,
  primaryMountain: primary.mountain,
  primaryBlue: primary.curiousBlue,
  primaryGreen: primary.greenApple,
  primaryMercuryGrey: primary.mercuryGrey,
  secondaryRed: secondary.red,
  secondaryOrange: secondary.orange,
  secondaryBlue: secondary.blue,
  secondaryPurple: secondary.purple,
  secondaryLightGrey: secondary.lightGrey,
  secondaryDarkGrey: secondary.grey,
  secondaryBlack: secondary.black,
  primaryDarkGrey: typography.dark,
  shadow: '#0000003f',
  white: '#fff',
  whiteTransp: '#ffffff95',
  lightGrey: '#f6f6f6',
  lightBlue: '#68a8d9',
  background: basic.background,
  secondaryGrey: '#e1eef0',
};
