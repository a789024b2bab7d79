/*
 * Derives the list of global design tokens from a customer's look. Colours get variants and
 * readable text colours by calculation, text styles refer to one another, and sizes, shapes,
 * motion and shadows are constants that do not depend on the look. The entries carry names without
 * "--vox-", so references between them go through ref, which adds it.
 */
import { contrast, legible, shade, tint } from './colours';
import { type Entries, group, ref } from './entries';
import { baseOf, type Look } from './lookForm';

/** Text on a colour: white, the look's own text colour, or black; by contrast one of them is always readable. */
const textOn = (name: string, colour: string, look: Look) => {
  const { text, lightTextHover = '#ffffff', darkTextHover = '#000000', lightTextOn } = look;
  // A given list decides alone, without measuring contrast. Since the ending is cut off,
  // 'primary-light' and 'primary-dark' follow 'primary', but 'primary-subtle' has to be listed
  // itself.
  const light = lightTextOn
    ? lightTextOn.includes(name.replace(/-(light|dark)$/, ''))
    : contrast('#ffffff', colour) >= 4.5;
  if (light) return { foreground: '#ffffff', 'foreground-hover': lightTextHover };
  // With a list, the look's own text colour is used unmeasured. Without one, #ffe054 gives white a
  // contrast of about 1.3 and the text colour #263238 about 10, so it gets the latter.
  const dark = lightTextOn || contrast(text, colour) >= 4.5 ? text : '#000000';
  return { foreground: dark, 'foreground-hover': darkTextHover };
};

const colourTokens = (look: Look): Entries => {
  // One call gives three tokens, for example color-grey, color-grey-foreground and
  // color-grey-foreground-hover. getBaseTheme reads the foreground as contrastText.
  const withText = (name: string, value: string): Entries => [
    [`color-${name}`, value],
    ...group(`color-${name}`, textOn(name, value, look)),
  ];
  const main = Object.entries(look.colours).flatMap(([name, colour]) => {
    // A colour is either a plain string or an object with a base; variants that the object leaves
    // out are calculated below.
    const own = typeof colour === 'string' ? { base: colour } : colour;
    // Comes before the headline colour, which is measured against it. A base of #e3000b gives the
    // subtle #f9ccce.
    const subtle = own.subtle ?? tint(own.base, 0.2);
    const headline = own.headline ?? legible(own.base, subtle);
    return [
      ...withText(name, own.base),
      ...withText(`${name}-light`, own.light ?? shade(own.base, 1.3, 1.2)),
      ...withText(`${name}-dark`, own.dark ?? shade(own.base, 0.7, 0.55)),
      ...withText(`${name}-subtle`, subtle),
      ...group(`typography-headline-color-${name}-subtle`, {
        foreground: headline,
        'foreground-hover': headline,
      }),
    ];
  });
  // Plain 'grey' is step 500. Supports are numbered from their place in the list, so six of them
  // become support-01 to support-06 and reordering them changes what each token means.
  return [
    ...main,
    ...withText('grey', look.greys[500]),
    ...Object.entries(look.greys).flatMap(([step, value]) => withText(`grey-${step}`, value)),
    ...withText('white', '#ffffff'),
    ...withText('black', '#000000'),
    ...look.supports.flatMap((value, index) => withText(`support-0${index + 1}`, value)),
    ...look.supports.map((_, index): [string, string] => [
      `typography-headline-color-support-0${index + 1}-foreground`,
      ref(`color-support-0${index + 1}-foreground`),
    ]),
    ['typography-headline-color-gradient-02-foreground', ref('gradient-02-foreground')],
    ...group('gradient-01', {
      from: ref('color-primary'),
      to: ref('color-primary-dark'),
      foreground: ref('color-primary-foreground'),
      'foreground-hover': ref('color-primary-foreground-hover'),
    }),
    ...group('gradient-02', {
      from: ref('color-primary-subtle'),
      to: ref('color-white'),
      foreground: ref('text-color-base'),
      'foreground-hover': ref('text-color-base-hover'),
    }),
  ];
};

/**
 * The muted and status colours pass through legible because they serve as text on white. A grey
 * 400 of #78909c has a contrast of only about 3.4 there and is darkened, while the token
 * color-grey-400 keeps its value.
 */
const textTokens = ({
  colours,
  greys,
  text,
  lightTextHover = '#ffffff',
  darkTextHover = '#000000',
}: Look): Entries => [
  ...group('text-color', {
    base: text,
    'base-hover': darkTextHover,
    contrast: '#ffffff',
    'contrast-hover': lightTextHover,
    muted: legible(greys[400], '#ffffff'),
    loud: '#000000',
    danger: legible(baseOf(colours.danger), '#ffffff'),
    info: legible(baseOf(colours.info), '#ffffff'),
    success: legible(baseOf(colours.success), '#ffffff'),
    warning: legible(baseOf(colours.warning), '#ffffff'),
  }),
  ['text-shadow-base', '0px 1px 5px #0000004d'],
];

/**
 * Font size and colour are left out, so a style that follows another does not inherit them and
 * must set its own where it needs one.
 */
const styleProperties = [
  'font-family',
  'font-style',
  'font-weight',
  'letter-spacing',
  'line-height',
  'text-transform',
];

/** A text style that follows another one but for the values given. */
const following = (style: string, parent: string, own: Record<string, string>): Entries => {
  // References instead of copies: the font family of caption-sm leads to caption, then to body, so
  // changing body changes the whole chain.
  const inherited = Object.fromEntries(
    styleProperties.map((property) => [property, ref(`typography-${parent}-${property}`)]),
  );
  // The style's own values come last and replace inherited ones. That matters for headline levels:
  // the headline group sets no line height, so each level has to bring its own.
  return group(`typography-${style}`, { ...inherited, ...own });
};

const size = (step: string) => ({ 'font-size': ref(`font-size-${step}`) });

/** Where the text is set large, headlines grow only until a long word fills the screen of a phone. */
const headline = (level: string, step: string, lineHeight: string) =>
  following(`headline-${level}`, 'headline', {
    'font-size': `min(${ref(`font-size-${step}`)}, 8.4vw)`,
    'line-height': lineHeight,
    color: ref('color-primary'),
  });

/**
 * Only body and headline hold basic values; the other styles follow them. A headline's level is
 * not its font step: level xxl, which getBaseTheme uses for h1, takes step xxxxl. At 2.488rem that
 * is about 40px with a root of 16px, but on a screen 375px wide the limit of 8.4vw holds it to
 * 31.5px.
 */
const typographyTokens = ({ fonts }: Look): Entries => [
  ...group('typography-body', {
    'font-family': fonts.body,
    'font-style': 'normal',
    'font-weight': '400',
    'letter-spacing': '0px',
    'line-height': '1.5',
    'text-transform': 'none',
  }),
  ...following('body-sm', 'body', size('sm')),
  ...following('body-md', 'body', size('md')),
  ...following('body-lg', 'body', size('lg')),
  ...following('caption', 'body', { 'letter-spacing': '.3px' }),
  ...following('caption-sm', 'caption', size('xs')),
  ...following('caption-md', 'caption', size('sm')),
  ...following('label', 'body', size('sm')),
  ...following('overline', 'body', { ...size('xs'), 'text-transform': 'uppercase' }),
  ...group('typography-headline', {
    'font-family': fonts.headline,
    'font-style': 'normal',
    'font-weight': '700',
    'letter-spacing': '0px',
    'text-transform': 'none',
  }),
  ...headline('xs', 'md', '1.5'),
  ...headline('sm', 'lg', '1.5'),
  ...headline('md', 'xl', '1.5'),
  ...headline('lg', 'xxl', '1.4'),
  ...headline('xl', 'xxxl', '1.4'),
  ...headline('xxl', 'xxxxl', '1.2'),
  ...following('subheadline', 'body', {}),
  ...following('subheadline-sm', 'subheadline', { ...size('md'), color: ref('text-color-base') }),
  ...following('subheadline-md', 'subheadline', { ...size('lg'), color: ref('text-color-base') }),
  ['typography-uniwidth-font-family', fonts.body],
];

/**
 * Above md each step is 1.2 times the one before, and below it each is divided by 1.125: 1, .889,
 * .79, .702.
 */
const fontSizes = {
  xxs: '.702rem',
  xs: '.79rem',
  sm: '.889rem',
  md: '1rem',
  lg: '1.2rem',
  xl: '1.44rem',
  xxl: '1.728rem',
  xxxl: '2.074rem',
  xxxxl: '2.488rem',
  base: '1rem',
};

/**
 * Only the steps above md shrink. globalTokens itself uses fontSizes, so these must be set over
 * its tokens to take effect.
 */
export const phoneFontSizes = {
  ...fontSizes,
  lg: '1.125rem',
  xl: '1.226rem',
  xxl: '1.424rem',
  xxxl: '1.602rem',
  xxxxl: '1.802rem',
};

/**
 * A step is 4px. The dot becomes an underscore because it would need escaping in a CSS name: 0.5
 * gives space-0_5 with 2px.
 */
const spaces = Object.fromEntries(
  [0.5, 1, 1.5, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 14, 16, 20, 24, 32].map((step) => [
    String(step).replace('.', '_'),
    `${step * 4}px`,
  ]),
);

/**
 * The opacity is a string so that it enters the CSS exactly as written.
 */
const shadow = (opacity: string) => `rgba(38, 50, 56, ${opacity})`;

const shadowTokens = group('shadow', {
  softbox: `0 5px 16px ${shadow('.05')}`,
  'light-sm': `0 1px 6px ${shadow('.15')}, 0px 0px 1px ${shadow('.1')}`,
  'light-md': `0 2px 12px ${shadow('.15')}, 0px 1px 3px ${shadow('.1')}`,
  'light-lg': `0 4px 20px ${shadow('.15')}, 0px 2px 4px ${shadow('.1')}`,
  'light-xl': `0 8px 32px ${shadow('.15')}, 0px 4px 6px ${shadow('.1')}`,
  'dark-sm': `0 2px 3px ${shadow('.4')}, 0px 1px 3px 1px ${shadow('.3')}`,
  'dark-md': `0 3px 5px ${shadow('.4')}, 0px 2px 12px 0px ${shadow('.3')}`,
  'dark-lg': `0 4px 6px ${shadow('.4')}, 0px 4px 20px 0px ${shadow('.3')}`,
  'dark-xl': `0 6px 9px ${shadow('.4')}, 0px 8px 32px 0px ${shadow('.3')}`,
});

const ease = 'cubic-bezier(.65, .04, .35, 1)';

/**
 * Built once when the module loads and the same for every look. The outline still follows the
 * customer, as its colour is a reference to the primary one.
 */
const shapeAndMotionTokens: Entries = [
  ...group('space', { ...spaces, base: '16px' }),
  ...group('shape-radius', {
    xs: '2px',
    sm: '4px',
    md: '8px',
    lg: '12px',
    xl: '24px',
    pill: '1000px',
    circle: '50%',
  }),
  ...group('transition', {
    sm: `.2s ${ease}`,
    md: `.3s ${ease}`,
    'type-ease': ease,
    'type-ease-in': 'cubic-bezier(.55, .05, .67, .19)',
    'type-ease-out': 'cubic-bezier(.22, .61, .35, 1)',
    'type-ease-shake': 'cubic-bezier(.32, -.15, .38, 1.3)',
    'type-ease-out-shake': 'cubic-bezier(.175, .885, .32, 1.25)',
  }),
  ...group('motion', {
    'image-hover-transform': 'scale(1.05)',
    'image-hover-transition': '.25s ease-out',
  }),
  ...group('outline', { color: ref('color-primary'), offset: '3px', shape: 'solid 3px' }),
  ...group('grid-gutter', { x: '24px', y: '24px' }),
];

/** The tokens that every element and screen shares. */
export const globalTokens = (look: Look): Entries => [
  ...colourTokens(look),
  ...textTokens(look),
  ...typographyTokens(look),
  ...group('font-size', fontSizes),
  ...shapeAndMotionTokens,
  ...shadowTokens,
];
