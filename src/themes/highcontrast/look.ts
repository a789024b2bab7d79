import type { Look } from '../base/lookForm';

/** Black on white with strong borders; the customer's images stay. */
export const look: Look = {
  colours: {
    primary: { base: '#00295c', light: '#003d8a', dark: '#000000' },
    secondary: { base: '#00295c', light: '#003d8a', dark: '#000000' },
    'accent-01': { base: '#5c0046', light: '#7a005d', dark: '#000000' },
    'accent-02': { base: '#00414d', light: '#005563', dark: '#000000' },
    'accent-03': { base: '#5a2e00', light: '#6e3900', dark: '#000000' },
    'accent-04': { base: '#1f4500', light: '#2b5c00', dark: '#000000' },
    danger: { base: '#8a0000', light: '#a30000', dark: '#000000' },
    info: { base: '#00295c', light: '#003d8a', dark: '#000000' },
    success: { base: '#00450f', light: '#005c14', dark: '#000000' },
    warning: { base: '#5a2e00', light: '#6e3900', dark: '#000000' },
    highlight: { base: '#ffe600', light: '#fff27a', dark: '#e0ca00' },
    neutral: { base: '#333333', light: '#4d4d4d', dark: '#000000' },
  },
  greys: {
    25: '#ffffff',
    50: '#f2f2f2',
    100: '#767676',
    200: '#595959',
    300: '#4d4d4d',
    400: '#404040',
    500: '#333333',
    600: '#2b2b2b',
    700: '#1f1f1f',
    800: '#141414',
    900: '#000000',
  },
  supports: ['#ffffff', '#ffffff', '#ffffff', '#ffffff', '#ffffff', '#ffffff'],
  text: '#000000',
  fonts: { body: 'opensans, sans-serif', headline: 'opensans, sans-serif', families: [] },
  tokens: {
    '--vox-button-preset-neutral-contained-background': '#ffffff',
    '--vox-button-preset-neutral-contained-background-hover': '#e0e0e0',
    '--vox-button-preset-neutral-contained-border-color': '#000000',
    '--vox-button-preset-neutral-contained-border-color-hover': '#000000',
    '--vox-divider-opacity': '1',
    '--vox-outline-shape': 'solid 4px',
  },
};
