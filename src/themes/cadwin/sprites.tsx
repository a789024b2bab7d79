/*
 * Draws the sprite map in one pale green, with two reusable pieces: overBar, which sets a glyph
 * above a short bar, and wordMark, which serves both as welcome picture and as header logo. The
 * bar runs from x = 44 to 116, so it is centred on 80, the middle of the 160 wide sprite.
 */
import type { ReactNode } from 'react';
import { badge } from '../base/frames';
import { bell, euroCoin, hammerAndWrench, towerBlocks, twoVoices, warningSign } from '../base/glyphs';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/** As pale as it has to be on the page's green. */
const green = '#d5ebdb';

/** A drawing above a short bar, on no ground of its own. */
const overBar = (drawing: ReactNode) =>
  sprite(
    160,
    160,
    <>
      {drawing}
      <path fill={green} d="M44 145h72v4H44z" />
    </>,
  );

/** Stairs down to the name, 150 wide and 152 high from (5, 3). It takes the fill around it. */
const wordMark = (
  <path d="M5 3h50v25h50v25h50v55h-10V63H95V38H45V13H5zM12.3 107.5h5.2l5.7-19.9 5.7 19.9h5.2l7.3-29h-5.6l-4.4 19.5-5.4-19.5h-5.6l-5.3 19.5-4.5-19.5h-5.6zM56.4 108c7 0 12.8-6.9 12.8-15 0-8.2-5.8-15-12.8-15-6.9 0-12.8 6.8-12.8 15 0 8.1 5.9 15 12.8 15zM56.4 102.3c-4 0-7.5-4.3-7.5-9.3 0-5 3.5-9.3 7.5-9.3 4.1 0 7.5 4.3 7.5 9.3 0 5-3.4 9.3-7.5 9.3zM84.5 108c7 0 12.8-6.9 12.8-15 0-8.2-5.8-15-12.8-15-6.9 0-12.8 6.8-12.8 15 0 8.1 5.9 15 12.8 15zM84.5 102.3c-4 0-7.4-4.3-7.4-9.3 0-5 3.4-9.3 7.4-9.3 4.1 0 7.5 4.3 7.5 9.3 0 5-3.4 9.3-7.5 9.3zM101.1 107.5h5.1v-18.7l11.6 18.7h5.2v-29h-5.2v18.7l-11.6-18.7h-5.1zM17.9 155c3.6 0 7-2.2 9.3-5.7l-3.7-4.7c-1.4 2.3-3.4 3.8-5.6 3.8-4.1 0-7.5-5-7.5-10.9 0-5.9 3.4-10.9 7.5-10.9 2.2 0 4.2 1.5 5.6 3.8l3.7-4.7c-2.3-3.5-5.7-5.7-9.3-5.7-7 0-12.9 8-12.9 17.5 0 9.5 5.9 17.5 12.9 17.5zM48.7 154.4h5.9l-9.9-33.8h-5.8l-9.8 33.8h5.8l1.7-5.8h10.5zM38.2 142.9l3.6-12.3 3.6 12.3zM57.9 154.4h8.7c8.1 0 13.9-7 13.9-16.9 0-9.9-5.8-16.9-13.9-16.9h-8.7zM63.1 147.8v-20.6h4.2c4.6 0 7.9 4.3 7.9 10.3 0 6-3.3 10.3-7.9 10.3zM90.1 154.4h5.2l5.7-23.2 5.8 23.2h5.2l7.3-33.8h-5.6l-4.5 22.7-5.3-22.7h-5.7l-5.4 22.7-4.4-22.7h-5.7zM122.8 154.4h5.2v-33.8h-5.2zM133 154.4h5.1v-21.8l11.7 21.8h5.2v-33.8h-5.2v21.8l-11.7-21.8h-5.1z" />
);

/**
 * The welcome picture uses the word mark at full size, since 5 to 155 fits within 160. For the
 * header it must shrink to 36 high: the transform first moves its corner from (5, 3) to the
 * origin, then scales, giving 150 × .237 = 35.55 wide and 152 × .237 = 36.02 high. With the two
 * transforms swapped, the offset would not be scaled and the left edge would be cut off.
 */
export const sprites: SpriteMap = {
  notification: badge('#3eb1c8', bell('#ffffff'), [40.5, 40.5]),
  actionneeded: badge('#ef6e57', warningSign('#ffffff'), [40.5, 40.5]),
  onboardingcontact: overBar(twoVoices(green)),
  onboardinghallo: sprite(160, 160, wordMark, onPlate()),
  onboardingnaslag: overBar(towerBlocks(green)),
  logoheader: sprite(188, 36, <g transform="scale(.237) translate(-5 -3)">{wordMark}</g>, onPlate(36)),
  onboardinghuur: overBar(euroCoin({ line: green, paper: 'none' })),
  onboardingreparatie: overBar(hammerAndWrench(green)),
};
