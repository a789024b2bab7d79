/*
 * Draws the onboarding pictures as white outlines through pictogram, which fixes them all at 160
 * by 160. Some shapes come from the shared glyphs, while the house and the coins are drawn in
 * place. The two badges bring their own ground colour, and the header logo is a near-black path of
 * letter outlines with plate options from onPlate.
 */
import type { ReactNode } from 'react';
import { badge } from '../base/frames';
import { bell, hammerAndWrench, towerBlocks, twoVoices, warningSign } from '../base/glyphs';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/** White lines without a ground: they stand on the app's own background. */
const pictogram = (drawing: ReactNode) => sprite(160, 160, drawing);

/**
 * The house is symmetrical about x 80, from 44.9 to 115.1, and its left roof slope is not written
 * out: the closing z draws it from 47.5 69 back to the ridge at 76 43.5. The coin's side starts
 * and ends at 47 75 and 113 75, the outer ends of the ellipse with radius 33 around 80 75, so the
 * ellipse and the path must be moved or resized together.
 */
export const sprites: SpriteMap = {
  notification: badge('#179FE3', bell('#FFF'), [40.5, 40.5]),
  actionneeded: badge('#D0021B', warningSign('#FFF'), [40.5, 40.5]),
  onboardingcontact: pictogram(twoVoices('#FFF')),
  onboardinghallo: pictogram(
    <path
      fill="none"
      stroke="#FFF"
      strokeWidth="3.818"
      d="M76 43.5a6 6 0 0 1 8 0L112.5 69q2.6 2.3 2.6 6v36a7 7 0 0 1-7 7H51.9a7 7 0 0 1-7-7V75q0-3.7 2.6-6z"
    />,
  ),
  onboardingnaslag: pictogram(towerBlocks('#FFF')),
  logoheader: sprite(
    188,
    36,
    <path
      fill="#010101"
      d="M0 27.9h4.4v-18.9h-4.4M18.3 13.9v8.3c0 1.5-1.4 2.7-3.3 2.7-1.7 0-3-1.2-3-2.9v-8.1h-4.3v8.9c0 3.2 2.4 5.4 5.9 5.4 2 0 3.8-.8 4.7-2.1v1.8h4.5v-14M35.4 13.6c-2.1 0-3.8 .8-4.8 2v-1.7h-4.4v14h4.4v-8.3c0-1.5 1.5-2.7 3.3-2.7 1.8 0 3 1.2 3 2.9v8.1h4.3v-8.9c0-3.2-2.4-5.4-5.8-5.4M56 9v6.9c-1.2-1.4-3.1-2.3-5.3-2.3-4.2 0-7.2 3-7.2 7.3 0 4.3 3 7.3 7.2 7.3 2.2 0 4.1-.9 5.3-2.3v2h4.5v-18.9M52 24.9c-2.4 0-4.2-1.7-4.2-4 0-2.3 1.8-4 4.2-4 2.4 0 4 1.7 4 4 0 2.3-1.6 4-4 4M71.4 25.1c-2.1 0-3.6-1.3-4-3.2h11.9c0-5.1-3-8.3-8-8.3-4.6 0-8.1 3-8.1 7.3 0 4.2 3.7 7.3 8.4 7.3 2.3 0 5-.9 6.4-2.2l-2.5-2.2c-1 .8-2.6 1.3-4.1 1.3M71.4 16.6c2 0 3.2 1.3 3.6 3h-7.6c.5-1.8 2-3 4-3M86.1 16.5v-2.6h-4.5v14h4.5v-6.7c0-2.6 2.1-4.3 5.4-4.3v-3.3c-2.5 0-4.4 1.1-5.4 2.9M98 27.9h4l2.9-8.8 3 8.8h4l5.3-14h-4.4l-2.9 8.7-3.2-8.7h-3.6l-3.1 8.7-3-8.7h-4.4M126.2 28.2c4.7 0 8.6-3.3 8.6-7.3 0-4-3.9-7.3-8.6-7.3-4.7 0-8.6 3.3-8.6 7.3 0 4 3.9 7.3 8.6 7.3M126.2 24.9c-2.4 0-4.3-1.8-4.3-4 0-2.2 1.9-4 4.3-4 2.4 0 4.3 1.8 4.3 4 0 2.2-1.9 4-4.3 4M146.5 13.6c-2.1 0-3.8 .8-4.8 2v-1.7h-4.4v14h4.4v-8.3c0-1.5 1.5-2.7 3.3-2.7 1.8 0 3 1.2 3 2.9v8.1h4.3v-8.9c0-3.2-2.4-5.4-5.8-5.4M162.8 25.1c-2.2 0-3.7-1.3-4-3.2h11.8c0-5.1-3-8.3-7.9-8.3-4.6 0-8.2 3-8.2 7.3 0 4.2 3.8 7.3 8.5 7.3 2.3 0 5-.9 6.4-2.2l-2.5-2.2c-1 .8-2.7 1.3-4.1 1.3M162.7 16.6c2.1 0 3.3 1.3 3.7 3h-7.6c.5-1.8 2-3 3.9-3M182.2 13.6c-2.1 0-3.8 .8-4.8 2v-1.7h-4.4v14h4.4v-8.3c0-1.5 1.5-2.7 3.3-2.7 1.8 0 3 1.2 3 2.9v8.1h4.3v-8.9c0-3.2-2.4-5.4-5.8-5.4"
    />,
    onPlate(),
  ),
  onboardinghuur: pictogram(
    <g fill="none" stroke="#FFF" strokeWidth="3" strokeLinecap="round">
      <ellipse cx="80" cy="75" rx="33" ry="18.5" />
      <path d="M47 75v11c0 10 15 18 33 18s33-8 33-18V75M92 67.5c-9-4.5-22-1.5-22 7s13 11.5 22 7M63 72.5h18M63 78h16" />
    </g>,
  ),
  onboardingreparatie: pictogram(hammerAndWrench('#FFF')),
};
