export { BlueFillGradient } from './blue-fill-gradient';
export { color } from './color';
export { colorPalette } from './color-palette';
export { Gradients } from './gradients';
export { palette } from './palette';
export { sColor } from './s-color';
export { type ThemeColors, themeColors } from './theme-colors';
export { themePalette } from './theme-palette';
