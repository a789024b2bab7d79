/*
 * Draws the pictures of this theme. Glyphs are placed on a shared tile shape by onTile, while the
 * logo goes straight into its sprites, on a plate. The logo is one drawing for both the header and
 * the welcome picture, so its size decides the numbers in each.
 */
import type { ReactNode } from 'react';
import { badge, illustration, scaled } from '../base/frames';
import { bell, euroCoin, speechBubbles, tools, towerBlocks, warningSign } from '../base/glyphs';
import { onPlate, sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

const blue = '#03506B';
const ink = { line: blue, paper: '#FFF' };

/**
 * Runs from 16 to 143 both ways, with corners of 8 except the lower right, which has 32.
 */
const tile = <path d="M24 16h111a8 8 0 0 1 8 8v87a32 32 0 0 1-32 32H24a8 8 0 0 1-8-8V24a8 8 0 0 1 8-8z" />;
const onTile = (id: string, drawing: ReactNode) => illustration(id, '#FFF', drawing, tile);

/**
 * Paint order matters: the lighter shapes come later and cover part of the dark one behind them.
 */
const logo = (
  <>
    <path fill={blue} d="M0 9 17 0v36H0z" />
    <path fill={blue} d="M19 0l15 7v29H19z" />
    <path fill="#0085B0" d="M27 20.5l13-6.5v22H27z" />
    <path fill="#0085B0" d="M42 14l14 6.5V36H42z" />
    <path
      fill={blue}
      d="M73.2 32.1c-.3 .2-.8 .4-1.4 .4-.9 0-1.5-.6-1.5-1.5v-6.2h3.4v-3.2h-3.4v-3.8h-4.2v3.8h-2.1v3.2h2.1v6.8c0 2.5 1.9 4.2 4.7 4.2 1.2 0 2.6-.5 3.5-1.2M78.9 19.7c1.3 0 2.4-.9 2.4-2.1 0-1.1-1.1-2.1-2.4-2.1-1.3 0-2.4 1-2.4 2.1 0 1.2 1.1 2.1 2.4 2.1M76.7 35.5h4.4v-13.9h-4.4M94.2 21.3c-2.2 0-4 .9-5.2 2.3v-6.8h-4.4v18.7h4.4v-2c1.2 1.4 3 2.3 5.2 2.3 4.1 0 7-3 7-7.3 0-4.2-2.9-7.2-7-7.2M92.9 32.5c-2.3 0-3.9-1.6-3.9-4 0-2.3 1.6-3.9 3.9-3.9 2.4 0 4.1 1.6 4.1 3.9 0 2.4-1.7 4-4.1 4M108.1 24.2v-2.6h-4.3v13.9h4.3v-6.6c0-2.6 2.1-4.3 5.3-4.3v-3.3c-2.4 0-4.3 1.1-5.3 2.9M122.5 32.8c-2.1 0-3.6-1.3-4-3.2h11.7c0-5.2-2.9-8.3-7.8-8.3-4.5 0-8 3-8 7.2 0 4.3 3.7 7.3 8.3 7.3 2.2 0 4.9-.9 6.3-2.1l-2.5-2.3c-1 .8-2.6 1.4-4 1.4M122.5 24.3c1.9 0 3.1 1.2 3.5 3h-7.4c.5-1.8 1.9-3 3.9-3M132.6 35.5h4.4v-18.7h-4.4"
    />
  </>
);

/**
 * The logo is 137 by 36, exactly the header sprite. On the welcome picture, 137 × 1.1679 = 160
 * fills the full width and the height becomes 42.
 */
export const sprites: SpriteMap = {
  notification: badge(blue, bell('#FFF'), [40.5, 40.5]),
  actionneeded: badge('#F2433D', warningSign('#FFF'), [38.5, 42.5]),
  onboardingcontact: onTile('onboarding-contact', speechBubbles(ink)),
  onboardinghallo: sprite(160, 160, <g transform="translate(0 60) scale(1.1679)">{logo}</g>, onPlate()),
  onboardingnaslag: onTile('onboarding-woonzaken', scaled(0.92, towerBlocks(blue), [79.5, 75.5])),
  logoheader: sprite(137, 36, logo, onPlate()),
  onboardinghuur: onTile('onboarding-geldzaken', euroCoin(ink)),
  onboardingreparatie: onTile('onboarding-reparatie', tools(ink)),
};
