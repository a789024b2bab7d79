/*
 * Defines the look, from palette and fonts to single tokens, and hands it to customerLook. The
 * presets swap roles: primary buttons take accent-01 and accent buttons take primary, so the pink
 * constants below are what colours the primary button's text and border. The customer's tokens are
 * spread after commonTokens and replace entries of the same name. The small font sizes each divide
 * by 1.2: 1 / 1.2 = .833, then .694, then .579.
 */
import { commonTokens, darkGreys } from '../base/commonTokens';
import { customerLook } from '../base/customerLook';
import { group, mix, ref, same, withPrefix } from '../base/entries';
import { openSans, ptRootUi } from '../base/fontFamilies';
import type { FontFamily } from '../base/lookForm';

/**
 * Two files cover five weights: 300 and 400 load Regular, while 600, 700 and 800 load Medium. With
 * a face declared for 700, the browser need not thicken Regular for bold text. Weight 500 has no
 * face, and CSS matching then falls back to 400 first.
 */
const goodSans: FontFamily = {
  name: 'good-sans',
  faces: [
    ...[300, 400].map((weight) => ({ file: 'good-sans/GoodSans-Regular', weight })),
    ...[600, 700, 800].map((weight) => ({ file: 'good-sans/GoodSans-Medium', weight })),
  ],
};

/**
 * Serves secondary and accent-02, so an edit changes both.
 */
const violet = { base: '#46396c', light: '#9081bd', dark: '#000000', headline: '#46396c' };
/**
 * Serves accent-04 and info.
 */
const lilac = { base: '#9081bd', light: '#c6bde1', dark: '#665c82', headline: '#7e6eb0' };
/**
 * Serves accent-03 and success; the success text token repeats its headline value as a literal and
 * does not follow.
 */
const green = { base: '#8db02e', light: '#b4de43', dark: '#596735', headline: '#70892a' };

/**
 * References, not hex values, so the tokens built from them follow the palette entry for
 * accent-01.
 */
const pink = ref('color-accent-01');
const darkPink = ref('color-accent-01-dark');
/**
 * Built on the dark pink rather than given a value, so hover states shift along with it.
 */
const darkestPink = mix(darkPink, 80, 'black');
/**
 * Shared by the outlined and the text variant of the primary button; the outlined one adds border
 * colours from the same two pinks.
 */
const pinkText = { color: darkPink, 'color-hover': darkestPink };

/** Dark violet with a pink accent, which colours buttons and headlines. */
export const look = customerLook({
  colours: {
    primary: { base: '#180747', light: '#1b0165', dark: '#000000', headline: '#180747' },
    secondary: violet,
    'accent-01': { base: '#e381a0', light: '#f9d5e1', dark: '#dc6087', headline: '#d05179' },
    'accent-02': violet,
    'accent-03': green,
    'accent-04': lilac,
    danger: { base: '#d32d6c', light: '#ec6196', dark: '#7a3952', headline: '#d32d6c' },
    info: lilac,
    success: green,
    warning: { base: '#f4b364', light: '#ffe3bf', dark: '#e48221', headline: '#a86c22' },
    highlight: { base: '#d89b00', light: '#ffc803', dark: '#a97015', headline: '#a77a09' },
    neutral: { base: '#607d8b', light: '#82a1af', dark: '#4a555b', headline: '#607d8b' },
  },
  text: '#3f4345',
  lightTextOn: [
    ...darkGreys,
    ...['grey-300', 'support-01', 'support-02', 'primary', 'secondary'],
    ...['accent-01', 'accent-02', 'accent-03', 'accent-04'],
    ...['danger', 'info', 'success', 'highlight', 'neutral'],
  ],
  presets: { primary: 'accent-01', accent: 'primary' },
  fonts: {
    body: 'good-sans, verdana, sans-serif',
    headline: 'good-sans, verdana, sans-serif',
    families: [openSans, ptRootUi, goodSans],
  },
  controlRadius: 'sm',
  tokens: {
    ...commonTokens,
    ...withPrefix([
      ...group('text-color', { info: '#9081bd', success: '#70892a', warning: '#bf7822' }),
      ...group('font-size', { xxs: '.579rem', xs: '.694rem', sm: '.833rem' }),
      ...same('none', ['typography-label-text-transform', 'typography-overline-text-transform']),
      ...same(ref('shape-radius-md'), [
        'button-border-radius',
        'calendar-button-border-radius',
        'tab-border-radius',
      ]),
      ...group('button-preset-primary-outlined', {
        ...pinkText,
        'border-color': darkPink,
        'border-color-hover': darkestPink,
      }),
      ...group('button-preset-primary-text', pinkText),
      ...same(pink, [
        'card-header-color',
        'card-header-color-hover',
        'range-slider-selected-background',
        'super-navigation-background',
        'tab-indicator-background',
        'typography-headline-xs-color',
        'typography-headline-sm-color',
        'typography-headline-md-color',
        'typography-headline-lg-color',
      ]),
      ...same(ref('color-secondary'), [
        'card-icon-color-hover',
        'navigation-body-link-color',
        'navigation-link-color',
        'navigation-panel-link-color',
        'navigation-panel-link-level-2-color',
      ]),
      ['breadcrumb-color', ref('color-primary')],
      ['calendar-button-color-hover', darkestPink],
    ]),
  },
});
