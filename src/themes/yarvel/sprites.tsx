/*
 * Draws the theme's pictures around a word mark in two colours, and adds them to the set that
 * picturesOnTiles makes from the light blue. The caller gives the colour of the mark's first word,
 * which is white in onboardinghallo and black in customerlogo; the second word keeps one fixed
 * colour.
 */
import { badge, tile } from '../base/frames';
import { bell, stepsToTheRight, towerBlocks, warningSign } from '../base/glyphs';
import { picturesOnTiles } from '../base/onboardingPictures';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Equal to accent-01 in look.ts. The second word of the mark has #93A9BC, close to this but a
 * separate value.
 */
const blue = '#92AEBD';

/** One word in two colours, 151 by 16. */
const wordMark = (first: string) => (
  <>
    <path
      fill={first}
      d="M4.5 16v-5.7l-4.5-10.3h3.6l1.3 3.7q.3.9.6 1.7 .3.9.6 1.8h.1q.3-.9.6-1.8 .3-.8.6-1.7l1.4-3.7h3.5l-4.5 10.3v5.7zM12 16l4.6-16h4l4.7 16h-3.6l-.9-3.8h-4.5l-.9 3.8zM20.1 9.4l-.3-1.5q-.3-1.2-.6-2.6-.3-1.3-.6-2.6h-.1q-.2 1.3-.5 2.6-.3 1.4-.7 2.6l-.3 1.5zM26.9 16v-16h5.4q1.5 0 2.8.5 1.3.4 2.1 1.5 .8 1.1.8 3 0 1.8-.8 3-.7 1-1.9 1.6l3.4 6.4h-3.8l-2.8-5.8h-1.9v5.8zM30.2 7.4h1.8q1.3 0 2-.6 .7-.6.7-1.8 0-1.2-.7-1.7-.7-.4-2-.4h-1.8zM43.3 16l-4.4-16h3.6l1.7 7.5q.2.8.4 1.7 .2.8.4 1.7 .2.8.4 1.7h.1q.2-.9.4-1.7 .1-.9.3-1.7l.5-1.7 1.8-7.5h3.4l-4.5 16zM53.5 16v-16h9.3v3h-5.9v3.3h5v3h-5v3.7h6.1v3zM66 16v-16h3.3v13h5.9v3z"
    />
    <path
      fill="#93A9BC"
      d="M79 15.7l-2.7-15.4h3.5l1 7.2q.1 1.2.3 2.4 .1 1.2.2 2.5h.1q.2-1.3.4-2.5 .3-1.2.5-2.4l1.6-7.2h2.9l1.5 7.2q.3 1.2.5 2.4 .2 1.2.4 2.5h.1q.1-1.3.3-2.5 .1-1.2.3-2.4l1-7.2h3.3l-2.7 15.4h-4.3l-1.4-7q-.2-.9-.3-1.8-.1-.9-.2-1.8h-.1q-.1.9-.3 1.8-.1.9-.3 1.8l-1.4 7zM102.3 16q-2 0-3.6-1-1.5-.9-2.3-2.7-.9-1.8-.9-4.4 0-2.5.9-4.3 .8-1.7 2.3-2.7 1.6-.9 3.6-.9 2 0 3.5.9 1.5 1 2.3 2.7 .9 1.8.9 4.3 0 2.6-.9 4.4-.8 1.8-2.3 2.7-1.5 1-3.5 1zM102.3 13q1 0 1.7-.6 .8-.7 1.2-1.8 .4-1.1.4-2.7 0-1.5-.4-2.6-.4-1.1-1.2-1.7-.7-.6-1.7-.6-1 0-1.8.6-.7.6-1.1 1.7-.4 1.1-.4 2.6 0 1.6.4 2.7 .4 1.1 1.1 1.8 .8.6 1.8.6zM111.8 15.7v-15.4h3.5l3.8 7.6q.4.8.7 1.7 .4.8.7 1.8h.1q-.1-1.3-.2-2.8-.2-1.5-.2-2.8v-5.5h3.2v15.4h-3.5l-3.8-7.6q-.4-.8-.8-1.7-.3-.9-.7-1.8h-.1q.2 1.3.3 2.8 .2 1.5.2 2.8v5.5zM126.9 15.7v-15.4h9.3v2.9h-5.9v3.1h5v2.9h-5v3.6h6.1v2.9zM139.4 15.7v-15.4h3.5l3.8 7.6q.4.8.7 1.7 .4.8.7 1.8h.1q-.1-1.3-.2-2.8-.2-1.5-.2-2.8v-5.5h3.2v15.4h-3.5l-3.8-7.6q-.4-.8-.8-1.7-.3-.9-.7-1.8h-.1q.2 1.3.3 2.8 .2 1.5.2 2.8v5.5z"
    />
  </>
);

/**
 * The spread comes first so that an entry written below it replaces a picture of the same key. The
 * mark is placed by hand: in onboardinghallo its 151 units times 1.02 make 154, from x 4 to 158,
 * and its height of 16 runs from y 72 to 88, the middle of 160. In customerlogo it runs from y 27
 * to 43 of 70.
 */
export const sprites: SpriteMap = {
  ...picturesOnTiles(blue),
  notification: badge('#4A6475', bell('#FFF')),
  actionneeded: badge('#B3261E', warningSign('#FFF')),
  onboardinghallo: sprite(160, 160, <g transform="translate(4 72) scale(1.02 1)">{wordMark('#FFF')}</g>),
  customerlogo: sprite(160, 70, <g transform="translate(5 27)">{wordMark('#000')}</g>),
  onboardingpassendaanbod: tile('onboarding-passend-aanbod', { radius: 32 }, towerBlocks(blue)),
  onboardingvolgreacties: tile('onboarding-volg-reacties', { radius: 32 }, stepsToTheRight(blue)),
};
