/*
 * Describes the customer's colours, fonts and tokens, from which the stylesheet is written. The
 * common tokens are spread first, so an entry below replaces a common one of the same name. The
 * presets are crossed: the primary button wears the secondary colour and the other way round, and
 * the calls to turningButtons must agree with that. For the primary preset, contained and outlined
 * buttons turn to color-primary with its foreground under the pointer, while the text button takes
 * color-secondary. All shape radii are 0px, but buttons, calendar buttons and tabs have their own
 * radius of 24px.
 */
import { commonTokens, darkGreys, warmGreys } from '../base/commonTokens';
import { customerLook } from '../base/customerLook';
import { group, ref, same, withPrefix } from '../base/entries';
import { openSans, ptRootUi } from '../base/fontFamilies';
import type { FontFamily } from '../base/lookForm';

/**
 * The regular file serves both 300 and 400, so light text looks the same as normal text, and the
 * italic does likewise. There is no face for 500, for which a browser tries 400 first. Nor is
 * there an italic at 600 or 700, so the browser has to slant one itself there.
 */
const graphik: FontFamily = {
  name: 'graphik',
  faces: [
    { file: 'graphik/Graphik-Regular-Web', weight: 300 },
    { file: 'graphik/Graphik-RegularItalic-Web', weight: 300, style: 'italic' },
    { file: 'graphik/Graphik-Regular-Web', weight: 400 },
    { file: 'graphik/Graphik-RegularItalic-Web', weight: 400, style: 'italic' },
    { file: 'graphik/Graphik-Semibold-Web', weight: 600 },
    { file: 'graphik/Graphik-Bold-Web', weight: 700 },
  ],
};

/**
 * These four constants point at tokens by name instead of repeating a colour. When the base of
 * primary changes from '#512a44', the navigation links, calendar header and map markers listed
 * under plum change with it. A literal in that place would stay behind.
 */
const plum = ref('color-primary');
/**
 * Used for avatars, card icons, labels and the largest headline. The primary button starts from
 * this same colour through the presets, so a new secondary base changes both.
 */
const pink = ref('color-secondary');
/**
 * Marks links under the pointer and the active navigation link, and also serves as the danger text
 * colour. Changing the danger colour therefore changes the navigation too.
 */
const red = ref('color-danger');
/**
 * Refers to the base text token, whereas the text field of the look below holds the colour itself.
 * Links take this colour in their normal and visited states and turn red under the pointer.
 */
const text = ref('text-color-base');

/** Buttons of one colour turn to the other under the pointer. */
const turningButtons = (preset: string, from: string, to: string) => [
  ...same(ref(`color-${to}`), [
    `button-preset-${preset}-contained-background-hover`,
    `button-preset-${preset}-contained-border-color-hover`,
    `button-preset-${preset}-outlined-background-hover`,
    `button-preset-${preset}-outlined-border-color-hover`,
  ]),
  ...same(ref(`color-${to}-foreground`), [
    `button-preset-${preset}-contained-color-hover`,
    `button-preset-${preset}-outlined-color-hover`,
  ]),
  ...same(ref(`color-${from}`), [`button-preset-${preset}-text-color-hover`]),
];

/** Plum and pink with square corners and round buttons. */
export const look = customerLook({
  colours: {
    primary: { base: '#512a44', dark: '#000000' },
    secondary: { base: '#ff8da1', light: '#ffc3cf', headline: '#ef3153' },
    'accent-01': { base: '#003a70', light: '#004ca0', dark: '#000000' },
    'accent-02': { base: '#3eb1b8', headline: '#378b90' },
    'accent-03': { base: '#72246c', dark: '#000000' },
    'accent-04': { base: '#006f62', light: '#009f8a', headline: '#006f62' },
    danger: { base: '#ee2737', light: '#ff6774', headline: '#e21828' },
    info: { base: '#3eb1c8', headline: '#327d8d' },
    success: { base: '#00b140', light: '#3ed575', headline: '#078836' },
    warning: { base: '#f08300', light: '#ffa725', dark: '#d16e05', headline: '#b96909' },
    highlight: { base: '#fedd00', light: '#ffe220', dark: '#e7bc0f', headline: '#97860f' },
    neutral: { base: '#666666', headline: '#666666' },
  },
  greys: warmGreys,
  supports: ['#d6edf5', '#b8dcca', '#e6e0e4', '#e5e5e5', '#eeeeee', '#f8f7f5'],
  text: '#444444',
  lightTextOn: [
    ...darkGreys,
    ...['grey-300', 'primary', 'accent-01', 'accent-02', 'accent-03', 'accent-04'],
    ...['danger', 'info', 'success', 'warning', 'neutral'],
  ],
  presets: { primary: 'secondary', secondary: 'primary' },
  fonts: {
    body: 'graphik, arial, sans-serif',
    headline: 'graphik, arial, sans-serif',
    families: [openSans, ptRootUi, graphik],
  },
  tokens: {
    ...commonTokens,
    ...withPrefix([
      ...group('text-color', {
        danger: red,
        info: '#358d9f',
        success: '#049b3b',
        warning: '#d37505',
      }),
      ...same(
        '0px',
        ['xs', 'sm', 'md', 'lg', 'xl'].map((step) => `shape-radius-${step}`),
      ),
      ...same('24px', ['button-border-radius', 'calendar-button-border-radius', 'tab-border-radius']),
      ...group('gradient-01', { to: '#e83e40' }),
      ...group('gradient-02', {
        from: plum,
        to: '#86253e',
        foreground: ref('text-color-contrast'),
        'foreground-hover': ref('text-color-contrast-hover'),
      }),
      ...group('font-size', {
        xxs: '.64rem',
        xs: '.778rem',
        lg: '1.25rem',
        xl: '1.94rem',
        xxl: '2.44rem',
        xxxl: '3.11rem',
        xxxxl: '3.889rem',
        base: '1.125rem',
      }),
      ...turningButtons('primary', 'secondary', 'primary'),
      ...turningButtons('secondary', 'primary', 'secondary'),
      ...same(pink, [
        'accordion-header-color-hover',
        'avatar-background',
        'avatar-border-color',
        'card-icon-color',
        'card-icon-color-hover',
        'card-preheader-color',
        'item-label-color',
        'typography-headline-xxl-color',
      ]),
      ...same(red, [
        'accordion-icon-color',
        'accordion-icon-color-active',
        'accordion-icon-color-hover',
        'breadcrumb-color-hover',
        'item-color-hover',
        'link-color-hover',
        'link-cta-color-hover',
        'navigation-body-link-color-active',
        'navigation-body-link-color-hover',
        'navigation-link-color-active',
        'navigation-link-color-hover',
        'navigation-panel-link-color-hover',
        'navigation-panel-link-level-2-color-hover',
        'super-navigation-link-color-hover',
      ]),
      ...same(plum, [
        'calendar-header-color',
        'map-marker-background-active',
        'map-marker-background-hover',
        'navigation-body-link-color',
        'navigation-link-color',
        'navigation-panel-link-color',
        'navigation-panel-link-level-2-color',
      ]),
      ...same(text, [
        'accordion-header-color-active',
        'accordion-indicator-color',
        'avatar-color',
        'calendar-button-color-hover',
        'link-color',
        'link-color-visited',
        'map-marker-selected-border-color',
        'tab-color-active',
      ]),
      ...same('#ffffff', ['map-marker-color-active', 'map-marker-color-hover']),
      ['accordion-header-font-size', '1.25rem'],
      ['breadcrumb-text-decoration', 'underline'],
      ['button-scale-hover', '1.05'],
      ['button-text-transform', 'uppercase'],
      ['calendar-button-background-hover', ref('color-secondary-dark')],
      ['card-border-color-hover', ref('color-grey-500')],
      ['card-header-font-size', ref('font-size-xxl')],
      ['link-text-decoration', 'none'],
      ['navigation-logo-scale-hover', '1'],
      ...same(ref('font-size-lg'), ['navigation-panel-link-icon-size', 'navigation-panel-link-size']),
    ]),
  },
});
