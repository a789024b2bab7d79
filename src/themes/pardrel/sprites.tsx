/*
 * Draws the pictures this customer puts in the app, as a map from sprite key to finished picture.
 * Shared glyphs supply the shapes and shared frames the surroundings, while the colours are passed
 * in from here. The logo is one React element used twice, at its own size in the header and shrunk
 * in the greeting picture, so an edit to its paths changes both.
 */
import { badge, framedIllustration } from '../base/frames';
import { bell, enlarged, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../base/glyphs';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * The line colour repeats the secondary colour of the look as a literal. No token is read here, so
 * a new secondary in the look has to be copied by hand.
 */
const ink = { line: '#52666C', paper: '#FAFAFA' };

/** A house, a tree and a bird over the name, 136 by 36. */
const logo = (
  <>
    <path
      fill="#00656A"
      d="M0 8 7 0l7 8v8.3H0zM22.5 16.3h-3v-5A5.5 5.5 0 0 1 17 4.5 4.5 4.5 0 0 1 21 0a4.5 4.5 0 0 1 4 4.5 5.5 5.5 0 0 1-2.5 6.8zM27 8l4.5-.5c1-3.5 5-4.5 6.5-2l1.2 1.5-1.7.5c.5 4-2 7-5.5 7.3L30 16.3V14c-2-1.5-3-3.5-3-6z"
    />
    <path
      fill="#E2001A"
      d="M6.6 21.2c-1.4 0-2.7 .7-3.6 1.8v-1.6h-3v14.6h3v-5.2c.9 1.1 2.2 1.8 3.6 1.8 2.9 0 5-2.3 5-5.7 0-3.3-2.1-5.7-5-5.7M5.8 30c-1.6 0-2.8-1.3-2.8-3.1 0-1.8 1.2-3.1 2.8-3.1 1.6 0 2.8 1.3 2.8 3.1 0 1.8-1.2 3.1-2.8 3.1M17.8 21.2c-1.5 0-2.9 .4-4.5 1.2l1.1 2c.8-.4 1.7-.7 2.7-.7 1.8 0 2.5 1 2.5 2.1v.3c-.9-.4-1.9-.6-2.7-.6-2.5 0-4.5 1.5-4.5 3.6 0 2.1 1.8 3.5 4.1 3.5 1.1 0 2.4-.5 3.1-1.3v1.1h3v-6.6c0-2.8-2-4.6-4.8-4.6M17.1 30.5c-1 0-1.8-.6-1.8-1.5 0-.8 .9-1.5 2-1.5 .8 0 1.6 .2 2.3 .4v1c-.2 1-1.3 1.6-2.5 1.6M27.7 23.5v-2.1h-3v11h3v-5.3c0-2 1.4-3.3 3.7-3.3v-2.6c-1.7 0-3 .9-3.7 2.3M40.7 17.6v5.4c-.9-1.1-2.1-1.8-3.6-1.8-2.9 0-5 2.4-5 5.7 0 3.4 2.1 5.7 5 5.7 1.5 0 2.7-.7 3.6-1.8v1.6h3v-14.8M37.9 30c-1.6 0-2.8-1.3-2.8-3.1 0-1.8 1.2-3.1 2.8-3.1 1.7 0 2.8 1.3 2.8 3.1 0 1.8-1.1 3.1-2.8 3.1M49.2 23.5v-2.1h-3v11h3v-5.3c0-2 1.4-3.3 3.7-3.3v-2.6c-1.7 0-3 .9-3.7 2.3M59.2 30.2c-1.4 0-2.5-1-2.7-2.5h8.1c0-4-2.1-6.5-5.4-6.5-3.2 0-5.6 2.4-5.6 5.7 0 3.3 2.5 5.7 5.7 5.7 1.6 0 3.5-.7 4.4-1.7l-1.7-1.7c-.7 .6-1.8 1-2.8 1M59.2 23.6c1.4 0 2.2 .9 2.5 2.3h-5.2c.3-1.4 1.3-2.3 2.7-2.3M66.3 32.4h3v-14.8h-3M74.6 32.4h2.7l2-6.9 2.1 6.9h2.7l3.6-11h-3l-2 6.8-2.1-6.8h-2.5l-2.1 6.8-2.1-6.8h-2.9M93.9 32.6c3.2 0 5.8-2.6 5.8-5.7 0-3.2-2.6-5.7-5.8-5.7-3.3 0-5.9 2.5-5.9 5.7 0 3.1 2.6 5.7 5.9 5.7M93.9 30c-1.7 0-3-1.4-3-3.1 0-1.7 1.3-3.1 3-3.1 1.6 0 2.9 1.4 2.9 3.1 0 1.7-1.3 3.1-2.9 3.1M107.7 21.2c-1.4 0-2.6 .6-3.3 1.6v-1.4h-3v11h3v-6.5c0-1.2 1-2.1 2.3-2.1 1.2 0 2 .9 2 2.3v6.3h3v-7c0-2.5-1.7-4.2-4-4.2M118.8 30.2c-1.5 0-2.5-1-2.7-2.5h8.1c0-4-2.1-6.5-5.4-6.5-3.2 0-5.6 2.4-5.6 5.7 0 3.3 2.5 5.7 5.7 5.7 1.6 0 3.5-.7 4.4-1.7l-1.7-1.7c-.7 .6-1.8 1-2.8 1M118.8 23.6c1.3 0 2.2 .9 2.4 2.3h-5.1c.3-1.4 1.3-2.3 2.7-2.3M132 21.2c-1.4 0-2.6 .6-3.2 1.6v-1.4h-3v11h3v-6.5c0-1.2 1-2.1 2.3-2.1 1.2 0 2 .9 2 2.3v6.3h2.9v-7c0-2.5-1.6-4.2-4-4.2"
    />
  </>
);

/**
 * The greeting is centred by hand: 136 times .7503 is about 102 wide, and 28.9773 plus half of
 * that comes to 80; down, 36 times .7503 is 27, and 66 plus 13.5 gives 79.5. A logo of another
 * size needs new numbers. In the header the box is 188 wide, and the 136 handed to onPlate is the
 * logo's own width, so it must follow the drawing too.
 */
export const sprites: SpriteMap = {
  notification: badge('#4DAAC6', bell('white')),
  actionneeded: badge('#F15121', warningSign('white')),
  onboardingcontact: framedIllustration('contact', speechBubbles(ink)),
  onboardinghallo: framedIllustration('hallo', <g transform="translate(28.9773 66) scale(.7503)">{logo}</g>),
  onboardingnaslag: framedIllustration('naslag', houseAndFlats(ink)),
  logoheader: sprite(188, 36, logo, onPlate(136)),
  onboardinghuur: framedIllustration('huur', enlarged(euroCoin(ink))),
  onboardingreparatie: framedIllustration('reparatie', enlarged(tools(ink))),
};
