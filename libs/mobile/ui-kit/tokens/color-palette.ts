/** The raw colours. */
export const colorPalette = {
  primary: {
    pear: '#dee334',
    mountain: '#04b581',
    curiousBlue: '#0290c9',
    greenApple: '#6ebe47',
    mercuryGrey: '#e3e3e3',
  },
  secondary: {
    orange: '#f89944',
    red: '#ec4d60',
    blue: '#66cceb',
    purple: '#8a7ebb',
    lightGrey: '#f3f7f7',
    grey: '#768389',
    black: '#2e2e2e',
  },
  typography: {
    dark: '#43525b',
    alt: '#00b582',
    light: '#ffffff',
  },
  basic: {
    white: '#ffffff',
    black: '#000000',
    background: '#f7f7f7',
    transparent: '#00000000',
    border: '#d8d8d8',
  },
  quenda: {
    primary: {
      green2422c: '#00bd42',
      green8bd843: '#8bd843',
    },
    secondary: {
      orange151c: '#f89944',
      blue2935C: '#143dc3',
      blue4fddec: '#4fddec',
      green00a351: '#00a351',
      green8BD84333: '#8bd84333',
      green8BD8434D: '#8bd8434d',
    },
  },
};
