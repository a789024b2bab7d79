/*
 * Draws this customer's pictures and the app icon. One table of six tiles, each a path with its
 * colour, is the source of the emblem: the icon and the logo show it in colour, and the greeting
 * uses the paths alone as a single white shape. The other pictures are shared glyphs in blue on a
 * tile or badge.
 */
import { badge, tile } from '../base/frames';
import {
  bell,
  books,
  phoneWithMessage,
  speechBubbles,
  stepsToTheRight,
  towerBlocks,
  warningSign,
} from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * This blue is not one of the look's colours, so changing the look leaves these pictures as they
 * are.
 */
const blue = '#3b8ede';
const ink = { line: blue, paper: '#ffffff' };

/** Six tiles, 64 by 52, with their colours in the logo. */
const heartTiles = [
  ['M14.5 0v25H0V14.5A14.5 14.5 0 0 1 14.5 0z', '#853376'],
  ['M16.5 0A14.5 14.5 0 0 1 31 14.5V25H16.5z', '#ed6c24'],
  ['M47.5 0A14.5 14.5 0 0 0 33 14.5V25h14.5z', '#4dbbb8'],
  ['M49.5 0v25H64V14.5A14.5 14.5 0 0 0 49.5 0z', '#44a040'],
  ['M0 27h31v25C18 46 3 40 0 27z', '#fdc42d'],
  ['M64 27H33v25c13-6 28-12 31-25z', '#4489c9'],
];

/**
 * The colour doubles as the React key, which works while all six differ; two tiles of one colour
 * would need another key.
 */
const heart = heartTiles.map(([shape, colour]) => <path key={colour} fill={colour} d={shape} />);

/** For the app itself. */
export const icon = (
  <IconTile ground="#FFF" width={64} height={52}>
    {heart}
  </IconTile>
);

/**
 * The tile paths can be joined with nothing between them because each starts with an absolute M
 * and ends with z. Scaled by 1.844 they are 118 wide, and 21 + 59 puts the middle at 80. In the
 * logo the tiles reach down to 42 + 52 = 94, just above the lettering, which starts at 96.6, so a
 * taller emblem would run into it.
 */
export const sprites: SpriteMap = {
  notification: badge(blue, bell('#ffffff')),
  actionneeded: badge('#853376', warningSign('#ffffff')),
  onboardingcontact: tile('onboarding-contact', {}, speechBubbles(ink)),
  onboardinghallo: sprite(
    160,
    160,
    <path
      fill="#ffffff"
      transform="translate(21 33) scale(1.844)"
      d={heartTiles.map(([shape]) => shape).join('')}
    />,
  ),
  onboardingnaslag: tile('onboarding-naslag', { x: 18, y: 19 }, books(ink)),
  customerlogo: sprite(
    160,
    160,
    <>
      <g transform="translate(49 42)">{heart}</g>
      <path
        fill="#853376"
        d="M29.1 107.8c0-6.1-4.8-11.2-10.6-11.2-5.7 0-10.5 5.1-10.5 11.2 0 6.1 4.8 11.2 10.5 11.2 2.4 0 4.5-.9 6.3-2.2l2 1.8 2.1-2.7-1.8-1.7c1.3-1.8 2-4.1 2-6.4zM18.5 114.8c-3.3 0-6.1-3.2-6.1-7 0-3.8 2.8-7 6.1-7 3.4 0 6.2 3.2 6.2 7 0 1.2-.3 2.3-.8 3.4l-2.5-2.4-2.1 2.7 2.3 2.3c-.9.6-1.9 1-3.1 1zM42 119c5.3 0 9-4 9-9.7v-12.3h-4.3v12.1c0 3.3-1.9 5.7-4.7 5.7-2.8 0-4.7-2.4-4.7-5.7v-12.1h-4.3v12.3c0 5.7 3.7 9.7 9 9.7zM71.1 101.2v-4.2h-15.3v21.6h15.3v-4.2h-11v-4.7h10v-4.2h-10v-4.3zM80.1 114.4v-17.4h-4.2v21.6h14.1v-4.2zM98.4 114.4v-17.4h-4.3v21.6h14.2v-4.2zM127.2 118.6h4.8l-8.1-21.6h-4.8l-8 21.6h4.7l1.4-3.7h8.6zM118.6 111.3l2.9-7.9 3 7.9zM135.9 118.6h4.3v-14l9.6 14h4.2v-21.6h-4.2v14l-9.6-14h-4.3z"
      />
    </>,
  ),
  onboardingpassendaanbod: tile('onboarding-passend-aanbod', {}, towerBlocks(blue)),
  onboardingpushmeldingen: tile(
    'onboarding-pushmeldingen',
    { x: 18, y: 19, radius: 32 },
    phoneWithMessage(ink),
  ),
  onboardingvolgreacties: tile('onboarding-volg-reacties', {}, stepsToTheRight(blue)),
};
