/*
 * Draws the theme's pictures: badges for the two notices, medallions for four onboarding steps,
 * and an icon that serves again in onboardinghallo and logoheader. The colours are fixed hex
 * values that repeat those in look.ts, so a change of palette has to be made in both places.
 * customerTheme.ts passes the finished map to the theme builder.
 */
import { badge, medallion } from '../base/frames';
import { bell, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../base/glyphs';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * The same value as accent-02 in look.ts.
 */
const green = '#B0CEC2';
const black = '#1A1919';
/**
 * The four medallions share this pair, so their glyphs change colour together.
 */
const ink = { line: green, paper: '#FAFAFA' };

/** A roof over a T, on a disc of 36 by 36: the app's icon too. */
export const icon = (
  <>
    <circle cx="18" cy="18" r="18" fill={black} />
    <path
      fill="none"
      stroke="#FFFFFE"
      strokeWidth="3"
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M8 15.5 18 7.5l10 8M12.5 19.5h11M18 19.5V28"
    />
  </>
);

/**
 * A key and the name given to medallion can differ: onboardingnaslag goes with
 * 'onboarding-woonzaken' and onboardinghuur with 'onboarding-geldzaken'. The icon, 36 wide, times
 * 2.9444 is 106, which from x 27 leaves 27 on the right of the 160 square. In logoheader the
 * lettering ends just before x 112, the number that onPlate gets.
 */
export const sprites: SpriteMap = {
  notification: badge(green, bell('#FFF'), [40.5, 40.5]),
  actionneeded: badge('#B02238', warningSign('#FFF'), [38.5, 42.5]),
  onboardingcontact: medallion('onboarding-contact', speechBubbles(ink)),
  onboardinghallo: sprite(160, 160, <g transform="translate(27 28) scale(2.9444)">{icon}</g>),
  onboardingnaslag: medallion('onboarding-woonzaken', houseAndFlats(ink)),
  logoheader: sprite(
    188,
    36,
    <>
      {icon}
      <path
        fill={black}
        d="M54.5 13c-.2 .3-.6 .4-1 .4c-.6 0-1-.5-1-1.2v-4.9h2.3v-2.5h-2.3v-3h-3v3h-1.5v2.5h1.5v5.4c0 1.9 1.3 3.3 3.3 3.3c.9 0 1.8-.4 2.5-.9zM62 16c3.3 0 6-2.6 6-5.7c0-3.2-2.7-5.7-6-5.7c-3.3 0-5.9 2.5-5.9 5.7c0 3.1 2.6 5.7 5.9 5.7zM62 13.4c-1.6 0-3-1.4-3-3.1c0-1.7 1.4-3.1 3-3.1c1.7 0 3 1.4 3 3.1c0 1.7-1.3 3.1-3 3.1zM72.7 6.9v-2.1h-3v10.9h3v-5.2c0-2 1.5-3.3 3.8-3.3v-2.6c-1.7 0-3 .9-3.8 2.3zM78.3 15.7h3v-14.7h-3zM88.6 4.6c-1.5 0-3 .4-4.6 1.2l1.1 2c.8-.4 1.8-.7 2.8-.7c1.8 0 2.5 1 2.5 2.1v.3c-.9-.4-1.9-.6-2.8-.6c-2.5 0-4.5 1.5-4.5 3.6c0 2.1 1.8 3.5 4.1 3.5c1.2 0 2.4-.5 3.2-1.4v1.1h3v-6.5c0-2.8-2-4.6-4.8-4.6zM87.9 13.9c-1.1 0-1.9-.6-1.9-1.5c0-.9 .9-1.5 2.1-1.5c.8 0 1.6 .1 2.3 .4v1c-.2 1-1.3 1.6-2.5 1.6zM51.6 32.8h2.6l2-6.7l2 6.7h2.7l3.5-10.6h-2.9l-2 6.6l-2.1-6.6h-2.4l-2.1 6.6l-2-6.6h-2.9zM70.4 33c3.2 0 5.8-2.5 5.8-5.5c0-3-2.6-5.5-5.8-5.5c-3.1 0-5.7 2.5-5.7 5.5c0 3 2.6 5.5 5.7 5.5zM70.4 30.5c-1.6 0-2.9-1.4-2.9-3c0-1.7 1.3-3 2.9-3c1.6 0 2.9 1.3 2.9 3c0 1.6-1.3 3-2.9 3zM83.9 22c-1.3 0-2.5 .6-3.1 1.5v-1.3h-3v10.6h3v-6.3c0-1.1 1-2 2.2-2c1.2 0 2 .9 2 2.2v6.1h2.8v-6.7c0-2.4-1.6-4.1-3.9-4.1zM94.8 30.7c-1.4 0-2.4-1-2.7-2.4h8c0-3.9-2-6.3-5.3-6.3c-3.1 0-5.5 2.3-5.5 5.5c0 3.2 2.5 5.5 5.6 5.5c1.6 0 3.4-.7 4.3-1.6l-1.6-1.7c-.7 .6-1.8 1-2.8 1zM94.8 24.3c1.3 0 2.2 .9 2.4 2.2h-5c.3-1.3 1.3-2.2 2.6-2.2zM107.8 22c-1.4 0-2.6 .6-3.2 1.5v-1.3h-3v10.6h3v-6.3c0-1.1 1-2 2.2-2c1.2 0 2 .9 2 2.2v6.1h2.9v-6.7c0-2.4-1.6-4.1-3.9-4.1z"
      />
    </>,
    onPlate(112),
  ),
  onboardinghuur: medallion('onboarding-geldzaken', euroCoin(ink)),
  onboardingreparatie: medallion('onboarding-reparatie', tools(ink)),
};
