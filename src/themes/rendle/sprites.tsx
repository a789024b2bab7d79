/*
 * Draws this customer's pictures and the app icon. The emblem is one element used at three sizes:
 * fitted to the icon tile, enlarged for the greeting, and as drawn beside the lettering in the
 * header. The other pictures are shared glyphs in teal on two discs or a badge.
 */
import { badge, onTwoDiscs } from '../base/frames';
import { bell, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Close to the emblem's #00A2B0, which is also accent-02 in the look, but not the same colour.
 * Replacing one by searching for the other will miss it.
 */
const teal = '#00A3B3';
const ink = { line: teal, paper: '#FAFAFA' };

/** Four parts that meet at one point, 39.4 by 36. */
const emblem = (
  <>
    <path fill="#FFF" d="M10.2 20h19L19.7 28.9z" />
    <path
      fill="#5F6FAE"
      fillRule="evenodd"
      d="M12.8 18.5a10 10 0 1 1 13.8 0zM15.2 11.2a4.5 4.5 0 1 0 9 0 4.5 4.5 0 1 0-9 0z"
    />
    <path fill="#00A2B0" d="M8.6 20.4l11.1 10.4V36H0z" />
    <path fill="#F9B500" d="M30.8 20.4L39.4 36H19.7v-5.2z" />
  </>
);

/** For the app itself. */
export const icon = (
  <IconTile ground="#FFF" width={39.4} height={36}>
    {emblem}
  </IconTile>
);

/**
 * The greeting has two scale factors: 39.4 times 3.0966 is 122 and 36 times 3.0278 is 109, so the
 * emblem is stretched about two percent in width; with the offsets its middle is at (80, 80.5). In
 * the header the emblem is already 36 high and needs no scale. The lettering runs from 46 to 188,
 * the right edge of the box, so a wider emblem has just 6.6 units to grow into. The warning sign
 * is navy, not white, to stand out on amber.
 */
export const sprites: SpriteMap = {
  notification: badge(teal, bell('#FFF')),
  actionneeded: badge('#F9B500', warningSign('#1D2748')),
  onboardingcontact: onTwoDiscs('onboarding-contact', speechBubbles(ink)),
  onboardinghallo: sprite(160, 160, <g transform="translate(19 26) scale(3.0966 3.0278)">{emblem}</g>),
  onboardingnaslag: onTwoDiscs('onboarding-woonzaken', houseAndFlats(ink)),
  logoheader: sprite(
    188,
    36,
    <>
      <path
        fill="#FFF"
        d="M49.2 14.2v-2.2h-3.2v11.5h3.2v-5.5c0-2.1 1.6-3.5 3.9-3.5v-2.7c-1.7 0-3.1 .9-3.9 2.4zM59.9 21.2c-1.6 0-2.6-1-2.9-2.6h8.6c0-4.2-2.2-6.8-5.7-6.8c-3.4 0-6 2.5-6 5.9c0 3.5 2.7 6 6.1 6c1.7 0 3.7-.7 4.7-1.7l-1.8-1.9c-.7 .7-1.9 1.1-3 1.1zM59.9 14.3c1.4 0 2.3 1 2.6 2.4h-5.5c.4-1.5 1.4-2.4 2.9-2.4zM74 11.8c-1.5 0-2.8 .6-3.5 1.6v-1.4h-3.2v11.5h3.2v-6.8c0-1.2 1.1-2.2 2.5-2.2c1.2 0 2.1 1 2.1 2.4v6.6h3.1v-7.3c0-2.6-1.7-4.4-4.2-4.4zM89 8v5.6c-.9-1.1-2.3-1.8-3.8-1.8c-3.1 0-5.3 2.4-5.3 5.9c0 3.6 2.2 6 5.3 6c1.5 0 2.9-.7 3.8-1.8v1.6h3.2v-15.5zM86.1 21c-1.8 0-3.1-1.3-3.1-3.3c0-1.9 1.3-3.2 3.1-3.2c1.7 0 2.9 1.3 2.9 3.2c0 2-1.2 3.3-2.9 3.3zM95 23.5h3.2v-15.5h-3.2zM106.2 21.2c-1.6 0-2.7-1-3-2.6h8.7c0-4.2-2.2-6.8-5.8-6.8c-3.3 0-5.9 2.5-5.9 5.9c0 3.5 2.7 6 6.1 6c1.7 0 3.6-.7 4.7-1.7l-1.9-1.9c-.7 .7-1.9 1.1-2.9 1.1zM106.1 14.3c1.5 0 2.4 1 2.7 2.4h-5.5c.3-1.5 1.4-2.4 2.8-2.4zM122.6 23.5h2.9l2.1-7.2l2.2 7.2h2.9l3.9-11.5h-3.2l-2.1 7.2l-2.3-7.2h-2.7l-2.3 7.2l-2.1-7.2h-3.2zM143.1 23.7c3.4 0 6.3-2.7 6.3-6c0-3.3-2.9-5.9-6.3-5.9c-3.4 0-6.2 2.6-6.2 5.9c0 3.3 2.8 6 6.2 6zM143.1 21c-1.7 0-3.1-1.5-3.1-3.3c0-1.8 1.4-3.2 3.1-3.2c1.7 0 3.2 1.4 3.2 3.2c0 1.8-1.5 3.3-3.2 3.3zM157.8 11.8c-1.4 0-2.7 .6-3.4 1.6v-1.4h-3.3v11.5h3.3v-6.8c0-1.2 1-2.2 2.4-2.2c1.3 0 2.2 1 2.2 2.4v6.6h3.1v-7.3c0-2.6-1.8-4.4-4.3-4.4zM169.7 21.2c-1.6 0-2.7-1-2.9-2.6h8.6c0-4.2-2.2-6.8-5.8-6.8c-3.3 0-5.9 2.5-5.9 5.9c0 3.5 2.7 6 6.1 6c1.7 0 3.7-.7 4.7-1.7l-1.8-1.9c-.8 .7-2 1.1-3 1.1zM169.7 14.3c1.4 0 2.3 1 2.6 2.4h-5.5c.3-1.5 1.4-2.4 2.9-2.4zM183.8 11.8c-1.5 0-2.8 .6-3.5 1.6v-1.4h-3.2v11.5h3.2v-6.8c0-1.2 1.1-2.2 2.4-2.2c1.3 0 2.2 1 2.2 2.4v6.6h3.1v-7.3c0-2.6-1.7-4.4-4.2-4.4z"
      />
      {emblem}
    </>,
  ),
  onboardinghuur: onTwoDiscs('onboarding-geldzaken', euroCoin(ink)),
  onboardingreparatie: onTwoDiscs('onboarding-reparatie', tools(ink)),
};
