/*
 * Builds the theme's look from colour scales of five shades each and a set of tokens of its own.
 * Three scales at the top are shared: red serves primary and danger, blue accent-01 and info,
 * green accent-03 and success, so a change to one shifts both. The own tokens are laid over the
 * common ones in the call of customerLook.
 */
import { commonTokens, darkGreys } from '../base/commonTokens';
import { customerLook } from '../base/customerLook';
import { group, mix, ref, same, withPrefix } from '../base/entries';
import { openSans, ptRootUi } from '../base/fontFamilies';

const red = { base: '#e3000b', subtle: '#fbd9da', dark: '#7b2428', light: '#ff131f', headline: '#e3000b' };
const blue = { base: '#0084b5', subtle: '#d9edf4', dark: '#1d4f62', light: '#00b6ff', headline: '#0084b5' };
const green = { base: '#6fbc85', subtle: '#e9f5ed', dark: '#547e60', light: '#a8ddb7', headline: '#4B8F5E' };
/**
 * Base of the secondary colour and the colour of the headline sizes from xs to xl; the secondary
 * headline shade repeats it as a literal.
 */
const slate = '#4b5358';
const ink = '#263238';

/**
 * The last two hex digits are the opacity: 70 is 112 of 255, about 44%, and A8 below is about 66%.
 * The red before them repeats red.base but doesn't follow it, unlike blueRing, which is worked out
 * from blue.base.
 */
const markerRing = '0px 0px 0px 4px #e3000b70';
const clusterRing = '0px 0px 0px 4px #e3000bA8';
const blueRing = `0 0 0 .25rem ${mix(blue.base, 20)}`;

const ownTokens = withPrefix([
  ...same('#ffffffb0', ['text-color-contrast-hover', 'gradient-01-foreground-hover']),
  ...group('text-color', { danger: red.base, info: blue.base, success: '#4B8F5E', warning: '#B77316' }),
  ...same(
    slate,
    ['xs', 'sm', 'md', 'lg', 'xl'].map((level) => `typography-headline-${level}-color`),
  ),
  // The tint's own colour comes under the pointer.
  ...same(
    ink,
    ['primary', 'accent-01', 'accent-02', 'accent-03', 'accent-04']
      .concat('danger', 'info', 'success', 'warning', 'highlight')
      .map((colour) => `typography-headline-color-${colour}-subtle-foreground`),
  ),
  ['accordion-divider-background', '#3a3e4133'],
  ['button-inset-y', '6px'],
  ...same(ref('color-accent-01'), [
    'input-background-on',
    'input-border-color-focus',
    'range-slider-selected-background',
  ]),
  ['input-box-shadow-focus', blueRing],
  ...same(markerRing, ['map-marker-box-shadow-active', 'map-marker-box-shadow-hover']),
  ...same(
    clusterRing,
    ['', '-active', '-hover'].map((state) => `map-marker-cluster-box-shadow${state}`),
  ),
]);

/**
 * ownTokens comes last in the spread so that it wins where both sets hold a key. Colours that
 * share a scale are treated alike in lightTextOn: primary and danger are both named there,
 * accent-03 and success are not.
 */
export const look = customerLook({
  colours: {
    primary: red,
    secondary: {
      base: slate,
      subtle: '#e4e5e6',
      dark: '#000000',
      light: '#606c74',
      headline: '#4B5358',
    },
    'accent-01': blue,
    'accent-02': {
      base: '#b0def1',
      subtle: '#f3fafd',
      dark: '#68a3bc',
      light: '#def1f9',
      headline: '#3686A6',
    },
    'accent-03': green,
    'accent-04': {
      base: '#b9d478',
      subtle: '#f5f9eb',
      dark: '#829553',
      light: '#e2f0bf',
      headline: '#72893C',
    },
    danger: red,
    info: blue,
    success: green,
    warning: {
      base: '#f59d25',
      subtle: '#fef0de',
      dark: '#c7731c',
      light: '#ffc369',
      headline: '#B77316',
    },
    highlight: {
      base: '#ffe054',
      subtle: '#fffae5',
      dark: '#edb515',
      light: '#ffe880',
      headline: '#9D8417',
    },
    neutral: {
      base: '#607d8b',
      subtle: '#dfe5e8',
      dark: '#4a555b',
      light: '#82a1af',
      headline: '#607d8b',
    },
  },
  supports: ['#ffe054', '#fffae6', '#f59d25', '#fef0df', '#f3fbfc', '#f5f7f8'],
  lightTextOn: [
    ...['primary', 'secondary', 'accent-01', 'danger', 'info', 'neutral', 'grey-300'],
    ...darkGreys,
  ],
  controlRadius: 'sm',
  fonts: { body: 'opensans, sans-serif', headline: 'opensans, sans-serif', families: [openSans, ptRootUi] },
  tokens: { ...commonTokens, ...ownTokens },
});
