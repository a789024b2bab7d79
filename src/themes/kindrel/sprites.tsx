/*
 * Starts from a set of onboarding pictures on blue tiles and then adds the customer's own
 * drawings, which replace pictures of the same key because they follow the spread. The word mark
 * is drawn once and used twice, at full size as the logo and shrunk for the greeting.
 */
import { badge, tile } from '../base/frames';
import { picturesOnTiles } from '../base/onboardingPictures';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/** Two lines, 150 by 50 in the middle. */
const wordMark = (
  <path
    fill="#E30613"
    d="M5 78.7h5.1v-6.6l2.9-3.2 7.3 9.8h6.2l-9.9-13.4 9.2-10.3h-6.1l-9.6 10.9v-10.9h-5.1zM29.8 78.7h5.1v-23.7h-5.1zM39.8 78.7h5v-15.3l11.5 15.3h5.1v-23.7h-5.1v15.3l-11.5-15.3h-5zM66.3 78.7h8.4c8 0 13.7-4.9 13.7-11.9 0-6.9-5.7-11.8-13.7-11.8h-8.4zM71.3 74.1v-14.5h4.1c4.5 0 7.7 3 7.7 7.2 0 4.3-3.2 7.3-7.7 7.3zM111.6 63c0-4.7-3.7-8-8.9-8h-10.6v23.7h5v-7.7h3.1l5.4 7.7h5.8l-5.7-8.1c3.6-1 5.9-3.9 5.9-7.6zM97.1 59.7h5.1c2.5 0 4.2 1.3 4.2 3.3 0 2-1.7 3.3-4.2 3.3h-5.1zM133.8 59.6v-4.6h-18.2v23.7h18.2v-4.6h-13.1v-5.2h11.9v-4.6h-11.9v-4.7zM143.2 74.1v-19.1h-5.1v23.7h16.9v-4.6zM11.3 104.7h2.7l5.1-14.6 4.9 14.6h2.8l6.3-18.4h-3.1l-4.7 14-4.7-14h-3.1l-4.8 14-4.6-14h-3.1zM55.8 105c5.3 0 9.8-4.4 9.8-9.5 0-5.2-4.5-9.5-9.8-9.5-5.3 0-9.8 4.3-9.8 9.5 0 5.1 4.5 9.5 9.8 9.5zM55.8 102.5c-3.8 0-7-3.2-7-7 0-3.8 3.2-7 7-7 3.8 0 7 3.2 7 7 0 3.8-3.2 7-7 7zM79.5 104.7h2.8v-13.9l10.8 13.9h2.8v-18.4h-2.8v13.9l-10.8-13.9h-2.8zM124.5 88.8v-2.5h-13.9v18.4h13.9v-2.5h-11.1v-5.6h10v-2.5h-10v-5.3zM138.6 104.7h2.8v-13.9l10.8 13.9h2.8v-18.4h-2.8v13.9l-10.8-13.9h-2.8z"
  />
);

/**
 * Used twice in the warning: first moved down by 1.5 at 20% opacity as a shadow, then in white on
 * top. Sharing the path keeps the shadow in shape with the sign.
 */
const triangle = 'M40 27.5 52.5 49h-25z';

/**
 * Shapes paint in the order written, so the rim of the bell hides the flat top of the clapper,
 * which starts at 54 while the rim runs from 51 to 55.5. In the greeting the transform works from
 * right to left: it moves the middle of the word mark to the origin, shrinks it and moves it to
 * 80.5 79.5. The 150 units of width become 96, from 32.5 to 128.5.
 */
export const sprites: SpriteMap = {
  ...picturesOnTiles('#125A95'),
  notification: sprite(
    80,
    80,
    <>
      <circle cx="40" cy="21.5" r="2.8" fill="#F29C1F" />
      <path fill="#E69411" d="M33 54h14a7 7 0 0 1-14 0z" />
      <path fill="#F1C40F" d="M40 24c10 0 13.5 7 13.5 14.5S56 49 58.5 52h-37c2.5-3 5-6 5-13.5S30 24 40 24z" />
      <path fill="#F4D05E" d="M40 24v28H21.5c2.5-3 5-6 5-13.5S30 24 40 24z" />
      <path fill="#E69411" d="M25.5 44h29l1 3h-31z" />
      <rect x="20.5" y="51" width="39" height="4.5" rx="2.25" fill="#F29C1F" />
      <path
        fill="none"
        stroke="#FFFFFF"
        strokeWidth="2"
        strokeLinecap="round"
        d="M31 39c0-5 1.5-8.5 5-10M24 53.2h6"
      />
    </>,
  ),
  actionneeded: badge(
    '#E73730',
    <>
      <circle cx="40" cy="40" r="23" fill="none" stroke="#E51008" opacity=".38" />
      <path fill="#9F2A2A" opacity=".4" d="M40 27.5 60.6 48.1A22 22 0 0 1 42.5 61.8L28 49z" />
      <path transform="translate(0 1.5)" opacity=".2" d={triangle} />
      <path fill="#FFFFFF" stroke="#E51008" strokeWidth="1.5" strokeLinejoin="round" d={triangle} />
      <path fill="#0B0B0B" d="M38.3 34h3.4l-.7 7.8h-2zM38.3 43.5h3.4v3h-3.4z" />
    </>,
  ),
  customerlogo: sprite(160, 160, wordMark),
  onboardinghallo: tile(
    'onboarding-hallo',
    { radius: 32 },
    <g transform="translate(80.5 79.5) scale(.64) translate(-80 -80)">{wordMark}</g>,
  ),
};
