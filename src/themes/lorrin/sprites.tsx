/*
 * Puts shared glyphs, drawn in one pair of ink colours, into badges and illustration frames. The
 * customer's logo is drawn once at header size and enlarged for the greeting. Its letters are
 * outlines rather than text, so the logo looks the same whether or not a font has loaded.
 */
import { badge, framedIllustration } from '../base/frames';
import { bell, enlarged, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../base/glyphs';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * The line colour is the brighter accent-02 of look.ts, not the darker primary made for text. It
 * is written out here, so the two must be kept equal by hand.
 */
const ink = { line: '#009de0', paper: '#fafafa' };

/** Three half roofs over the name, 60.5 by 36. */
const logo = (
  <>
    <g fill="none" strokeWidth="5">
      <path stroke="#c20e20" d="M1 14.5 9 19v6" />
      <path stroke="#009cdf" d="M13 8.5 24 15v10" />
      <path stroke="#c9d238" d="M28.5 2 43.5 11v14" />
    </g>
    <path
      fill="#6f6e6e"
      d="M1.63 34.66v-5.12h-1.63v6.35h5.42v-1.23zM9.17 36c1.72 0 3.12-1.13 3.12-2.5 0-1.38-1.4-2.5-3.12-2.5-1.72 0-3.12 1.12-3.12 2.5 0 1.37 1.4 2.5 3.12 2.5zM9.17 34.86c-.86 0-1.57-.61-1.57-1.36 0-.75.71-1.36 1.57-1.36 .86 0 1.57.61 1.57 1.36 0 .75-.71 1.36-1.57 1.36zM14.81 32.01v-.9h-1.62v4.78h1.62v-2.28c0-.9.76-1.47 1.96-1.47v-1.14c-.88 0-1.59.39-1.96 1.01zM19.25 32.01v-.9h-1.62v4.78h1.62v-2.28c0-.9.76-1.47 1.96-1.47v-1.14c-.88 0-1.59.39-1.96 1.01zM22.89 30.46c.48 0 .88-.33.88-.74 0-.38-.4-.72-.88-.72-.5 0-.88.34-.88.72 0 .41.38.74.88.74zM22.07 35.89h1.62v-4.78h-1.62zM28.28 31c-.74 0-1.38.28-1.72.71v-.6h-1.62v4.78h1.62v-2.83c0-.51.53-.92 1.2-.92 .65 0 1.09.41 1.09 1v2.75h1.55v-3.04c0-1.09-.87-1.85-2.12-1.85z"
    />
    <path fill="#c9d238" d="M7.2 28.6 9 26.6h1.9l-1.9 2z" />
    <path
      fill="#4b4b4a"
      d="M34.95 35.89h.55l1.28-3.93 1.27 3.93h.55l1.56-4.78h-.59l-1.24 4.01-1.31-4.01h-.48l-1.31 4.01-1.24-4.01h-.59zM43.22 36c1.32 0 2.4-1.14 2.4-2.5 0-1.37-1.08-2.5-2.4-2.5-1.31 0-2.4 1.13-2.4 2.5 0 1.36 1.09 2.5 2.4 2.5zM43.22 35.47c-.99 0-1.82-.89-1.82-1.97 0-1.09.83-1.97 1.82-1.97 1 0 1.83.88 1.83 1.97 0 1.08-.83 1.97-1.83 1.97zM48.62 31c-.7 0-1.28.36-1.53.89v-.78h-.56v4.78h.56v-3.04c0-.75.63-1.32 1.45-1.32 .74 0 1.25.55 1.25 1.36v3h.56v-3.07c0-1.08-.71-1.82-1.73-1.82zM53.52 35.47c-.95 0-1.65-.75-1.75-1.74h3.93c0-1.65-.83-2.73-2.21-2.73-1.26 0-2.28 1.07-2.28 2.49 0 1.43 1.08 2.51 2.32 2.51 .69 0 1.5-.3 1.9-.74l-.35-.39c-.32.36-.96.6-1.56.6zM53.51 31.53c.98 0 1.56.71 1.63 1.67h-3.36c.12-.99.83-1.67 1.73-1.67zM58.67 31c-.7 0-1.28.36-1.53.89v-.78h-.56v4.78h.56v-3.04c0-.75.63-1.32 1.44-1.32 .75 0 1.26.55 1.26 1.36v3h.56v-3.07c0-1.08-.71-1.82-1.73-1.82z"
    />
  </>
);

/**
 * The greeting enlarges the 60.5 by 36 logo 1.6 times to 96.8 by 57.6. Starting at 31 50.5, it
 * ends near 127.8 108.1, which puts its middle at about 79.4 79.3; another scale needs another
 * starting point. In the header the logo fills only the left 60.5 of 188 units, and the 61 given
 * to onPlate follows that width, not the width of the picture.
 */
export const sprites: SpriteMap = {
  notification: badge('#009de0', bell('#ffffff')),
  actionneeded: badge('#c30e20', warningSign('#ffffff')),
  onboardingcontact: framedIllustration('onboarding-contact', speechBubbles(ink)),
  onboardinghallo: framedIllustration(
    'onboarding-hallo',

    <g transform="translate(31 50.5) scale(1.6)">{logo}</g>,
  ),
  onboardingnaslag: framedIllustration('onboarding-naslag', houseAndFlats(ink)),
  logoheader: sprite(188, 36, logo, onPlate(61)),
  onboardinghuur: framedIllustration('onboarding-huur', enlarged(euroCoin(ink))),
  onboardingreparatie: framedIllustration('onboarding-reparatie', enlarged(tools(ink))),
};
