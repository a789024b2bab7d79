/*
 * Assembles the pictures of this theme. A shared set of onboarding pictures, coloured with the
 * blue below, forms the base, and the entries written here are laid over it. The emblem is drawn
 * once and appears in the app icon, on the welcome picture and in the header.
 */
import { badge, framedIllustration } from '../base/frames';
import { bell, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { picturesOnFramedDiscs } from '../base/onboardingPictures';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Equal to accent-02 in look.ts rather than to primary, and written out here, so the two change
 * separately.
 */
const blue = '#0091BE';

/** Someone at home, 28 by 36. */
const emblem = (
  <>
    <path fill={blue} d="M0 32.5h28V36H0z" />
    <path
      fill="none"
      stroke={blue}
      strokeWidth="2.4"
      strokeLinejoin="round"
      d="M3.5 32.5V13.2L14 3.5l10.5 9.7v19.3M20 9V2.5h3.5v9.6"
    />
    <path fill={blue} d="M11 16.5a3 3 0 1 0 6 0 3 3 0 1 0-6 0zM8.5 32.5V26a5.5 5.5 0 0 1 11 0v6.5z" />
  </>
);

/** For the app itself. */
export const icon = (
  <IconTile ground="#FFF" width={28} height={36}>
    {emblem}
  </IconTile>
);

/**
 * The spread has to stay first: where it holds a key that is also listed below, the later entry
 * wins. On the welcome picture the emblem grows to 28 × 2.2222 = 62.2 wide, and 48.89 + 31.11 puts
 * its middle at 80. In the header it stands unscaled at the origin, filling the height of 36; the
 * name beside it ends near 98.5, just within the 99 given to onPlate.
 */
export const sprites: SpriteMap = {
  ...picturesOnFramedDiscs(blue),
  notification: badge(blue, bell('white')),
  actionneeded: badge('#E84249', warningSign('white')),
  onboardinghallo: framedIllustration(
    'onboarding-hallo',
    <g transform="translate(48.89 38) scale(2.2222)">{emblem}</g>,
  ),
  logoheader: sprite(
    188,
    36,
    <>
      <path d="M39.7 19.8c-.3 .2-.8 .4-1.3 .4c-.6 0-1.2-.6-1.2-1.5v-5.6h2.8v-2.9h-2.8v-3.6h-3.4v3.6h-1.8v2.9h1.8v6.2c0 2.3 1.5 3.9 3.8 3.9c1 0 2.2-.4 2.9-1.1zM46.9 9.9c-1.8 0-3.5 .5-5.3 1.4l1.2 2.4c1-.6 2.1-1 3.3-1c2.1 0 2.9 1.2 2.9 2.6v.3c-1-.5-2.2-.7-3.2-.7c-3 0-5.3 1.7-5.3 4.2c0 2.5 2 4.1 4.8 4.1c1.4 0 2.8-.6 3.7-1.6v1.3h3.5v-7.6c0-3.3-2.3-5.4-5.6-5.4zM46.1 20.7c-1.3 0-2.2-.6-2.2-1.7c0-1 1.1-1.8 2.4-1.8c1 0 1.9 .2 2.7 .5v1.2c-.2 1.2-1.5 1.8-2.9 1.8zM58.6 12.6v-2.4h-3.6v12.7h3.6v-6.1c0-2.4 1.7-3.9 4.4-3.9v-3c-2 0-3.5 1-4.4 2.7zM69.4 22.9h3.3l5.5-12.7h-3.8l-3.3 8.6l-3.4-8.6h-3.8zM81.8 8.4c1 0 1.9-.9 1.9-2c0-1-.9-1.9-1.9-1.9c-1.2 0-2 .9-2 1.9c0 1.1 .8 2 2 2zM79.9 22.9h3.6v-12.7h-3.6zM93.8 9.9c-1.7 0-3.1 .7-3.9 1.8v-1.5h-3.6v12.7h3.6v-7.5c0-1.4 1.2-2.5 2.7-2.5c1.5 0 2.4 1.1 2.4 2.7v7.3h3.5v-8.1c0-2.9-2-4.9-4.7-4.9zM34 35.4h1.4l1.1-3.6l1.1 3.6h1.5l1.9-5.8h-1.6l-1.1 3.6l-1.1-3.6h-1.4l-1.1 3.6l-1.1-3.6h-1.6zM44.3 35.5c1.8 0 3.2-1.3 3.2-3c0-1.6-1.4-3-3.2-3c-1.7 0-3.1 1.4-3.1 3c0 1.7 1.4 3 3.1 3zM44.3 34.2c-.8 0-1.6-.8-1.6-1.7c0-.9 .8-1.6 1.6-1.6c.9 0 1.6 .7 1.6 1.6c0 .9-.7 1.7-1.6 1.7zM51.8 29.5c-.8 0-1.4 .3-1.8 .8v-.7h-1.6v5.8h1.6v-3.4c0-.6 .6-1.1 1.2-1.1c.7 0 1.1 .5 1.1 1.2v3.3h1.6v-3.7c0-1.3-.9-2.2-2.1-2.2zM57.8 34.3c-.8 0-1.4-.6-1.5-1.3h4.3c0-2.2-1.1-3.5-2.9-3.5c-1.7 0-3 1.3-3 3c0 1.8 1.4 3 3.1 3c.9 0 1.9-.3 2.4-.8l-.9-1c-.4 .3-1 .6-1.5 .6zM57.7 30.8c.8 0 1.2 .5 1.4 1.2h-2.8c.2-.8 .7-1.2 1.4-1.2zM64.9 29.5c-.8 0-1.4 .3-1.8 .8v-.7h-1.6v5.8h1.6v-3.4c0-.6 .6-1.1 1.2-1.1c.7 0 1.1 .5 1.1 1.2v3.3h1.6v-3.7c0-1.3-.9-2.2-2.1-2.2z" />
      {emblem}
    </>,
    onPlate(99),
  ),
};
