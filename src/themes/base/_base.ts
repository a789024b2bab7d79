/*
 * Builds the app's base theme out of the design tokens set at the document's root. getBaseTheme
 * waits for the tokens, takes one reader for them and assembles the theme from small helpers for
 * colours, headings and plain text. Palette colours, font weights and the body font are copied as
 * values at the time of the call, so a later change of token does not reach them. Font sizes,
 * headings and the button's radius stay var() references, which the browser keeps resolving.
 */
import { designTokens } from './designTokens';
import type { AppThemeOptions, ColourGroup } from './themeRecord';

/**
 * An unset token reads as '', so the first non-empty primary colour ends the loop. There is no
 * time limit: a theme is not delivered until some stylesheet sets that token.
 */
const tokensApplied = async () => {
  while (!designTokens()('--vox-color-primary')) {
    // A timer rather than a resolved promise, because only a real pause lets the browser load and
    // apply styles between two looks.
    await new Promise((resolve) => setTimeout(resolve, 1));
  }
};

/** Offset down, blur and spread of the three layers, per elevation from 1. */
const shadowLayers = [
  [2, 1, -1, 1, 1, 0, 1, 3, 0],
  [3, 1, -2, 2, 2, 0, 1, 5, 0],
  [3, 3, -2, 3, 4, 0, 1, 8, 0],
  [2, 4, -1, 4, 5, 0, 1, 10, 0],
  [3, 5, -1, 5, 8, 0, 1, 14, 0],
  [3, 5, -1, 6, 10, 0, 1, 18, 0],
  [4, 5, -2, 7, 10, 1, 2, 16, 1],
  [5, 5, -3, 8, 10, 1, 3, 14, 2],
  [5, 6, -3, 9, 12, 1, 3, 16, 2],
  [6, 6, -3, 10, 14, 1, 4, 18, 3],
  [6, 7, -4, 11, 15, 1, 4, 20, 3],
  [7, 8, -4, 12, 17, 2, 5, 22, 4],
  [7, 8, -4, 13, 19, 2, 5, 24, 4],
  [7, 9, -4, 14, 21, 2, 5, 26, 4],
  [8, 9, -5, 15, 22, 2, 6, 28, 5],
  [8, 10, -5, 16, 24, 2, 6, 30, 5],
  [8, 11, -5, 17, 26, 2, 6, 32, 5],
  [9, 11, -5, 18, 28, 2, 7, 34, 6],
  [9, 12, -6, 19, 29, 2, 7, 36, 6],
  [10, 13, -6, 20, 31, 3, 8, 38, 7],
  [10, 13, -6, 21, 33, 3, 8, 40, 7],
  [10, 14, -6, 22, 35, 3, 8, 42, 7],
  [11, 14, -7, 23, 36, 3, 9, 44, 8],
  [11, 15, -7, 24, 38, 3, 9, 46, 8],
];

/**
 * The index is the elevation: 'none' stands at 0, so the 24 rows above fill 1 to 24. Each string
 * joins three layers, with the opacities 0.05, 0.05 and 0.04 in turn.
 */
const shadows = [
  'none',
  ...shadowLayers.map((numbers) =>
    [0.05, 0.05, 0.04]
      .map((opacity, layer) => {
        // The slice runs to the end of the row, but only its first three numbers are taken. For
        // elevation 1, layer 1 starts at index 3 and gives "0px 1px 1px 0px".
        const [y, blur, spread] = numbers.slice(layer * 3);
        return `0px ${y}px ${blur}px ${spread}px rgba(0,0,0,${opacity})`;
      })
      .join(', '),
  ),
];

/**
 * The cast of textTransform only satisfies the type; at run time the value is a var() string like
 * the others.
 */
const heading = (size: 'xxl' | 'xl' | 'lg' | 'md' | 'sm' | 'xs') => {
  const token = (property: string) => `var(--vox-typography-headline-${size}-${property})`;
  return {
    color: token('color'),
    fontFamily: token('font-family'),
    fontWeight: token('font-weight'),
    fontSize: token('font-size'),
    textTransform: token('text-transform') as 'none',
    lineHeight: token('line-height'),
    margin: '12px 0 8px',
  };
};

/** The theme as the design tokens in force give it; customers lay their own values over it. */
export const getBaseTheme = async (): Promise<AppThemeOptions> => {
  // Must come before the first read: a token not yet set would be stored in the theme as ''.
  await tokensApplied();
  // Computed style returns custom properties with var() already substituted, so a token defined as
  // a reference to another colour arrives here as that colour.
  const token = designTokens();
  // Tokens are text, so '400' becomes 400. A keyword such as 'bold' would become NaN; these
  // weights must be written as numbers.
  const weight = (style: string) => Number.parseInt(token(`--vox-typography-${style}-font-weight`), 10);

  const colours = (name: string): ColourGroup => ({
    light: token(`--vox-color-${name}-light`),
    main: token(`--vox-color-${name}`),
    dark: token(`--vox-color-${name}-dark`),
    contrastText: token(`--vox-color-${name}-foreground`),
  });
  const grey = (step: number) => token(`--vox-color-grey-${step}`);
  const gradient = (direction: string) =>
    `linear-gradient(${direction}, ${token('--vox-gradient-01-from')} 0%, ${token('--vox-gradient-01-to')} 100%)`;

  const fontFamily = token('--vox-typography-body-font-family');
  const text = (fontWeight: number | string, size: string) => ({
    fontFamily,
    fontWeight,
    fontSize: `var(--vox-font-size-${size})`,
    lineHeight: 1.5,
  });
  // Takes the line height out, so that the button style does not set the 1.5 of running text.
  const { lineHeight: _, ...button } = text('bold', 'md');
  const primary = colours('primary');

  // The shadows are copied to give each theme its own array. The sprites start empty, since
  // customerThemeBuilder supplies them when it merges.
  return {
    palette: {
      appBackground: primary.main,
      appBackgroundContrast: primary.contrastText,
      usePageBackground: true,
      accordionColor: primary.main,
      accordionBackground: primary.main,
      gradient: {
        toBottom: gradient('to bottom'),
        toTop: gradient('to top'),
        toLeft: gradient('to left'),
        toRight: gradient('to right'),
      },
      primary,
      secondary: colours('secondary'),
      accent: colours('accent-01'),
      error: colours('danger'),
      info: colours('info'),
      success: colours('success'),
      warning: colours('warning'),
      grey: {
        25: grey(25),
        50: grey(50),
        100: grey(100),
        200: grey(200),
        300: grey(300),
        400: grey(400),
        500: grey(500),
        600: grey(600),
        700: grey(700),
        800: grey(800),
        900: grey(900),
      },
      text: { primary: token('--vox-text-color-base'), secondary: 'rgba(0, 0, 0, 0.8)' },
    },
    typography: {
      fontFamily,
      h1: heading('xxl'),
      h2: heading('xl'),
      h3: heading('lg'),
      h4: heading('md'),
      h5: heading('sm'),
      h6: heading('xs'),
      subtitle1: text(400, 'xl'),
      subtitle2: text(400, 'md'),
      caption: text(weight('caption'), 'sm'),
      caption2: text(weight('caption'), 'xs'),
      body1: text(weight('body'), 'xl'),
      body2: text(weight('body'), 'md'),
      body3: text(weight('body'), 'sm'),
      label: text(weight('label'), 'md'),
      overline: { ...text(weight('overline'), 'xxs'), textTransform: 'uppercase' },
      button: { ...button, textTransform: 'none' },
      appBar: {
        default: { fontSize: 'var(--vox-typography-headline-sm-font-size)' },
        main: { fontSize: 'var(--vox-typography-headline-xxl-font-size)' },
      },
      paperSectionHeader: { color: primary.main },
    },
    iconSizes: { md: '1rem', l: '2rem', xl: '3rem', xxl: '4rem' },
    overrides: {
      MuiButton: { root: { textTransform: 'var(--vox-button-text-transform)' as 'none' } },
      MuiInputBase: { input: { height: 'auto' } },
    },
    shape: { borderRadius: 'var(--vox-button-border-radius)' },
    components: {
      paper: { borderRadius: 16 },
      topTaskMenu: { background: grey(50), iconColor: primary.main },
    },
    shadows: [...shadows],
    sprites: {},
  };
};
