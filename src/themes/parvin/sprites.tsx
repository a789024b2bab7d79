/*
 * Draws this customer's pictures around one emblem, a hollow white frame. Most onboarding pictures
 * put a shared glyph inside it through one helper, while the greeting and the header put the
 * lettering there instead. Nearly all of it is white, so it needs a darker ground behind it; the
 * header brings its own.
 */
import type { ReactNode } from 'react';
import { badge, scaled } from '../base/frames';
import { bell, euroCoin, hammerAndWrench, towerBlocks, twoVoices, warningSign } from '../base/glyphs';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/** The customer's emblem, 93 by 119: a frame with one corner cut off. */
const frame = (
  <path fill="#ffffff" fillRule="evenodd" d="M0 0h93v119H30.15L0 104.08zM7.1 7.1v92.6l24.7 12.2h54.1V7.1z" />
);

/**
 * Drawn in the frame's own coordinates, about 16 to 77 across and 28 to 79 down, inside the
 * opening. Keep both in the same group, so that one transform moves or scales them together.
 */
const wordMark = (
  <path
    fill="#ffffff"
    d="M18.7 50.7q-.1 0-.2-.2l-2.5-22q0-.1.1-.1h2.4q.1 0 .1.1l1.4 14.5 1.4-14.5q0-.1.1-.1h2q0 0 .1.1l1.4 14.5 1.4-14.5q0-.1.1-.1h2.4q.1 0 0 .1l-2.5 22q0 .1-.1.1 0 .1 0 .1h-2.6q-.1 0-.1-.2l-1.1-11.5-1.1 11.5q-.1.2-.1.2zM34.2 51q-1.2 0-2.1-.9-1-.9-1.6-2.3-.5-1.5-.5-3.2v-10.2q0-1.8.5-3.2 .6-1.5 1.6-2.3 1-.9 2.1-.9 1.2 0 2.1.9 .9.8 1.5 2.3 .6 1.4.6 3.2v10.2q0 1.7-.6 3.2-.5 1.4-1.5 2.3-.9.9-2.1.9zM34.2 47.1q.6 0 1.1-.8 .5-.8.5-1.7v-10.2q0-1.1-.5-1.8-.4-.8-1.1-.8-.7 0-1.1.8-.5.7-.5 1.8v10.2q0 1 .5 1.8 .4.7 1.1.7zM44 51q-1.1 0-2.1-.9-.9-.9-1.5-2.3-.6-1.5-.6-3.2v-10.2q0-1.8.6-3.2 .6-1.5 1.5-2.3 1-.9 2.1-.9 1.2 0 2.1.9 1 .8 1.6 2.3 .5 1.4.5 3.2v10.2q0 1.7-.5 3.2-.6 1.4-1.5 2.3-1 .9-2.2.9zM44 47.1q.7 0 1.2-.8 .4-.8.4-1.7v-10.2q0-1.1-.4-1.8-.5-.8-1.2-.8-.6 0-1.1.8-.5.7-.5 1.8v10.2q0 1 .5 1.8 .5.7 1.1.7zM50.1 50.7q-.2 0-.2-.2v-21.9q0-.2.2-.2h1.9l3.6 12.6-.1-12.4q0-.2.2-.2h2.1q.2 0 .2.2v21.9q0 .2-.1.2h-1.9l-3.7-11.8 .1 11.5q0 .3-.2.3zM16.1 79q-.1 0-.1-.2l.1-22.7q0-.1.1-.1h4.9q2.3 0 3.7 1.9 1.3 1.8 1.3 5 0 2.3-.7 4-.7 1.8-1.8 2.7-1.2.9-2.5.9h-2v8.3q0 .2-.1.2zM19.1 66.5h2q.8 0 1.4-1 .6-1 .6-2.6 0-1.3-.6-2.1-.5-.9-1.4-.9l-2 .1zM26.8 78.8l3.2-22.7q0-.1.1-.1h3.7q.1 0 .1.1l3.1 22.7q0 .2-.1.2h-2.9q-.1 0-.1-.2l-.3-2.4h-3.4l-.3 2.4q0 .2-.1.2h-2.9q-.1 0-.1-.2zM30.7 72.9h2.4l-1-9.3-.2-1.2-.1 1.2zM38.7 79q-.1 0-.1-.2l.1-22.7q0-.1.1-.1h5.1q1.4 0 2.6.9 1.1.9 1.8 2.3 .7 1.5.7 3.3 0 1.3-.3 2.2-.3 1-.6 1.7-.4.7-.7 1 1.3 2 1.3 4.7l.1 6.7q0 .2-.2.2h-2.8q-.1 0-.1-.1v-6.8q0-1.2-.7-2.1-.6-.9-1.6-.9h-1.7v9.7q0 .2-.1.2zM41.7 65.2h2.2q.8 0 1.4-.8 .6-.8.6-1.9 0-1-.6-1.8-.6-.7-1.4-.7h-2.2zM53.8 79q-.1 0-.1-.2l-3.6-22.7q0-.1.1-.1h2.9q.1 0 .1.1l2.1 15.2 2.1-15.2q0-.1.1-.1h2.9q.1 0 .1.1l-3.5 22.7q0 .2-.1.2zM62.1 79q-.1 0-.1-.2v-22.7q0-.1.1-.1h2.9q.1 0 .1.1v22.7q0 .2-.1.2zM67.6 79q-.2 0-.2-.2v-22.5q0-.3.2-.3h2.3l4.3 13-.1-12.7q0-.3.2-.3h2.5q.2 0 .2.3v22.5q0 .2-.1.2h-2.3l-4.4-12.2 .2 11.9q0 .3-.3.3z"
  />
);

/**
 * The frame's middle lands on (80.5, 80.5), from 34 + 93 / 2 and 21 + 119 / 2. The drawing is
 * placed by (80.5, 80), so moving the frame means changing that pair as well. The evenodd rule
 * leaves the frame's inner outline empty, and the drawing shows in that opening.
 */
const framed = (drawing: ReactNode) =>
  sprite(
    160,
    160,
    <>
      <g transform="translate(34 21)">{frame}</g>
      {scaled(0.66, drawing, [80.5, 80])}
    </>,
  );

/**
 * In the header 119 times .3025 is 36, the full height of the box. The dark shape comes first, as
 * the ground under the white lettering; its sides at 3 and 90 run beneath the frame's border,
 * which covers 0 to 7.1 and 85.9 to 93, so no gap shows between them. The greeting does without
 * the helper because its lettering must keep the frame's scale. The coin's paper is 'none', the
 * SVG value for no paint.
 */
export const sprites: SpriteMap = {
  notification: badge('#ffd044', bell('#ffffff'), [40.5, 40.5]),
  actionneeded: badge('#af3145', warningSign('#ffffff'), [38.5, 42.5]),
  onboardingcontact: framed(twoVoices('#ffffff')),
  onboardinghallo: sprite(
    160,
    160,
    <g transform="translate(33 21)">
      {frame}
      {wordMark}
    </g>,
  ),
  onboardingnaslag: framed(towerBlocks('#ffffff')),
  logoheader: sprite(
    188,
    36,
    <g transform="scale(.3025)">
      <path fill="#1a1919" d="M3 3h87v113H31L3 102z" />
      {frame}
      {wordMark}
    </g>,
  ),
  onboardinghuur: framed(euroCoin({ line: '#ffffff', paper: 'none' })),
  onboardingreparatie: framed(hammerAndWrench('#ffffff')),
};
