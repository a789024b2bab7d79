/*
 * Draws the sprite map in red on white discs, with an emblem of five figures for the app icon, the
 * welcome picture and the header logo. The emblem is drawn around the origin, so whoever uses it
 * must move it into place, and it takes two colours: one for the centre and the upright figure,
 * whose angle 0 counts as false, and one for the four turned figures.
 */
import type { ReactNode } from 'react';
import { badge, illustration } from '../base/frames';
import { bell, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Equals the primary colour in the look. The emblem has a red of its own, #E42313, which does not
 * follow this one.
 */
const red = '#E5110C';
const ink = { line: red, paper: '#FFF' };

/**
 * Only the left edge of the disc varies between pictures: with x = 20.962 its centre is 20.962 +
 * 59.407 = 80.369, and y puts it at 79.5. The percentages form a box around it with equal room
 * left and right (100 + 2 × 30.7 = 161.4), but more below, 42%, than above, 19.9%.
 */
const onDisc = (id: string, x: number, drawing: ReactNode) =>
  illustration(id, '#FFF', drawing, <rect x={x} y="20.5" width="118.814" height="118" rx="59" />, {
    x: '-30.7%',
    y: '-19.9%',
    width: '161.4%',
    height: '161.9%',
  });

/** Five people around one point, 90 by 86. The figure stands below the point; the others are turned. */
const emblem = (own: string, others: string) => (
  <g transform="translate(0 3)">
    <circle r="5" fill={own} />
    {[0, 72, 144, 216, 288].map((angle) => (
      <path
        key={angle}
        fill={angle ? others : own}
        transform={`rotate(${angle})`}
        d="M0 8a6 6 0 0 1 6 6c0 2-1 4-2.5 5 4 1 6.5 3.5 7.5 7.5L14 40H7L0 27l-7 13h-7l3-13.5c1-4 3.5-6.5 7.5-7.5C-5 18-6 16-6 14a6 6 0 0 1 6-6z"
      />
    ))}
  </g>
);

/** For the app itself. */
export const icon = (
  <IconTile ground="#FFF" width={90} height={86}>
    <g transform="translate(45 43)">{emblem('#E42313', '#009FE3')}</g>
  </IconTile>
);

/**
 * The welcome picture needs a larger disc than onDisc gives, so it calls illustration itself. Its
 * emblem is moved to (80, 79.5), which is also the disc's centre: 14.552 + 65.449 and 14.5 + 65.
 * Move one and the other must follow. In the header both emblem colours are white, as is the
 * lettering, and no plate is passed, so the logo shows only on a coloured ground.
 */
export const sprites: SpriteMap = {
  notification: badge('#009EE3', bell('#FFF'), [40.5, 40.5]),
  actionneeded: badge(red, warningSign('#FFF'), [38.5, 42.5]),
  onboardingcontact: onDisc('onboarding-contact', 20.962, speechBubbles(ink)),
  onboardinghallo: illustration(
    'onboarding-hallo',
    '#FFF',
    <g transform="translate(80 79.5) scale(1.09)">{emblem('#E42313', '#009FE3')}</g>,
    <rect x="14.552" y="14.5" width="130.897" height="130" rx="65" />,
    { x: '-27.9%', y: '-18.1%', width: '155.8%', height: '156.2%' },
  ),
  onboardingnaslag: onDisc('onboarding-woonzaken', 20.485, houseAndFlats(ink)),
  logoheader: sprite(
    188,
    36,
    <>
      <g transform="translate(22.25 12.5) scale(.317)">{emblem('#FFF', '#FFF')}</g>
      <path
        fill="#FFF"
        d="M2.7 28.7c0-.5 .3-.8 .6-.8 .3 0 .6 .1 .7 .2l.4-1.2c-.4-.3-1-.6-1.5-.6-1.2 0-2 .9-2 2.1v.6h-.9v1.6h.9v5.2h1.8v-5.2h1.5v-1.6h-1.5M8.2 34.5c-.9 0-1.5-.6-1.7-1.6h5c0-2.5-1.3-4-3.3-4-2 0-3.5 1.5-3.5 3.5 0 2.1 1.6 3.6 3.6 3.6 .9 0 2.1-.4 2.7-1.1l-1.1-1.1c-.4 .4-1.1 .7-1.7 .7M8.2 30.4c.8 0 1.3 .5 1.5 1.4h-3.2c.2-.9 .8-1.4 1.7-1.4M16.4 28.9c-.9 0-1.6 .4-2 1v-.9h-1.9v6.8h1.9v-4c0-.7 .6-1.3 1.4-1.3 .7 0 1.2 .6 1.2 1.4v3.9h1.8v-4.3c0-1.6-1-2.6-2.4-2.6M24 28.9c-.8 0-1.6 .4-2 1v-.9h-1.9v6.8h1.9v-4c0-.7 .6-1.3 1.4-1.3 .8 0 1.3 .6 1.3 1.4v3.9h1.8v-4.3c0-1.6-1-2.6-2.5-2.6M28.7 28.1c.6 0 1.1-.5 1.1-1.1 0-.5-.5-1-1.1-1-.5 0-1 .5-1 1 0 .6 .5 1.1 1 1.1M27.8 35.8h1.9v-6.8h-1.9M34.3 36c1.1 0 2-.5 2.7-1.2l-1.3-1.1c-.3 .4-.8 .7-1.4 .7-.9 0-1.8-.9-1.8-2 0-1 .9-1.9 1.8-1.9 .5 0 1.1 .2 1.4 .6l1.2-1.1c-.6-.7-1.5-1.1-2.6-1.1-1.9 0-3.6 1.6-3.6 3.5 0 2 1.7 3.6 3.6 3.6M38 35.8h1.9v-1.6l.8-.9 1.6 2.5h2.2l-2.6-3.8 2.6-3h-2.2l-2.4 3v-5.4h-1.9"
      />
    </>,
  ),
  onboardinghuur: onDisc('onboarding-geldzaken', 20.224, euroCoin(ink)),
  onboardingreparatie: onDisc('onboarding-reparatie', 20.701, tools(ink)),
};
