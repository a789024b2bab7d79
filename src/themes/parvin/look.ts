/*
 * Lays down the colours, fonts and tokens from which customerLook makes this customer's look. The
 * shades are named first because three of the four sets fill two roles: yellow is accent-01 and
 * warning, green accent-03 and success, blue accent-04 and info. The tokens are one object built
 * by spreading, so order counts: the common ones come first, the pale buttons next and the
 * customer's own list last, and on an equal key the later value wins.
 */
import { commonTokens, darkGreys, paleButtons } from '../base/commonTokens';
import { customerLook } from '../base/customerLook';
import { group, ref, same, withPrefix } from '../base/entries';
import { metropolis, openSans, ptRootUi } from '../base/fontFamilies';
import type { FontFamily } from '../base/lookForm';

/**
 * Weight 400 is the one face here, so a heading in this font should ask for 400; for a bold one a
 * browser would thicken the letters itself. The headline stack spells the name with a capital, a
 * difference CSS ignores when it matches families.
 */
const staatliches: FontFamily = {
  name: 'staatliches',
  faces: [{ file: 'staatliches/Staatliches-Regular', weight: 400 }],
};

/**
 * A role need not have all four shades: primary below has just base and light, danger just base
 * and headline.
 */
const coral = { base: '#ee7679', light: '#f1a2a4', dark: '#e15256', headline: '#de4247' };
/**
 * The headline shade is repeated as a literal for the warning text colour in the tokens, so change
 * the two together.
 */
const yellow = { base: '#ffd044', light: '#fbdb7e', dark: '#f0b914', headline: '#a98316' };
const green = { base: '#48ad84', light: '#72bc9e', dark: '#229f6c', headline: '#3e886a' };
/**
 * Info text does not take its colour from here: the tokens give it #0594cb, not the headline shade
 * #0983b2. Success text and green differ in the same way.
 */
const blue = { base: '#00a7e7', light: '#5bbfe5', dark: '#3a9ec6', headline: '#0983b2' };

/** Black with coral, yellow and light blue; square but for the buttons. */
export const look = customerLook({
  colours: {
    primary: { base: '#000000', light: '#3a3a3a' },
    secondary: coral,
    'accent-01': yellow,
    'accent-02': { base: '#b3dff1', light: '#d5e9f0', headline: '#3887a8' },
    'accent-03': green,
    'accent-04': blue,
    danger: { base: '#c81717', headline: '#c81717' },
    info: blue,
    success: green,
    warning: yellow,
    highlight: { base: '#ffcb47', light: '#ffeaa0', dark: '#e69c15', headline: '#ab8116' },
    neutral: { base: '#607d8b', headline: '#607d8b' },
  },
  supports: ['#f1f1f1', '#90a4ae', '#b0bec5', '#cfd8dc', '#eceff1', '#f5f7f8'],
  text: '#000000',
  darkTextHover: 'rgba(0, 0, 0, .69)',
  lightTextOn: [
    ...darkGreys,
    ...['grey-300', 'support-02', 'primary', 'secondary', 'accent-03', 'accent-04'],
    ...['danger', 'info', 'success', 'neutral'],
  ],
  fonts: {
    body: 'opensans, arial, sans-serif',
    headline: 'Staatliches, sans-serif',
    families: [openSans, ptRootUi, staatliches, metropolis],
  },
  tokens: {
    ...commonTokens,
    ...paleButtons('secondary', 'secondary'),
    ...paleButtons('accent', 'accent-01'),
    ...withPrefix([
      ...group('text-color', { info: '#0594cb', success: '#439976', warning: '#a98316' }),
      ...same(
        '0px',
        ['xs', 'sm', 'md', 'lg', 'xl'].map((step) => `shape-radius-${step}`),
      ),
      ...same('4px', ['button-border-radius', 'calendar-button-border-radius']),
      ...same(ref('color-primary-light'), [
        'button-preset-primary-contained-background-hover',
        'button-preset-primary-contained-border-color-hover',
        'button-preset-primary-outlined-border-color-hover',
        'button-preset-primary-outlined-color-hover',
        'button-preset-primary-text-color-hover',
      ]),
      ...same(ref('color-accent-02'), [
        'accordion-header-color-hover',
        'accordion-icon-color-hover',
        'card-icon-color',
      ]),
      ...same(ref('color-secondary'), [
        'avatar-background',
        'avatar-border-color',
        'stepper-indicator-incomplete-border-color',
        'stepper-indicator-incomplete-color',
      ]),
      ['accordion-header-font-weight', '700'],
      ['button-font-family', 'Metropolis, Helvetica, Arial, sans-serif'],
      ['calendar-button-background-hover', ref('color-primary')],
      ['calendar-button-color-hover', ref('color-primary-foreground')],
    ]),
  },
});
