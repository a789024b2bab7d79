/*
 * Describes a look in blue and brick, with its own greys from light to dark and two font families.
 * Headlines use metropolis, which has faces for 600 and 700 alone, and fall back to opensans. The
 * primary and the first support colour are repeated as literals in sprites.tsx, so change them in
 * both places.
 */
import { customerLook } from '../base/customerLook';

/**
 * The keys are also the ends of the font file names: regular gives 'opensans/opensans-regular' at
 * weight 400. Renaming a key therefore points to another file. The italic has a file name of a
 * different form and is added separately.
 */
const weights = { regular: 400, medium: 500, semibold: 600, bold: 700 };

/** The blue of the Dutch sky over brick: calm, with one warm colour for what asks attention. */
export const look = customerLook({
  colours: {
    primary: { base: '#17647f', light: '#2a86a6', dark: '#0f4a60' },
    secondary: { base: '#12495e', dark: '#0b3344' },
    'accent-01': { base: '#b4442a', dark: '#8c321d' },
    'accent-04': { base: '#4c7a43', dark: '#375a30' },
    danger: { base: '#bf2a2a', dark: '#921d1d' },
    info: { base: '#2468a6', dark: '#184b7a' },
    success: { base: '#28754a', dark: '#1b5636' },
    warning: { base: '#a85b00', dark: '#7d4300' },
    highlight: '#ffe08a',
    neutral: { base: '#566973', dark: '#3b4a52' },
  },
  greys: {
    25: '#f6f9fa',
    50: '#ebf1f4',
    100: '#d9e3e8',
    200: '#bac9d0',
    300: '#7d919b',
    400: '#627681',
    500: '#566973',
    600: '#46575f',
    700: '#37464d',
    800: '#27343a',
    900: '#18242a',
  },
  supports: ['#d3eaf3', '#f9e4de', '#fdf0d5', '#e2eedd', '#e9f4f8', '#f6f9fa'],
  text: '#1b2f38',
  lightTextHover: '#ffffff',
  fonts: {
    body: 'opensans, sans-serif',
    headline: 'metropolis, opensans, sans-serif',
    families: [
      {
        name: 'opensans',
        faces: [
          ...Object.entries(weights).map(([name, weight]) => ({ file: `opensans/opensans-${name}`, weight })),
          { file: 'opensans/opensans-regular-italic', weight: 400, style: 'italic' },
        ],
      },
      {
        name: 'metropolis',
        faces: [
          { file: 'metropolis/metropolis-semibold', weight: 600 },
          { file: 'metropolis/metropolis-bold', weight: 700 },
        ],
      },
    ],
  },
  tokens: {
    '--vox-typography-headline-letter-spacing': '-.01em',
  },
});
