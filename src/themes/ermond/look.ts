/*
 * Describes this customer's look: colours, greys, fonts and a long list of token overrides, all
 * handed to customerLook in one object. The tokens are layered, common ones first, then the steep
 * font sizes, then this customer's own, so on an equal key the later layer wins and the order must
 * stay. The own entries mostly point at other tokens through ref, so they follow those when they
 * change; the smallest headline is a blend, and sizes of 20 and 25 would give .6 × 20 + .4 × 25 =
 * 22.
 */
import { commonTokens, darkGreys, steepFontSizes, warmGreys } from '../base/commonTokens';
import { customerLook } from '../base/customerLook';
import { group, ref, same, withPrefix } from '../base/entries';
import { openSans, ptRootUi } from '../base/fontFamilies';
import type { FontFamily } from '../base/lookForm';

/**
 * Five weights are served from two files: 300 and 400 load the regular one, 600 to 800 the bold
 * one. For instance, the entry 600 becomes a face with the file ending in latin-bold and weight
 * 600. Object keys come back from Object.entries as strings, which is why the weight is turned
 * into a number again.
 */
const yanone: FontFamily = {
  name: 'yanone-kaffeesatz',
  faces: Object.entries({ 300: 'regular', 400: 'regular', 600: 'bold', 700: 'bold', 800: 'bold' }).map(
    ([weight, name]) => ({
      file: `yanone-kaffeesatz/yanone-kaffeesatz-latin-${name}`,
      weight: Number(weight),
    }),
  ),
};

/**
 * Feeds accent-01, accent-04 and info at once. The text colour for info is a separate literal
 * further down and does not follow a change here.
 */
const cyan = { base: '#00b8f1', light: '#27dbff', headline: '#0c7fa3' };
/**
 * Shared by accent-03 and success; the success text colour is likewise its own literal, whereas
 * danger and warning text refer to their colours.
 */
const lime = { base: '#a8b60d', light: '#edff00', headline: '#747c13' };

/** Olive green, with narrow headlines a step larger than elsewhere. */
export const look = customerLook({
  colours: {
    primary: { base: '#9ba904', light: '#dbf100', headline: '#788209' },
    secondary: { base: '#676767', headline: '#676767' },
    'accent-01': cyan,
    'accent-02': { base: '#b9c900', light: '#ffff00', headline: '#7e880b' },
    'accent-03': lime,
    'accent-04': cyan,
    danger: { base: '#ea5160', headline: '#d92537' },
    info: cyan,
    success: lime,
    warning: { base: '#d86a35', headline: '#c75e2b' },
    highlight: { base: '#ffcd59', light: '#ffda86', dark: '#f0a015', headline: '#9e7518' },
    neutral: { base: '#666666', headline: '#666666' },
  },
  greys: warmGreys,
  supports: ['#b3e9fa', '#999999', '#c1c1c1', '#e5e5e5', '#eeeeee', '#f8f7f5'],
  text: '#3f4345',
  lightTextOn: [
    ...darkGreys,
    ...['grey-300', 'support-02', 'primary', 'secondary', 'accent-01', 'accent-03', 'accent-04'],
    ...['danger', 'info', 'success', 'warning', 'neutral'],
  ],
  controlRadius: 'sm',
  fonts: {
    body: 'opensans, arial, sans-serif',
    headline: 'yanone-kaffeesatz, arial, sans-serif',
    families: [openSans, ptRootUi, yanone],
  },
  tokens: {
    ...commonTokens,
    ...steepFontSizes,
    ...withPrefix([
      ...group('text-color', {
        danger: ref('color-danger'),
        info: '#0990b9',
        success: '#838d12',
        warning: ref('color-warning'),
      }),
      ['gradient-02-from', ref('color-accent-01-subtle')],
      ...group('typography', {
        'headline-letter-spacing': '.6px',
        'headline-xs-font-size': 'calc(.6 * var(--vox-font-size-lg) + .4 * var(--vox-font-size-xl))',
        'headline-sm-font-size': ref('font-size-xl'),
        'headline-md-font-size': ref('font-size-xxl'),
        'headline-lg-font-size': ref('font-size-xxxl'),
        'headline-xl-font-size': ref('font-size-xxxxl'),
        'headline-xxl-font-size': 'calc(1.25 * var(--vox-font-size-xxxxl))',
        'label-text-transform': 'none',
        'overline-text-transform': 'none',
        'subheadline-letter-spacing': '.2px',
      }),
      ...same(ref('font-size-xxl'), [
        'card-header-font-size',
        'navigation-body-link-icon-size',
        'navigation-body-link-size',
        'navigation-panel-link-icon-size',
        'navigation-panel-link-size',
      ]),
      ...same(ref('text-color-base'), [
        'navigation-panel-link-color-hover',
        'navigation-panel-link-level-2-color-hover',
      ]),
      ...group('accordion', { 'header-font-size': '1.56rem', 'header-font-weight': '700' }),
      ['backdrop-background', '#1515153f'],
      ...group('breadcrumb', { color: ref('color-secondary'), 'font-size': '.889rem' }),
      ['chip-border', ref('color-grey-100')],
      ['divider-opacity', '.2'],
      ['link-text-decoration', 'none'],
      ...group('navigation', { 'link-font-weight': '700', 'title-size': ref('font-size-xxxxl') }),
    ]),
  },
});
