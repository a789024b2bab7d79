/*
 * Defines the look: colours, greys, fonts and token overrides, handed to customerLook in one
 * object. The order of the spreads under tokens matters, since a later entry replaces an earlier
 * one of the same name: the shared defaults come first, then font sizes and pale buttons, and the
 * customer's own values last. Many of those are references to other tokens, so links and
 * navigation follow the palette when it changes.
 */
import { commonTokens, darkGreys, paleButtons, steepFontSizes } from '../base/commonTokens';
import { customerLook } from '../base/customerLook';
import { group, ref, same, withPrefix } from '../base/entries';
import { openSans, ptRootUi } from '../base/fontFamilies';
import type { FontFamily } from '../base/lookForm';

/**
 * The keys are parts of font file names as well as labels, so their spelling and capitals must
 * match the files. The values are the CSS weights.
 */
const weights = {
  ExtraLight: 200,
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};

/**
 * Each weight gives an upright and an italic face, so eight weights make sixteen. Light becomes
 * SourceSans3-Light and SourceSans3-LightItalic, but the italic of Regular is plain
 * SourceSans3-Italic, hence the empty name. The const assertion keeps the style a literal type
 * instead of a general string. The family name must equal the first name in the font stacks below.
 */
const sourceSans: FontFamily = {
  name: 'source-sans-3',
  faces: Object.entries(weights).flatMap(([name, weight]) => [
    { file: `source-sans-3/SourceSans3-${name}`, weight },
    {
      file: `source-sans-3/SourceSans3-${name === 'Regular' ? '' : name}Italic`,
      weight,
      style: 'italic' as const,
    },
  ]),
};

/**
 * Serves both secondary and info. Both names are in lightTextOn, so a paler base would affect the
 * text on each of them.
 */
const blue = { base: '#0099cc', light: '#00ceff', headline: '#0587b3' };
/**
 * Serves both accent-02 and success, which are both left out of lightTextOn. The hover tokens
 * refer to accent-02, so this also colours links under the pointer.
 */
const green = { base: '#97bf0d', light: '#cbff04', headline: '#698213' };

/** Magenta and blue, with green under the pointer and square buttons. */
export const look = customerLook({
  colours: {
    primary: { base: '#b60050', light: '#ff0065' },
    secondary: blue,
    'accent-01': { base: '#bde4f7', light: '#f0f9fd', headline: '#3189b6' },
    'accent-02': green,
    'accent-03': { base: '#003f7d', light: '#0052b3', dark: '#000000' },
    'accent-04': { base: '#173642', dark: '#000000' },
    danger: { base: '#990033', light: '#db003c', dark: '#000000' },
    info: blue,
    success: green,
    warning: { base: '#e67909', light: '#ff9d2d', dark: '#b05d1a', headline: '#b26210' },
    highlight: { base: '#fabb00', light: '#ffda33', dark: '#bc8215', headline: '#95730f' },
    neutral: { base: '#627d98', dark: '#4d5762', headline: '#627d98' },
  },
  greys: {
    25: '#f0f4f8',
    50: '#d9e2ec',
    100: '#bcccdc',
    200: '#a9bcce',
    300: '#9fb3c8',
    400: '#829ab1',
    500: '#627d98',
    600: '#486581',
    700: '#334e68',
    800: '#243b53',
    900: '#102a43',
  },
  supports: ['#bde4f7', '#e6e899', '#ece3d8', '#f5fbfe', '#b6b1cd', '#fce2b4'],
  text: '#303c3f',
  lightTextOn: [
    ...darkGreys,
    ...['primary', 'secondary', 'accent-03', 'accent-04', 'danger', 'info', 'warning', 'neutral'],
  ],
  controlRadius: 'sm',
  fonts: {
    body: 'source-sans-3, arial, sans-serif',
    headline: 'source-sans-3, arial, sans-serif',
    families: [openSans, ptRootUi, sourceSans],
  },
  tokens: {
    ...commonTokens,
    ...steepFontSizes,
    ...paleButtons('accent', 'accent-01', 20),
    ...withPrefix([
      ...group('text-color', { info: '#0587b3', success: '#779412', warning: '#ca6d0d' }),
      ...group('gradient-01', {
        from: ref('color-white'),
        to: ref('color-accent-01'),
        foreground: ref('text-color-base'),
        'foreground-hover': ref('text-color-base-hover'),
      }),
      ...group('gradient-02', {
        from: '#00529b',
        to: ref('color-secondary'),
        foreground: ref('text-color-contrast'),
        'foreground-hover': ref('text-color-contrast-hover'),
      }),
      ...same('0px', ['button-border-radius', 'calendar-button-border-radius', 'tab-border-radius']),
      ...same(ref('color-accent-02'), [
        'breadcrumb-color-hover',
        'card-icon-color-hover',
        'link-color-hover',
        'link-cta-color-hover',
        'navigation-body-link-color-active',
        'navigation-body-link-color-hover',
        'navigation-link-color-active',
        'navigation-link-color-hover',
        'navigation-panel-link-color-hover',
        'navigation-panel-link-level-2-color-hover',
      ]),
      ...same(ref('color-primary'), [
        'navigation-body-link-color',
        'navigation-link-color',
        'navigation-panel-link-level-2-color',
      ]),
      ...same(ref('text-color-base'), ['card-preheader-color', 'card-subheader-color', 'tab-color-active']),
      ['button-text-transform', 'uppercase'],
      ['navigation-panel-link-color', ref('color-secondary')],
      ['super-navigation-background', ref('color-support-04')],
    ]),
  },
});
