/*
 * Composes the pictures from one chevron path and a few shared glyphs. The helper around turns
 * copies of the chevron about the origin; the emblem sets four of them around a house, and
 * betweenChevrons sets two beside a drawing. Because the emblem is centred on the origin, each
 * place that shows it must first move it to its own middle, as the app icon, the greeting and the
 * header logo do.
 */
import type { ReactNode } from 'react';
import { badge, scaled } from '../base/frames';
import { bell, euroCoin, hammerAndWrench, lines, towerBlocks, twoVoices, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Repeats the primary colour of look.ts by hand, so a new brand blue has to be set in both places.
 */
const blue = '#006EC7';
/**
 * The same value as accent-01 in look.ts, again written out separately.
 */
const green = '#59BA96';
const black = '#000';

/** 40 by 46, pointing right. */
const chevron = 'M0 0h17l23 23-23 23H0l23-23z';

/** Chevrons that point outward, as far from the middle as given. */
const around = (reach: number, chevrons: [colour: string, angle: number][]) =>
  chevrons.map(([colour, angle]) => (
    <path key={angle} fill={colour} transform={`rotate(${angle}) translate(${reach - 40} -23)`} d={chevron} />
  ));

/** The customer's emblem, 140 by 140 around its middle: a house among four chevrons. */
const emblem = (
  <>
    {around(70, [
      [blue, -90],
      [green, 0],
      ['#C7C7C7', 90],
      ['#E53312', 180],
    ])}
    {lines(6, black, <path d="M-20 22V-4L0-22 20-4v26z" />)}
  </>
);

/**
 * With a reach of 80 the right chevron runs from 40 to 80 and, once moved to the middle, from 120
 * to 160, so its tip touches the picture's edge. The left one mirrors it from 40 down to 0, which
 * leaves 80 units clear for the drawing. The drawing stays outside the moved group, so it uses the
 * picture's own coordinates, and it paints over the chevrons. The angles in one call to around
 * must differ, as they serve as React keys.
 */
const betweenChevrons = (drawing: ReactNode) =>
  sprite(
    160,
    160,
    <>
      <g transform="translate(80 80)">
        {around(80, [
          [blue, 0],
          [blue, 180],
        ])}
      </g>
      {drawing}
    </>,
    onPlate(),
  );

/** For the app itself. */
export const icon = (
  <IconTile ground="#FFF" width={140} height={140}>
    <g transform="translate(70 70)">{emblem}</g>
  </IconTile>
);

/**
 * The header logo is fitted by its scales: the emblem's 140 units times .257 make just under 36,
 * the full height, which is why its middle goes to 18 18. A chevron at .23 is 9.2 wide, so the
 * blue one placed at 135.8 ends at 145, exactly the right edge. Changing either scale means
 * working out the positions again. The euro coin gets no paper colour, so whatever lies behind it
 * shows through, while the two badges set white glyphs on a coloured ground.
 */
export const sprites: SpriteMap = {
  notification: badge(blue, bell('#FFF'), [40.5, 40.5]),
  actionneeded: badge('#E53312', warningSign('#FFF'), [38.5, 42.5]),
  onboardingcontact: betweenChevrons(scaled(0.75, twoVoices(black))),
  onboardinghallo: sprite(160, 160, <g transform="translate(80 80)">{emblem}</g>, onPlate()),
  onboardingnaslag: betweenChevrons(scaled(0.87, towerBlocks(black))),
  logoheader: sprite(
    145,
    36,
    <>
      <g transform="translate(18 18) scale(.257)">{emblem}</g>
      <path d="M44 15.7h2.5v-11.9h-2.5zM52.6 14c-1.2 0-2-.9-2.2-2h6.6c0-3.3-1.7-5.3-4.4-5.3-2.6 0-4.6 1.9-4.6 4.6 0 2.7 2.1 4.6 4.7 4.6 1.3 0 2.8-.5 3.6-1.4l-1.4-1.4c-.6.5-1.5.9-2.3.9zM52.6 8.6c1.1 0 1.8.8 2 1.9h-4.2c.2-1.2 1.1-1.9 2.2-1.9zM64.9 3.8v4.3c-.7-.9-1.8-1.4-3-1.4-2.4 0-4 1.9-4 4.6 0 2.7 1.6 4.6 4 4.6 1.2 0 2.3-.5 3-1.4v1.2h2.5v-11.9zM62.6 13.8c-1.4 0-2.3-1-2.3-2.5 0-1.5.9-2.5 2.3-2.5 1.3 0 2.3 1 2.3 2.5 0 1.5-1 2.5-2.3 2.5zM71.9 8.5v-1.6h-2.5v8.8h2.5v-4.2c0-1.7 1.1-2.7 3-2.7v-2.1c-1.4 0-2.5.7-3 1.8zM77.5 5.7c.7 0 1.3-.6 1.3-1.4 0-.7-.6-1.3-1.3-1.3-.8 0-1.4.6-1.4 1.3 0 .8.6 1.4 1.4 1.4zM76.2 15.7h2.5v-8.8h-2.5zM84.9 15.9c1.4 0 2.6-.6 3.5-1.5l-1.7-1.4c-.4.5-1.1.8-1.8.8-1.3 0-2.4-1.2-2.4-2.5 0-1.4 1.1-2.5 2.4-2.5 .7 0 1.4.3 1.8.8l1.6-1.4c-.8-.9-2-1.5-3.4-1.5-2.6 0-4.8 2.1-4.8 4.6 0 2.5 2.2 4.6 4.8 4.6zM47.4 32.3c1.9 0 3.1-1 3.1-2.5 0-1.7-1.4-2.1-2.7-2.5-1.1-.2-1.5-.4-1.5-.8 0-.4.5-.7 1-.7 .7 0 1.6.3 2.2.8l.8-1.4c-.8-.6-1.9-1-3-1-1.8 0-2.9 1.1-2.9 2.5 0 1.6 1.2 2 2.7 2.4 .9.2 1.5.4 1.5.9 0 .4-.4.7-1.1.7-.8 0-1.8-.4-2.6-.9l-.9 1.3c.9.8 2.2 1.2 3.4 1.2zM55.1 24.2c-1.1 0-2.1.3-3.2.9l.7 1.4c.6-.3 1.3-.5 2-.5 1.3 0 1.8.7 1.8 1.5v.2c-.7-.3-1.4-.4-2-.4-1.7 0-3.1 1-3.1 2.5 0 1.5 1.2 2.5 2.8 2.5 .9 0 1.7-.3 2.3-1v.8h2.1v-4.6c0-2-1.4-3.3-3.4-3.3zM54.6 30.8c-.7 0-1.3-.4-1.3-1 0-.6.6-1.1 1.4-1.1 .6 0 1.2.1 1.7.3v.7c-.2.7-1 1.1-1.8 1.1zM69.1 24.2c-1.2 0-2.1.5-2.6 1.4-.4-.9-1.3-1.4-2.3-1.4-1 0-1.7.5-2.1 1.2v-1h-2.2v7.7h2.2v-4.6c0-.9.6-1.4 1.5-1.4 .8 0 1.3.6 1.3 1.5v4.5h2.1v-4.6c0-.9.6-1.4 1.5-1.4 .7 0 1.3.6 1.3 1.5v4.5h2.1v-4.9c0-1.7-1.3-3-2.8-3zM77 30.6c-1.1 0-1.8-.7-2-1.8h5.8c0-2.8-1.5-4.6-3.9-4.6-2.2 0-4 1.7-4 4 0 2.4 1.9 4.1 4.1 4.1 1.2 0 2.5-.5 3.1-1.2l-1.2-1.2c-.5.4-1.2.7-1.9.7zM76.9 25.9c1 0 1.6.7 1.8 1.6h-3.7c.2-.9 1-1.6 1.9-1.6zM86.3 24.2c-.9 0-1.8.5-2.3 1.2v-1h-2.1v7.7h2.1v-4.5c0-.9.7-1.5 1.6-1.5 .9 0 1.5.6 1.5 1.6v4.4h2.1v-4.9c0-1.7-1.2-3-2.9-3zM98.8 30.2c-.2.2-.4.3-.7.3-.4 0-.8-.4-.8-.9v-3.4h1.7v-1.8h-1.7v-2.1h-2v2.1h-1.1v1.8h1.1v3.7c0 1.4.9 2.4 2.3 2.4 .6 0 1.3-.3 1.7-.7zM105 24.2c-.9 0-1.8.5-2.2 1.2v-3.7h-2.2v10.4h2.2v-4.5c0-.9.6-1.5 1.5-1.5 .9 0 1.5.6 1.5 1.6v4.4h2.1v-4.9c0-1.7-1.2-3-2.9-3zM114.4 24.4v4.6c0 .8-.7 1.5-1.6 1.5-.9 0-1.5-.7-1.5-1.6v-4.5h-2.1v4.9c0 1.8 1.2 3 2.9 3 .9 0 1.8-.4 2.3-1.1v.9h2.1v-7.7zM119.2 23.4c.7 0 1.2-.6 1.2-1.2 0-.6-.5-1.2-1.2-1.2-.6 0-1.1.6-1.1 1.2 0 .6.5 1.2 1.1 1.2zM118.1 32.1h2.2v-7.7h-2.2zM124.9 32.3c1.9 0 3.1-1 3.1-2.5 0-1.7-1.5-2.1-2.8-2.5-1-.2-1.4-.4-1.4-.8 0-.4.4-.7 1-.7 .7 0 1.5.3 2.2.8l.8-1.4c-.9-.6-1.9-1-3-1-1.8 0-3 1.1-3 2.5 0 1.6 1.2 2 2.8 2.4 .8.2 1.4.4 1.4.9 0 .4-.3.7-1.1.7-.8 0-1.8-.4-2.6-.9l-.8 1.3c.9.8 2.2 1.2 3.4 1.2z" />
      <path fill={green} transform="translate(92 5.5) scale(.23)" d={chevron} />
      <path fill={blue} transform="translate(135.8 21.5) scale(.23)" d={chevron} />
    </>,
    onPlate(),
  ),
  onboardinghuur: betweenChevrons(scaled(0.95, euroCoin({ line: black, paper: 'none' }))),
  onboardingreparatie: betweenChevrons(scaled(0.9, hammerAndWrench(black))),
};
