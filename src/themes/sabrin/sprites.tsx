/*
 * Draws the pictures of this theme. The glyph and frame helpers supply the general shapes and take
 * their colours from here, while the emblem is drawn locally and used twice, on the welcome
 * picture and in the header. Its colours are arguments because the ring is navy under lime in one
 * place and lime under navy in the other. The hex values are literals, so a new colour in look.ts
 * does not reach these drawings.
 */
import { badge, framedIllustration } from '../form/frames';
import { bell, enlarged, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../form/glyphs';
import { sprite } from '../form/sprite';
import type { SpriteMap } from '../form/themeRecord';

/**
 * Same value as accent-01 in look.ts; the two have to be changed together to stay equal.
 */
const red = '#A60000';
/**
 * For glyphs that need two colours: the strokes and the fill between them.
 */
const ink = { line: red, paper: '#FAFAFA' };

/** The name in a ring of four arcs, 112 by 62.5. */
const emblem = (navy: string, arcs: [under: string, over: string]) => (
  <>
    {arcs.map((colour, index) => (
      <ellipse
        key={colour}
        cx="56"
        cy="31.25"
        rx={53 - index}
        ry={28.25 - index}
        fill="none"
        stroke={colour}
        strokeWidth={6 - 3 * index}
        pathLength="40"
        strokeDasharray="9 1"
        strokeDashoffset="4.5"
      />
    ))}
    <path
      fill={navy}
      d="M22.5 40.5c3.5 0 5.8-1.8 5.8-4.6c0-3.1-2.7-4-5.2-4.6c-1.9-.5-2.7-.8-2.7-1.5c0-.8 .8-1.4 1.9-1.4c1.3 0 2.9 .7 4.1 1.5l1.5-2.6c-1.6-1.1-3.6-1.8-5.6-1.8c-3.4 0-5.6 2-5.6 4.7c0 2.8 2.2 3.6 5.2 4.3c1.6 .4 2.7 .8 2.7 1.7c0 .9-.7 1.4-2 1.4c-1.6 0-3.5-.7-5-1.8l-1.6 2.6c1.7 1.4 4.2 2.1 6.5 2.1zM36.9 25.5c-2 0-4 .6-6 1.6l1.3 2.7c1.2-.6 2.4-1 3.8-1c2.3 0 3.3 1.3 3.3 2.8v.3c-1.2-.5-2.5-.7-3.7-.7c-3.3 0-5.9 1.9-5.9 4.8c0 2.7 2.3 4.5 5.3 4.5c1.6 0 3.3-.6 4.3-1.7v1.4h3.9v-8.6c0-3.7-2.6-6.1-6.3-6.1zM36 37.7c-1.4 0-2.5-.7-2.5-1.9c0-1.1 1.2-2 2.7-2c1.1 0 2.2 .2 3.1 .6v1.3c-.3 1.3-1.8 2-3.3 2zM55.1 25.5c-2 0-3.7 .9-4.9 2.4v-7.1h-4v19.4h4v-2c1.2 1.5 2.9 2.3 4.9 2.3c3.8 0 6.5-3.1 6.5-7.5c0-4.4-2.7-7.5-6.5-7.5zM53.9 37.1c-2.2 0-3.7-1.7-3.7-4.1c0-2.4 1.5-4.1 3.7-4.1c2.2 0 3.8 1.7 3.8 4.1c0 2.4-1.6 4.1-3.8 4.1zM68 28.5v-2.6h-4v14.3h4v-6.8c0-2.7 2-4.5 5-4.5v-3.4c-2.2 0-4 1.2-5 3zM77.2 23.9c1.2 0 2.2-1 2.2-2.2c0-1.2-1-2.2-2.2-2.2c-1.3 0-2.2 1-2.2 2.2c0 1.2 .9 2.2 2.2 2.2zM75.1 40.2h4.1v-14.3h-4.1zM90.7 25.5c-1.9 0-3.5 .9-4.3 2.1v-1.7h-4.1v14.3h4.1v-8.5c0-1.5 1.3-2.8 3-2.8c1.6 0 2.7 1.3 2.7 3v8.3h3.9v-9.1c0-3.3-2.2-5.6-5.3-5.6z"
    />
  </>
);

/**
 * The emblem's wider ellipse has radius 53 and stroke 6, so it ends at 53 + 3 = 56, half of the
 * 112 width. With pathLength 40, a dash of 9 and a gap of 1 repeat four times; the offset of 4.5
 * starts halfway into a dash, which puts the gaps around 5, 15, 25 and 35. In the header, .572
 * brings the height of 62.5 to 35.75, inside 36. The white ellipse there comes first, because the
 * ring has no fill of its own.
 */
export const sprites: SpriteMap = {
  notification: badge('#CAD506', bell('#1A3052')),
  actionneeded: badge(red, warningSign('white')),
  onboardingcontact: framedIllustration('108_2618', speechBubbles(ink)),
  onboardinghallo: framedIllustration(
    '108_2615',
    <g transform="translate(24 49)">{emblem('#1B3255', ['#1A3053', '#CAD506'])}</g>,
  ),
  onboardingnaslag: framedIllustration('108_2616', houseAndFlats(ink)),
  logoheader: sprite(
    188,
    36,
    <>
      <path
        fill="white"
        d="M74.3 21.6h1.6l1.8-5.1l1.7 5.1h1.7l2.2-7.5h-1.7l-1.4 5.1l-1.7-5.1h-1.7l-1.7 5.1l-1.3-5.1h-1.8zM87.5 21.8c2.2 0 4-1.8 4-3.9c0-2.1-1.8-3.9-4-3.9c-2.1 0-4 1.8-4 3.9c0 2.1 1.9 3.9 4 3.9zM87.5 20.3c-1.2 0-2.3-1.1-2.3-2.4c0-1.3 1.1-2.4 2.3-2.4c1.3 0 2.4 1.1 2.4 2.4c0 1.3-1.1 2.4-2.4 2.4zM92.7 21.6h1.6v-4.8l3.6 4.8h1.6v-7.5h-1.6v4.9l-3.6-4.9h-1.6zM106.8 15.6v-1.5h-5.7v7.5h5.7v-1.4h-4.1v-1.7h3.7v-1.4h-3.7v-1.5zM108.2 21.6h1.6v-4.8l3.6 4.8h1.6v-7.5h-1.6v4.9l-3.6-4.9h-1.6zM119.5 21.6h1.6v-4.6l2.3 4.2l2.4-4.2v4.6h1.6v-7.5h-1.6l-2.4 4.3l-2.3-4.3h-1.6zM134.7 15.6v-1.5h-5.8v7.5h5.8v-1.4h-4.2v-1.7h3.8v-1.4h-3.8v-1.5zM138 21.6h1.6v-6h2.3v-1.5h-6.3v1.5h2.4zM148.8 21.8c1.9 0 3-1 3-2.4c0-1.4-1.1-1.9-2.7-2.2c-1.2-.3-1.6-.5-1.6-1c0-.5 .4-.8 1.1-.8c.7 0 1.4 .3 2.1 .8l.9-1.2c-.8-.6-1.8-1-3-1c-1.6 0-2.8 .9-2.8 2.3c0 1.5 1.2 1.9 2.8 2.3c1.1 .3 1.5 .4 1.5 1c0 .4-.4 .8-1.2 .8c-.9 0-1.7-.4-2.5-1l-.9 1.1c.9 .8 2 1.3 3.3 1.3zM158.2 21.6h1.8l-3.1-7.5h-1.8l-3 7.5h1.8l.5-1.3h3.3zM154.9 19.1l1.1-2.7l1.1 2.7zM161 21.6h4c1.4 0 2.4-.8 2.4-2c0-.8-.5-1.5-1.4-1.9c.7-.4 1.1-.9 1.1-1.7c0-1.1-.9-1.9-2.3-1.9h-3.8zM162.6 17.2v-1.7h1.8c.6 0 1 .4 1 .8c0 .5-.4 .9-1 .9zM162.6 20.2v-1.8h2.1c.6 0 1.1 .4 1.1 .9c0 .6-.5 .9-1.1 .9zM174.8 16.7c0-1.5-1.2-2.6-2.8-2.6h-3.4v7.5h1.6v-2.4h1l1.7 2.4h1.8l-1.8-2.5c1.1-.4 1.9-1.3 1.9-2.4zM170.2 15.6h1.6c.8 0 1.3 .4 1.3 1.1c0 .6-.5 1-1.3 1h-1.6zM176 21.6h1.6v-7.5h-1.6zM179.2 21.6h1.6v-4.8l3.6 4.8h1.6v-7.5h-1.6v4.9l-3.6-4.9h-1.6z"
      />
      <g transform="scale(.572)">
        <ellipse cx="56" cy="31.25" rx="56" ry="31.25" fill="white" />
        {emblem('#1B3255', ['#CAD500', '#1B3255'])}
      </g>
    </>,
  ),
  onboardinghuur: framedIllustration('108_2617', enlarged(euroCoin(ink))),
  onboardingreparatie: framedIllustration('108_2619', enlarged(tools(ink))),
};
