/*
 * Gathers the customer's colours, fonts and token overrides into one object for customerLook. The
 * colour constants feed the palette, and some also feed literal values in ownTokens. The token
 * sets are spread in a fixed order with ownTokens last, so an entry there replaces an earlier one
 * with the same name.
 */
import { commonTokens, darkGreys, paleButtons, steepFontSizes } from '../base/commonTokens';
import { customerLook } from '../base/customerLook';
import { group, mix, ref, same, withPrefix } from '../base/entries';
import { openSans, ptRootUi } from '../base/fontFamilies';
import type { FontFamily } from '../base/lookForm';

/**
 * With a single face, declared at weight 700, the browser has no lighter cut to choose and uses
 * this one whatever weight a headline asks for.
 */
const aachen: FontFamily = { name: 'aachen', faces: [{ file: 'aachen/AachenTL-Roman', weight: 700 }] };

/**
 * Spreads two cuts over five weights, each upright and italic, so ten faces come from four file
 * names. For example, officina-sans at 600 gives officina-sans/OfficinaSansStd-Bold and
 * officina-sans/OfficinaSansStd-BoldItalic. Object.entries returns the weights as strings, hence
 * the Number call.
 */
const officina = (name: string, file: string): FontFamily => ({
  name,
  faces: Object.entries({ 300: 'Book', 400: 'Book', 600: 'Bold', 700: 'Bold', 800: 'Bold' }).flatMap(
    ([weight, cut]) => [
      { file: `${name}/${file}-${cut}`, weight: Number(weight) },
      { file: `${name}/${file}-${cut}Italic`, weight: Number(weight), style: 'italic' },
    ],
  ),
});

/**
 * Serves as both secondary and info, and its base is the info text colour too, so a change here
 * reaches all three.
 */
const lilac = { base: '#8682bb', light: '#bfbddf', headline: '#746FAE' };
/**
 * Serves as accent-01 and success, and its base is also the colour of both map marker rings below.
 */
const lime = { base: '#7db928', light: '#a1e63e', headline: '#5A7F25' };
const paleLime = { base: '#d1ea8d', light: '#e2f2b6', dark: '#99b254', headline: '#6F862E' };
const red = { base: '#e7004c', light: '#ff186b', headline: '#CB0546' };
const orange = { base: '#ff6b0e', light: '#ff994f', headline: '#CF570B' };

/**
 * The last two digits add the alpha: hex 70 is 112 of 255, about 44%, giving #7db92870. This holds
 * only while lime.base is a six-digit hex colour.
 */
const markerRing = `0px 0px 0px 4px ${lime.base}70`;
/**
 * Stronger than the marker ring: hex A8 is 168 of 255, about 66%.
 */
const clusterRing = `0px 0px 0px 4px ${lime.base}A8`;
const darkLime = ref('color-accent-01-dark');

/**
 * Entries are pairs of name and value, and same and group save repeating a shared value or a
 * shared start of the name. In the cluster list the empty string keeps the bare name, so clusters
 * have their ring at rest as well as when active or hovered, while single markers get theirs just
 * in the last two states. Eight-digit colours end in their alpha: 33 is 20% and 3F about 25%.
 */
const ownTokens = withPrefix([
  ...same('#ffffffb0', ['text-color-contrast-hover', 'gradient-01-foreground-hover']),
  ...group('text-color', { info: lilac.base, success: '#649026', warning: '#EC5F06' }),
  ['typography-subheadline-font-family', 'officina-serif, arial, helvetica, sans-serif'],
  ['typography-headline-color-accent-02-subtle-foreground', ref('color-accent-01')],
  ...same(darkLime, ['button-preset-primary-outlined-color', 'button-preset-primary-text-color']),
  ['calendar-button-color-hover', mix(darkLime, 80, 'black')],
  ...same(ref('color-secondary'), [
    'accordion-header-color-active',
    'accordion-header-color-hover',
    'accordion-icon-color-active',
    'accordion-icon-color-hover',
    'accordion-indicator-color',
    'card-header-color',
    'card-header-color-hover',
    'card-icon-color-hover',
    'input-border-color-focus',
    'item-color-hover',
    'item-label-color',
    'navigation-body-link-color-active',
    'navigation-body-link-color-hover',
    'navigation-link-color-active',
    'navigation-link-color-hover',
  ]),
  ...same(ref('color-primary'), [
    'card-preheader-color',
    'card-subheader-color',
    'link-color-hover',
    'link-cta-color-hover',
  ]),
  ...same(ref('color-black'), [
    'link-color',
    'link-color-visited',
    'link-cta-color',
    'link-cta-color-visited',
  ]),
  ...same(ref('color-grey-100'), ['chip-border', 'chip-border-hover']),
  ...same('6px', [
    'button-inset-y',
    'checkbox-inset-y',
    'input-inset-y',
    'radio-inset-y',
    'radio-panel-item-inset-y',
  ]),
  ...same('700', ['accordion-header-font-weight', 'navigation-link-font-weight']),
  ['accordion-divider-background', '#3a3e4133'],
  ['backdrop-background', '#2632383F'],
  ['content-reveal-fade-color', '#ffffffff'],
  ['divider-opacity', '.2'],
  ['input-box-shadow-focus', `0 0 0 .25rem ${mix(ref('color-secondary'), 20)}`],
  ['link-text-decoration', 'none'],
  ...same(markerRing, ['map-marker-box-shadow-active', 'map-marker-box-shadow-hover']),
  ...same(
    clusterRing,
    ['', '-active', '-hover'].map((state) => `map-marker-cluster-box-shadow${state}`),
  ),
  ['navigation-title-color', ref('color-accent-01')],
  ['super-navigation-background', ref('color-secondary-subtle')],
  ['switch-box-shadow-off', '0 0 0 .25rem #b0bec533'],
  ['tab-inset-y', '8px'],
]);

/** Deep purple and lilac, with lime green for what to press. */
export const look = customerLook({
  colours: {
    primary: { base: '#3d2770', light: '#4c299b', dark: '#000000' },
    secondary: lilac,
    'accent-01': lime,
    'accent-02': paleLime,
    'accent-03': red,
    'accent-04': orange,
    danger: red,
    info: lilac,
    success: lime,
    warning: orange,
    highlight: paleLime,
    neutral: { base: '#607d8b', headline: '#607d8b' },
  },
  supports: ['#bdbdd4', '#90a4ae', '#b0bec5', '#cfd8dc', '#eceff1', '#f5f7f8'],
  text: '#3d2770',
  lightTextOn: [
    ...darkGreys,
    ...['grey-300', 'support-02', 'primary', 'secondary', 'accent-01', 'accent-03', 'accent-04'],
    ...['danger', 'info', 'success', 'warning', 'neutral'],
  ],
  fonts: {
    body: 'officina-sans, opensans, sans-serif',
    headline: 'aachen, arial, helvetica, sans-serif',
    families: [
      openSans,
      ptRootUi,
      aachen,
      officina('officina-sans', 'OfficinaSansStd'),
      officina('officina-serif', 'OfficinaSerifStd'),
    ],
  },
  presets: { primary: 'accent-01', accent: 'primary' },
  tokens: {
    ...commonTokens,
    ...steepFontSizes,
    ...paleButtons('primary', 'accent-01'),
    ...ownTokens,
  },
});
