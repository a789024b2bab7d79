/*
 * Draws the theme's pictures, nearly all in white and red. One emblem serves both the app's icon
 * and onboardinghallo, while the other onboarding pictures take shared glyphs coloured by ink. The
 * hex values stand on their own here, so a new red in look.ts has to be carried over by hand.
 */
import { badge, illustration } from '../base/frames';
import { bell, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

const red = '#E3000B';
/**
 * Not the same as red: the U of the emblem and the second word of logoheader have this slightly
 * different shade, so merging the two constants would change the logo.
 */
const logoRed = '#E30613';
/**
 * The paper is the same red that illustration is given, so the two have to change together.
 */
const ink = { line: '#FFF', paper: red };

/** A U and a full stop, 95 by 81 from (32, 39). */
const emblem = (
  <>
    <circle cx="72.5" cy="79.5" r="40.5" fill="#FFF" />
    <path fill={logoRed} d="M43 62h14v17l5 5h21l5-5V62h14v24l-11 11H54L43 86z" />
    <circle cx="119.5" cy="112.5" r="7.5" fill="#FFF" />
  </>
);

/** For the app itself. */
export const icon = (
  <IconTile ground={red} width={95} height={81}>
    <g transform="translate(-32 -39)">{emblem}</g>
  </IconTile>
);

/**
 * The emblem goes into onboardinghallo at its own coordinates, x 32 to 127 and y 39 to 120; icon
 * shifts it to the origin instead. The two words of logoheader run from x 0 to 188, its full
 * width, and onPlate gets no number.
 */
export const sprites: SpriteMap = {
  notification: badge('#0084B5', bell('#FFF'), [39.5, 39.5]),
  actionneeded: badge(red, warningSign('#FFF'), [40.5, 39.5]),
  onboardingcontact: illustration('onboarding-contact', red, speechBubbles(ink)),
  onboardinghallo: illustration('onboarding-hallo', red, emblem),
  onboardingnaslag: illustration('onboarding-woonzaken', red, houseAndFlats(ink)),
  logoheader: sprite(
    188,
    36,
    <>
      <path
        fill="#4C565C"
        d="M8.7 31c5.1 0 8.7-3.4 8.7-8.1v-10.2h-4.2v10.1c0 2.7-1.8 4.7-4.5 4.7-2.7 0-4.6-2-4.6-4.7v-10.1h-4.1v10.2c0 4.7 3.6 8.1 8.7 8.1M20.9 30.7h4.1v-11.2l6 10.1 5.9-10.1v11.2h4.1v-18h-4.1l-5.9 10.2-6-10.2h-4.1M45 30.7h10.1c3.7 0 6.3-2 6.3-4.9 0-2-1.3-3.6-3.5-4.6 1.7-.8 2.7-2.2 2.7-4 0-2.6-2.4-4.5-5.9-4.5h-9.7M49.1 20v-4h4.6c1.5 0 2.6 .8 2.6 2 0 1.1-1.1 2-2.6 2M49.1 27.4v-4.4h5.2c1.7 0 2.9 .9 2.9 2.2 0 1.3-1.2 2.2-2.9 2.2M80.2 18.8c0-3.6-3-6.1-7.2-6.1h-8.6v18h4.1v-5.9h2.5l4.4 5.9h4.7l-4.7-6.2c2.9-.8 4.8-2.9 4.8-5.7M68.5 16.2h4.1c2 0 3.4 1 3.4 2.6 0 1.5-1.4 2.5-3.4 2.5h-4.1M83.4 30.7h4.1v-18h-4.1M91.5 30.7h4.1v-11.6l9.3 11.6h4.1v-18h-4.1v11.6l-9.3-11.6h-4.1"
      />
      <path
        fill={logoRed}
        d="M128.5 25.5c-.3 .3-.9 .6-1.4 .6-.8 0-1.4-.9-1.4-2v-6.9h3.1v-4.7h-3.1v-5h-4.7v5h-2v4.7h2v8c0 3.4 2 5.8 4.8 5.8 1.3 0 2.7-.7 3.6-1.7M141.3 12c-1.9 0-3.5 1-4.4 2.5v-8.4h-4.9v24.5h4.9v-10.5c0-1.8 1.2-3.1 2.7-3.1 1.5 0 2.6 1.4 2.6 3.4v10.2h4.7v-11.6c0-4.1-2.3-7-5.6-7M159.5 12.5v10.4c0 1.8-1.2 3.2-2.7 3.2-1.5 0-2.6-1.4-2.6-3.4v-10.2h-4.7v11.5c0 4.1 2.3 7 5.6 7 1.8 0 3.4-.9 4.4-2.5v2.1h4.9v-18.1M170.1 10.2c1.4 0 2.6-1.4 2.6-3.1 0-1.7-1.2-3.1-2.6-3.1-1.5 0-2.6 1.4-2.6 3.1 0 1.7 1.1 3.1 2.6 3.1M167.6 30.6h5v-18.1h-5M181.7 31c3.9 0 6.3-2.3 6.3-6 0-4.1-3-5.2-5.7-6-1.8-.5-2.5-.7-2.5-1.5 0-.7 .7-1.3 1.7-1.3 1.3 0 3 .8 4.3 1.9l1.8-3.8c-1.7-1.3-3.9-2.3-6.1-2.3-3.8 0-6.1 2.6-6.1 6.1 0 3.9 2.7 4.8 5.6 5.6 1.5 .5 2.6 .9 2.6 1.8 0 .8-.6 1.3-1.8 1.3-1.6 0-3.7-.9-5.2-2.2l-1.9 3.7c1.8 1.7 4.5 2.7 7 2.7"
      />
    </>,
    onPlate(),
  ),
  onboardinghuur: illustration('onboarding-geldzaken', red, euroCoin(ink)),
  onboardingreparatie: illustration('onboarding-reparatie', red, tools(ink)),
};
