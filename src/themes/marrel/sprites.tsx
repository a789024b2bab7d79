/*
 * Starts from shared pictures on framed discs and replaces or adds the customer's own. The emblem
 * is built from a table of small tiles, each with its shape, colour, place and angle, and then
 * serves the app icon, the greeting and the header logo at different scales.
 */
import { badge, framedIllustration } from '../base/frames';
import { bell, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { picturesOnFramedDiscs } from '../base/onboardingPictures';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * These four colours repeat primary, accent-01, accent-02 and accent-03 of look.ts, in that order,
 * and have to be changed along with them.
 */
const green = '#00723F';
const orange = '#F37021';
const pink = '#F6978F';
const lime = '#D7DF23';

/**
 * Drawn around the origin, from -2.95 to 2.95 each way, so that a rotation turns the tile in
 * place.
 */
const square = 'M-2.95-2.95h5.9v5.9h-5.9z';
/**
 * The origin is the centre of gravity: the heights of the corners, -4.2, 2.1 and 2.1, add up to 0.
 * Turning it by 180 degrees therefore flips the tile without shifting it.
 */
const triangle = 'M0-4.2 3.6 2.1H-3.6z';

/** The customer's emblem, 32.5 by 32.8: loose rows of tiles, each turned by its own angle. */
const tiles: [shape: string, colour: string, x: number, y: number, angle: number][] = [
  [square, orange, 12.2, 3.7, 16],
  [triangle, green, 20.8, 4.6, 8],
  [triangle, lime, 4.2, 12.4, -20],
  [square, pink, 12.4, 12.2, 14],
  [square, lime, 20.6, 12, 18],
  [triangle, orange, 28.6, 12.8, 32],
  [square, green, 3.8, 20.6, 13],
  [triangle, pink, 12, 21.2, -12],
  [square, orange, 20.4, 20.4, 15],
  [square, pink, 28.8, 20.2, 17],
  [triangle, lime, 12.4, 29.6, 24],
  [triangle, green, 20.8, 28.8, 180],
];
/**
 * The rotation is applied before the move, so x and y stay the tile's middle at any angle. The
 * position is also the React key, which means no two tiles may share the same x and y.
 */
const emblem = tiles.map(([shape, colour, x, y, angle]) => (
  <path key={`${x} ${y}`} fill={colour} transform={`translate(${x} ${y}) rotate(${angle})`} d={shape} />
));

/** For the app itself. */
export const icon = (
  <IconTile ground="#FFF" width={32.5} height={32.8}>
    {emblem}
  </IconTile>
);

/**
 * The spread has to come first, or the shared pictures would replace the ones set below it. For
 * the greeting, 32.5 by 32.8 times 2.86 is about 93 by 93.8, so a start at 34 32.9 puts the middle
 * near 80.5 79.8. In the header the emblem moves down by 1 and ends at 33.8, inside the height of
 * 36.
 */
export const sprites: SpriteMap = {
  ...picturesOnFramedDiscs(green, 2),
  notification: badge(green, bell('white')),
  actionneeded: badge('#B3261E', warningSign('white')),
  onboardinghallo: framedIllustration(
    'onboarding-hallo',
    <g transform="translate(34 32.9) scale(2.86)">{emblem}</g>,
  ),
  logoheader: sprite(
    188,
    36,
    <>
      <g transform="translate(0 1)">{emblem}</g>
      <path d="M41.7 24.1h2.5v-9l4.6 8.2 4.6-8.2v9h2.5v-13.5h-2.5l-4.6 8.2-4.6-8.2h-2.5zM64.2 13.7c-1.3 0-2.7.4-4.2 1.1l.9 1.6c.9-.4 1.8-.7 2.8-.7 1.9 0 2.6 1.1 2.6 2.3v.2c-1-.3-2-.5-2.9-.5-2.4 0-4.3 1.4-4.3 3.4 0 1.9 1.7 3.2 3.9 3.2 1.2 0 2.5-.5 3.3-1.4v1.2h2.4v-6.1c0-2.6-1.7-4.3-4.5-4.3zM63.5 22.6c-1.1 0-2-.6-2-1.6 0-1 1-1.6 2.2-1.6 .9 0 1.8.1 2.6.3v1.2c-.3 1.1-1.6 1.7-2.8 1.7zM74.4 15.9v-1.9h-2.4v10.1h2.4v-5.1c0-2 1.5-3.2 3.8-3.2v-2.1c-1.7 0-3.1.9-3.8 2.2zM83.5 15.9v-1.9h-2.5v10.1h2.5v-5.1c0-2 1.5-3.2 3.7-3.2v-2.1c-1.7 0-3 .9-3.7 2.2zM94.9 22.4c-1.6 0-2.7-1.1-3-2.7h8.1c0-3.7-1.9-6-5.1-6-3 0-5.3 2.2-5.3 5.3 0 3.1 2.4 5.3 5.4 5.3 1.5 0 3.4-.6 4.3-1.6l-1.4-1.4c-.7.7-1.9 1.1-3 1.1zM94.9 15.6c1.6 0 2.5 1.1 2.7 2.5h-5.6c.3-1.5 1.4-2.5 2.9-2.5zM103 24.1h2.4v-13.7h-2.4zM119.7 24.1h2.5l3.5-10 3.5 10h2.5l4.4-13.5h-2.8l-3 9.7-3.2-9.7h-2.8l-3.3 9.7-2.9-9.7h-2.8zM144.2 24.3c3 0 5.6-2.4 5.6-5.3 0-2.9-2.6-5.3-5.6-5.3-3.1 0-5.6 2.4-5.6 5.3 0 2.9 2.5 5.3 5.6 5.3zM144.2 22.3c-1.8 0-3.2-1.5-3.2-3.3 0-1.8 1.4-3.2 3.2-3.2 1.7 0 3.1 1.4 3.1 3.2 0 1.8-1.4 3.3-3.1 3.3zM158.4 13.7c-1.4 0-2.6.6-3.3 1.6v-1.3h-2.4v10.1h2.4v-6.2c0-1.2 1.2-2.1 2.6-2.1 1.3 0 2.2.9 2.2 2.3v6h2.4v-6.5c0-2.3-1.6-3.9-3.9-3.9zM170.5 22.4c-1.7 0-2.8-1.1-3.1-2.7h8.1c0-3.7-1.9-6-5.1-6-3 0-5.3 2.2-5.3 5.3 0 3.1 2.4 5.3 5.4 5.3 1.5 0 3.4-.6 4.3-1.6l-1.4-1.4c-.7.7-1.9 1.1-2.9 1.1zM170.4 15.6c1.6 0 2.5 1.1 2.7 2.5h-5.6c.3-1.5 1.4-2.5 2.9-2.5zM184.1 13.7c-1.4 0-2.6.6-3.2 1.6v-1.3h-2.5v10.1h2.5v-6.2c0-1.2 1.1-2.1 2.5-2.1 1.3 0 2.2.9 2.2 2.3v6h2.4v-6.5c0-2.3-1.6-3.9-3.9-3.9z" />
    </>,
    onPlate(),
  ),
};
