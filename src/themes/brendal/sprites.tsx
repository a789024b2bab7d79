/*
 * Builds the sprite map for this customer from two sources: shared glyphs put in shared frames,
 * and artwork written here as raw paths. The status pictures go through badge and the onboarding
 * pictures through framedIllustration, while the header logo is a bare sprite with its own
 * background. Colours are literals, so nothing here follows a change in the look.
 */
import { badge, framedIllustration } from '../base/frames';
import { bell, enlarged, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../base/glyphs';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * The line is the keyword black, not the #1D1D1B constant used for the logo artwork, so the two
 * blacks differ slightly.
 */
const ink = { line: 'black', paper: '#FAFAFA' };
const black = '#1D1D1B';
/**
 * Equals accent-01 in the look; change both together.
 */
const blue = '#00B4D5';

/**
 * In the welcome picture the ring is an open arc, so it needs fill none, or its inside would be
 * painted. It is centred near (76.2, 80.5) with its opening to the right, and the dot sits in that
 * opening at the same height, 80.5. In the header logo, background comes after the onPlate spread
 * and so wins over one set there. Its one-colour gradient paints a solid strip 71px wide, and
 * no-repeat leaves the rest bare; the drawing ends at x = 62.2, the dot's centre 59.7 plus its
 * radius 2.5.
 */
export const sprites: SpriteMap = {
  notification: badge('#5EB3D2', bell('white')),
  actionneeded: badge('#DE3D3D', warningSign('white')),
  onboardingcontact: framedIllustration('108_2618', speechBubbles(ink)),
  onboardinghallo: framedIllustration(
    '108_2615',
    <>
      <path fill="none" stroke={black} strokeWidth="9" d="M104 54.6a38 38 0 1 0 0 51.8" />
      <path
        fill={blue}
        d="M78.8 68.3c-3.9 0-7.1 1.7-9.4 4.8v-15.1h-9.4v42.3h9.4v-4.1c2.3 3 5.5 4.8 9.4 4.8 7.7 0 13.2-6.8 13.2-16.4 0-9.5-5.5-16.3-13.2-16.3M75.9 92.5c-3.8 0-6.5-3.3-6.5-7.9 0-4.5 2.7-7.8 6.5-7.8 4.2 0 7 3.3 7 7.8 0 4.6-2.8 7.9-7 7.9"
      />
      <circle cx="109" cy="80.5" r="6" fill={blue} />
    </>,
  ),
  onboardingnaslag: framedIllustration('108_2616', houseAndFlats(ink)),
  logoheader: sprite(
    188,
    36,
    <>
      <path
        fill={black}
        d="M5 4.2c-1.1 0-2.1 .8-2.7 2.1v-6.3h-2.3v17.2h2.3v-1.8c.6 1.3 1.6 2.1 2.7 2.1 2.2 0 3.8-2.8 3.8-6.7 0-3.9-1.6-6.6-3.8-6.6M4.4 14.5c-1.3 0-2.1-1.5-2.1-3.7 0-2.1 .8-3.6 2.1-3.6 1.2 0 2.1 1.5 2.1 3.6 0 2.2-.9 3.7-2.1 3.7M12.4 6.9v-2.4h-2.3v12.7h2.3v-6.1c0-2.4 1.1-3.9 2.8-3.9v-3c-1.2 0-2.3 1-2.8 2.7M20 14.7c-1.1 0-1.9-1.2-2.1-2.9h6.2c0-4.7-1.6-7.6-4.1-7.6-2.4 0-4.3 2.8-4.3 6.6 0 3.9 2 6.7 4.4 6.7 1.2 0 2.6-.8 3.3-2l-1.3-2c-.5 .7-1.3 1.2-2.1 1.2M20 7c1 0 1.7 1.1 1.9 2.6h-4c.3-1.6 1.1-2.6 2.1-2.6M30 4.2c-1 0-1.9 .7-2.4 1.9v-1.6h-2.3v12.7h2.3v-7.5c0-1.4 .7-2.5 1.7-2.5 .9 0 1.5 1.1 1.5 2.7v7.3h2.2v-8.1c0-2.9-1.2-4.9-3-4.9M40.7 0v6.3c-.6-1.3-1.6-2.1-2.7-2.1-2.2 0-3.8 2.7-3.8 6.6 0 3.9 1.6 6.7 3.8 6.7 1.1 0 2.1-.8 2.7-2.1v1.8h2.3v-17.2M38.6 14.5c-1.2 0-2.1-1.5-2.1-3.7 0-2.1 .9-3.6 2.1-3.6 1.3 0 2.1 1.5 2.1 3.6 0 2.2-.8 3.7-2.1 3.7M48.4 4.2c-1.1 0-2.2 .5-3.4 1.4l.8 2.4c.6-.5 1.3-.9 2.1-.9 1.3 0 1.9 1.1 1.9 2.5v.3c-.7-.5-1.4-.7-2.1-.7-1.9 0-3.4 1.7-3.4 4.2 0 2.5 1.4 4.1 3.1 4.1 .9 0 1.8-.6 2.4-1.6v1.3h2.2v-7.6c0-3.3-1.4-5.4-3.6-5.4M47.9 15c-.8 0-1.4-.6-1.4-1.7 0-1 .7-1.8 1.5-1.8 .7 0 1.3 .2 1.8 .5v1.2c-.2 1.2-1 1.8-1.9 1.8M53.7 17.2h2.3v-17.2h-2.3"
      />
      <path
        fill="white"
        d="M21.2 33c-.1 .2-.5 .3-.8 .3-.5 0-.8-.5-.8-1.2v-5h1.9v-2.6h-1.9v-3.1h-2.4v3.1h-1.2v2.6h1.2v5.5c0 2 1.1 3.4 2.6 3.4 .7 0 1.5-.4 2-1M28.4 24.2c-1.2 0-2.1 .7-2.7 1.7v-5.4h-2.4v15.2h2.4v-6.6c0-1.2 .8-2.2 1.9-2.2 .9 0 1.6 1 1.6 2.4v6.4h2.4v-7.1c0-2.6-1.3-4.4-3.2-4.4M39 24.5v6.6c0 1.3-.8 2.2-1.8 2.2-1 0-1.7-.9-1.7-2.3v-6.5h-2.4v7.1c0 2.6 1.4 4.4 3.3 4.4 1.1 0 2.1-.7 2.6-1.7v1.4h2.4v-11.2M44.6 22.9c.7 0 1.3-.7 1.3-1.7 0-.9-.6-1.7-1.3-1.7-.8 0-1.4 .8-1.4 1.7 0 1 .6 1.7 1.4 1.7M43.3 35.7h2.5v-11.2h-2.5M50.9 36c2.2 0 3.6-1.4 3.6-3.6 0-2.5-1.7-3.1-3.2-3.6-1.1-.5-1.6-.6-1.6-1.2 0-.7 .5-1.1 1.1-1.1 .8 0 1.8 .5 2.6 1.2l.9-2.1c-1-.8-2.2-1.4-3.5-1.4-2 0-3.4 1.5-3.4 3.7 0 2.2 1.4 2.8 3.2 3.4 1 .3 1.7 .6 1.7 1.3 0 .7-.5 1.1-1.3 1.1-.9 0-2.1-.6-3-1.4l-1 2c1.1 1.1 2.6 1.7 3.9 1.7"
      />
      <circle cx="59.7" cy="33.5" r="2.5" fill={black} />
    </>,
    // Black and white both: it keeps the blue of the customer's own app bar.
    { ...onPlate(), background: 'linear-gradient(#007d99 0 0) 0 0 / 71px no-repeat' },
  ),
  onboardinghuur: framedIllustration('108_2617', enlarged(euroCoin(ink))),
  onboardingreparatie: framedIllustration('108_2619', enlarged(tools(ink))),
};
