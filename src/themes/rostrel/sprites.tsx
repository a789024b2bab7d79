/*
 * Draws this customer's pictures, most of them as a white drawing on a red balloon in the shape of
 * a house. A helper paints the balloon first and the drawing over it, and can shift the balloon
 * alone by a unit or so to sit better behind a given drawing. The logo uses the same balloon, made
 * small beside the name, so a change to that path shows in nearly every picture.
 */
import type { ReactNode } from 'react';
import { badge, scaled } from '../base/frames';
import { bell, ringingBell, stepsToTheRight, twoVoices, warningSign } from '../base/glyphs';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Also accent-02 in the look, repeated here as a literal. It colours the balloon and both badges,
 * and serves as the paper of the ringing bell, so that the bell's paper matches the balloon behind
 * it.
 */
const red = '#ea5160';
const white = '#ffffff';

/** A house that speaks, 94 by 138 from (33, 10). */
const houseBalloon = (
  <path
    fill={red}
    d="M79.5 10 125 54.5c2.4 2.4.8 6.5-2.6 6.5H117v51a6 6 0 0 1-6 6H63l-22 30V61h-4.7c-3.4 0-5-4.1-2.6-6.5z"
  />
);

/** A picture in its own pixels: another size shows more or less of it. */
const inBalloon = (drawing: ReactNode, shift = 0) =>
  sprite(
    160,
    160,
    <>
      <g transform={`translate(${shift} ${shift})`}>{houseBalloon}</g>
      {drawing}
    </>,
    { viewBox: undefined, overflow: undefined },
  );

/**
 * Unshifted, the balloon's middle is (80, 79), from 33 + 47 and 10 + 69, and the circle of
 * onboardingnaslag is centred there; the dot of its question mark is a line .1 long that the round
 * caps turn into a spot 4 wide. In the logo the transforms work from right to left: the balloon's
 * corner is brought to the origin, shrunk to .33 and set at (115, 40), so it reaches to about 146
 * across and 85.5 down. The small white letters must follow it, or it would cover them.
 */
export const sprites: SpriteMap = {
  notification: badge(red, bell(white)),
  actionneeded: badge(red, warningSign(white)),
  onboardingcontact: inBalloon(scaled(0.75, twoVoices(white))),
  onboardinghallo: inBalloon(
    <path
      fill={white}
      d="M55.2 71.6v-5h-6.4v26.8h6.4v-12.8c0-5 3-8.2 7.8-8.2v-6.4c-3.5 0-6.3 2.2-7.8 5.6zM77.4 94c6.8 0 12.4-6.3 12.4-14 0-7.7-5.6-14-12.4-14-6.8 0-12.4 6.3-12.4 14 0 7.7 5.6 14 12.4 14zM77.4 87.6c-3.4 0-6.2-3.4-6.2-7.6 0-4.2 2.8-7.6 6.2-7.6 3.4 0 6.2 3.4 6.2 7.6 0 4.2-2.8 7.6-6.2 7.6zM102 94c5.6 0 9.3-3.4 9.3-8.6 0-5.9-4.3-7.4-8.3-8.6-3-1-4.3-1.4-4.3-2.9 0-1.5 1.3-2.5 3-2.5 2.1 0 4.6 1.2 6.6 2.8l2.4-4.9c-2.6-2-5.7-3.3-9-3.3-5.3 0-8.8 3.6-8.8 8.7 0 5.3 3.6 6.8 8.3 8.1 2.4.7 4.3 1.5 4.3 3.2 0 1.5-1.2 2.5-3.3 2.5-2.4 0-5.4-1.3-7.8-3.3l-2.6 4.8c2.8 2.6 6.6 4 10.2 4z"
    />,
    1,
  ),
  onboardingnaslag: inBalloon(
    <g fill="none" stroke={white} strokeWidth="4" strokeLinecap="round">
      <circle cx="80" cy="79" r="24" />
      <path d="M72.5 73a7.5 7.5 0 1 1 11 6.6c-2.5 1.4-3.5 2.9-3.5 5.4M80 92v.1" />
    </g>,
  ),
  customerlogo: sprite(
    160,
    160,
    <>
      <path
        fill="#003d4f"
        d="M5.4 65.3v-4.6h-5.4v24.7h5.4v-11.8c0-4.6 2.5-7.6 6.5-7.6v-5.9c-2.9 0-5.2 2-6.5 5.2zM24.1 86c5.7 0 10.4-5.8 10.4-13 0-7.1-4.7-12.9-10.4-12.9-5.7 0-10.4 5.8-10.4 12.9 0 7.2 4.7 13 10.4 13zM24.1 80.1c-2.9 0-5.2-3.2-5.2-7.1 0-3.8 2.3-7 5.2-7 2.9 0 5.2 3.2 5.2 7 0 3.9-2.3 7.1-5.2 7.1zM44.8 86c4.7 0 7.8-3.1 7.8-8 0-5.4-3.6-6.8-6.9-7.9-2.6-.9-3.7-1.3-3.7-2.7 0-1.3 1.1-2.2 2.6-2.2 1.8 0 3.8 1.1 5.5 2.5l2-4.5c-2.1-1.8-4.8-3.1-7.5-3.1-4.5 0-7.5 3.4-7.5 8.1 0 4.8 3 6.2 7 7.5 2.1.6 3.6 1.3 3.6 2.9 0 1.4-.9 2.3-2.8 2.3-2 0-4.5-1.2-6.5-3l-2.2 4.4c2.4 2.4 5.6 3.7 8.6 3.7zM65.9 79.3c-.3.5-1 .8-1.8.8-1 0-1.8-1.1-1.8-2.8v-11h4.2v-5.6h-4.2v-6.8h-5.2v6.8h-2.6v5.6h2.6v12.1c0 4.5 2.4 7.6 5.8 7.6 1.5 0 3.2-.9 4.3-2.2zM75.7 65.3v-4.6h-5.4v24.7h5.4v-11.8c0-4.6 2.5-7.6 6.5-7.6v-5.9c-2.9 0-5.3 2-6.5 5.2zM94 80.6c-2.6 0-4.4-2.3-4.9-5.7h14.4c0-9.2-3.6-14.8-9.6-14.8-5.6 0-9.9 5.4-9.9 12.9 0 7.6 4.5 13 10.2 13 2.8 0 6.1-1.5 7.8-3.8l-3-4c-1.2 1.4-3.2 2.4-5 2.4zM94 65.5c2.4 0 3.9 2.2 4.4 5.2h-9.2c.5-3.1 2.4-5.2 4.8-5.2zM106.6 85.4h5.4v-33.4h-5.4zM75.4 115.5h3.3l2.4-13.8 2.4 13.8h3.3l4.4-22h-3.6l-2.4 13.7-2.6-13.7h-3l-2.6 13.7-2.4-13.7h-3.6zM99.3 116c3.8 0 7-5.2 7-11.5 0-6.4-3.2-11.5-7-11.5-3.9 0-7.1 5.1-7.1 11.5 0 6.3 3.2 11.5 7.1 11.5zM99.3 110.8c-2 0-3.6-2.9-3.6-6.3 0-3.5 1.6-6.3 3.6-6.3 1.9 0 3.5 2.8 3.5 6.3 0 3.4-1.6 6.3-3.5 6.3zM115.9 93c-1.7 0-3.1 1.3-3.9 3.2v-2.7h-3.7v22h3.7v-13c0-2.4 1.2-4.3 2.7-4.3 1.5 0 2.5 1.9 2.5 4.6v12.7h3.5v-14c0-5-2-8.5-4.8-8.5zM129.3 111.2c-1.8 0-3-2.1-3.3-5.1h9.7c0-8.1-2.4-13.1-6.5-13.1-3.7 0-6.7 4.8-6.7 11.4 0 6.8 3.1 11.6 6.9 11.6 1.9 0 4.2-1.4 5.3-3.4l-2-3.6c-.9 1.3-2.2 2.2-3.4 2.2zM129.3 97.8c1.6 0 2.6 1.9 2.9 4.6h-6.2c.4-2.8 1.6-4.6 3.3-4.6zM145.2 93c-1.7 0-3.1 1.3-3.9 3.2v-2.7h-3.6v22h3.6v-13c0-2.4 1.2-4.3 2.7-4.3 1.5 0 2.5 1.9 2.5 4.6v12.7h3.5v-14c0-5-2-8.5-4.8-8.5z"
      />
      <g transform="translate(115 40) scale(.33) translate(-32.6 -10)">{houseBalloon}</g>
      <path
        fill={white}
        d="M127.7 61.5c-1.1 0-2.1.5-2.7 1.2v-3.9h-2.5v11.2h2.5v-4.9c0-.9.9-1.6 1.9-1.6 1 0 1.7.7 1.7 1.7v4.8h2.5v-5.3c0-1.9-1.4-3.2-3.4-3.2zM134.1 60.5c.8 0 1.4-.5 1.4-1.2 0-.7-.6-1.3-1.4-1.3-.8 0-1.4.6-1.4 1.3 0 .7.6 1.2 1.4 1.2zM132.8 70h2.6v-8.3h-2.6z"
      />
    </>,
  ),
  onboardingpassendaanbod: inBalloon(
    <path
      fill="none"
      stroke={white}
      strokeWidth="4"
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M52 76 80 50l28 26M59 71v29h42V71M73 100V84h14v16"
    />,
  ),
  onboardingpushmeldingen: inBalloon(scaled(0.64, ringingBell({ line: white, paper: red })), 1),
  onboardingvolgreacties: inBalloon(scaled(0.8, stepsToTheRight(white))),
};
