/*
 * Gathers the pictures of this theme under the names that the app looks up. The shared set on
 * framed tiles supplies five onboarding pictures; the badges, the greeting and the logo are added
 * here, which completes the set with `customerlogo` that the theme tests ask for. The word mark is
 * drawn once and placed twice, each time by a group that moves or scales it.
 */
import { badge, framedIllustration } from '../base/frames';
import { bell, warningSign } from '../base/glyphs';
import { picturesOnFramedTiles } from '../base/onboardingPictures';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * The same colour as `primary` in the look, but written out, so a change there does not reach the
 * pictures.
 */
const purple = '#A61F7D';

/** Two lines of small letters with a full stop, 126 by 55. */
const wordMark = (
  <>
    <path
      fill={purple}
      d="M14 7c-3.2 0-5.8 1.3-7.6 3.5v-10.5h-6.4v28.7h6.4v-3c1.8 2.2 4.4 3.5 7.6 3.5 6 0 10.4-4.6 10.4-11.1 0-6.5-4.4-11.1-10.4-11.1zM12.2 24.1c-3.5 0-5.8-2.5-5.8-6 0-3.6 2.3-6.1 5.8-6.1 3.5 0 5.9 2.5 5.9 6.1 0 3.5-2.4 6-5.9 6zM38.7 24.6c-3.1 0-5.3-2.1-5.9-4.9h17.1c0-7.9-4.3-12.7-11.4-12.7-6.6 0-11.7 4.6-11.7 11 0 6.6 5.3 11.2 12.1 11.2 3.3 0 7.2-1.3 9.2-3.3l-3.6-3.4c-1.4 1.2-3.8 2.1-5.8 2.1zM38.6 11.6c2.9 0 4.7 1.9 5.2 4.5h-10.9c.7-2.7 2.8-4.5 5.7-4.5z"
    />
    <path
      fill="black"
      d="M6.3 54.6h4.8l3.5-12.5 3.5 12.5h4.7l6.3-19.9h-5.2l-3.4 12.4-3.8-12.4h-4.3l-3.7 12.4-3.5-12.4h-5.2zM40.8 55.1c5.5 0 10.1-4.7 10.1-10.5 0-5.7-4.6-10.4-10.1-10.4-5.6 0-10.2 4.7-10.2 10.4 0 5.8 4.6 10.5 10.2 10.5zM40.8 50.3c-2.9 0-5.2-2.5-5.2-5.7 0-3.1 2.3-5.6 5.2-5.6 2.8 0 5.1 2.5 5.1 5.6 0 3.2-2.3 5.7-5.1 5.7zM64.7 34.2c-2.4 0-4.5 1.2-5.6 2.9v-2.4h-5.3v19.9h5.3v-11.8c0-2.1 1.7-3.8 3.9-3.8 2.1 0 3.6 1.7 3.6 4.1v11.5h5v-12.7c0-4.5-2.8-7.7-6.9-7.7zM84.1 50.7c-2.6 0-4.4-1.9-4.8-4.6h14c0-7.4-3.5-11.9-9.3-11.9-5.5 0-9.7 4.4-9.7 10.4 0 6.1 4.4 10.5 10 10.5 2.7 0 5.9-1.2 7.6-3.1l-3-3.2c-1.2 1.1-3.1 1.9-4.8 1.9zM84 38.6c2.4 0 3.9 1.7 4.3 4.2h-9c.6-2.6 2.4-4.2 4.7-4.2zM107 34.2c-2.4 0-4.5 1.2-5.6 2.9v-2.4h-5.3v19.9h5.3v-11.8c0-2.1 1.7-3.8 3.9-3.8 2.1 0 3.6 1.7 3.6 4.1v11.5h5v-12.7c0-4.5-2.8-7.7-6.9-7.7z"
    />
    <circle cx="121.5" cy="50.1" r="4.655" fill={purple} />
  </>
);

/**
 * Both placings put the mark near the middle of 160: scaled by .775 it is about 97.7 wide and runs
 * from 31.8 to 129.5, and at full size from 17.5 to 143.7.
 */
export const sprites: SpriteMap = {
  ...picturesOnFramedTiles('#D28FBE', 2),
  notification: badge(purple, bell('white')),
  actionneeded: badge('#B3261E', warningSign('white')),
  onboardinghallo: framedIllustration(
    'onboarding-hallo',
    <g transform="translate(31.8 58) scale(.775)">{wordMark}</g>,
    'tile',
  ),
  customerlogo: sprite(160, 160, <g transform="translate(17.5 51.7)">{wordMark}</g>),
};
