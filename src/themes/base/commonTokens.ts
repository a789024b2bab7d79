/*
 * Supplies ready-made token sets and greys from which a customer's look can be put together. The
 * token sets already carry full "--vox-" names, while the greys and the list of dark greys are
 * plain data. Many values are references made by ref, so they follow the colours and radii of the
 * look in force instead of fixing them.
 */
import { group, mix, ref, same, withPrefix } from './entries';

/** What most customers' looks have in common beside the rules. */
export const commonTokens = withPrefix([
  ['text-color-muted', ref('color-grey-400')],
  ['typography-uniwidth-font-family', 'pt-root-ui, sans-serif'],
  ...group('typography-label', { 'font-size': ref('font-size-xs'), 'text-transform': 'uppercase' }),
  ...same(ref('shape-radius-sm'), ['badge-border-radius', 'toast-border-radius']),
  ['card-border-radius', ref('shape-radius-md')],
  ['drawer-border-radius', ref('shape-radius-lg')],
  ...same(ref('color-primary'), [
    'accordion-icon-color-hover',
    'card-header-color',
    'item-label-color',
    'super-navigation-link-color',
    'super-navigation-link-color-hover',
  ]),
  ['accordion-icon-color', ref('text-color-base')],
  ['button-preset-neutral-outlined-border-color', ref('color-grey-100')],
  ['button-preset-neutral-outlined-border-color-hover', ref('color-grey-200')],
  ['calendar-button-color-hover', ref('color-primary-dark')],
  ['card-status-text-transform', 'uppercase'],
  ['input-border-color', ref('color-grey-100')],
  ['input-label-font-weight', '700'],
  ['selectable-preset-filled-background-active-hover', ref('color-primary-light')],
  ['stepper-indicator-complete-color', ref('color-success')],
  ['super-navigation-background', ref('color-grey-25')],
]);

/** Headlines that grow by a quarter from step to step. */
export const steepFontSizes = withPrefix(
  group('font-size', { lg: '1.25rem', xl: '1.56rem', xxl: '1.95rem', xxxl: '2.44rem', xxxxl: '3.05rem' }),
);

/** Outlined and plain buttons in a colour too pale for text: they take a darker one. */
export const paleButtons = (preset: string, colour: string, tint = 10) => {
  // The preset names the button and the colour names the token, so the two may differ. The colour
  // needs a "-dark" token, which colourTokens makes for each colour of a look.
  const border = ref(`color-${colour}-dark`);
  const ink = mix(border, 80, 'black');
  // The ink is 80% of the dark colour and 20% black. The hover background names no second colour,
  // so it mixes with transparent: a tint of 10 leaves 90% see-through.
  const text = { color: ink, 'color-hover': ink, 'background-hover': mix(ref(`color-${colour}`), tint) };
  return withPrefix([
    ...group(`button-preset-${preset}-outlined`, {
      ...text,
      'border-color': border,
      'border-color-hover': ink,
    }),
    ...group(`button-preset-${preset}-text`, text),
  ]);
};

/**
 * Has the same steps as the greys in customerLook, which it would replace as a whole. Keep every
 * step: globalTokens makes a token of each, and reads 400 and 500 by name.
 */
export const warmGreys = {
  25: '#f8f7f5',
  50: '#eeeeee',
  100: '#e5e5e5',
  200: '#c1c1c1',
  300: '#999999',
  400: '#848484',
  500: '#666666',
  600: '#525252',
  700: '#444444',
  800: '#343536',
  900: '#151515',
};

/**
 * Yields 'grey', 'black' and 'grey-400' to 'grey-900', in the form that textOn compares with
 * lightTextOn, without "color-".
 */
export const darkGreys = ['grey', 'black', ...[400, 500, 600, 700, 800, 900].map((step) => `grey-${step}`)];
