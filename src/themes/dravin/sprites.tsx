/*
 * Makes the sprite map out of solid black shapes on framed grounds, plus a white word mark for the
 * header. The coin and the tools come from shared glyphs with their colours inverted, whereas the
 * speech bubbles, the lettering and the houses are drawn here as single paths, so that they match
 * that solid style.
 */
import { badge, framedIllustration } from '../base/frames';
import { bell, enlarged, euroCoin, tools, warningSign } from '../base/glyphs';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Equals the primary colour in the look; as a literal it has to be changed by hand along with it.
 */
const black = '#16171e';
/** Solid shapes, told apart by thin gaps. */
const solid = { line: '#fafafa', paper: black };

/**
 * Gaps do the work of outlines here: the first bubble ends at x = 100 and the second starts at
 * 104, and the house ends at 90 where the flats begin at 94. Keep those 4 units when moving a
 * shape, or the two merge into one blot. The door and windows are subpaths inside the outlines,
 * and evenodd cuts them out whichever way they are drawn. The header logo is white with no plate
 * behind it, so it needs a dark ground; the customer theme fills the app background with the
 * primary colour.
 */
export const sprites: SpriteMap = {
  notification: badge('#7cdaf7', bell(black)),
  actionneeded: badge('#c81717', warningSign('#ffffff')),
  onboardingcontact: framedIllustration(
    'onboarding-contact',
    <path
      fill={black}
      d="M50 47.5h40a10 10 0 0 1 10 10V76a10 10 0 0 1-10 10H66L52 98V86h-2a10 10 0 0 1-10-10V57.5a10 10 0 0 1 10-10zM104 66h5.5a10 10 0 0 1 10 10v15a10 10 0 0 1-10 10H109v10.5L95 101H81a8 8 0 0 1-8-8v-3h18a13 13 0 0 0 13-13z"
    />,
  ),
  onboardinghallo: framedIllustration(
    'onboarding-hallo',
    <path
      fill="#000000"
      d="M45 68.5v8.4c-1.2-1.7-3.1-2.7-5.2-2.7-4.3 0-7.3 3.8-7.3 9.1 0 5.4 3 9.2 7.3 9.2 2.1 0 4-1 5.2-2.7v2.3h5.2v-23.6zM41.4 87.7c-2.3 0-3.9-1.8-3.9-4.4 0-2.5 1.6-4.3 3.9-4.3 2.1 0 3.6 1.8 3.6 4.3 0 2.6-1.5 4.4-3.6 4.4zM59.1 77.8v-3.2h-5.2v17.5h5.2v-7.9c0-3.2 2-5.2 5.2-5.2v-4.8c-2.3 0-4.1 1.4-5.2 3.6zM73.7 74.2c-2.4 0-4.7.8-6.9 2l1.6 3.7c1.3-.7 2.6-1.1 4-1.1 2.3 0 3.5 1.2 3.5 2.9v.3c-1.3-.6-2.6-.9-3.7-.9-3.8 0-6.7 2.4-6.7 5.8 0 3.3 2.6 5.6 6 5.6 1.6 0 3.3-.7 4.4-1.9v1.5h5v-10.4c0-4.6-3.1-7.5-7.2-7.5zM72.7 88.7c-1.3 0-2.3-.8-2.3-1.9 0-1.2 1.1-2.1 2.5-2.1 1.1 0 2.1.2 3 .7v1.2c-.2 1.3-1.6 2.1-3.2 2.1zM89.4 92.1h4.8l6.9-17.5h-5.4l-3.9 10.9-3.9-10.9h-5.4zM105.7 72.5c1.5 0 2.8-1.4 2.8-3 0-1.6-1.3-3-2.8-3-1.5 0-2.7 1.4-2.7 3 0 1.6 1.2 3 2.7 3zM103.1 92.1h5.2v-17.5h-5.2zM121.6 74.2c-1.9 0-3.6.9-4.6 2.4v-2h-5.2v17.5h5.2v-10.1c0-1.7 1.2-3 2.8-3 1.6 0 2.7 1.3 2.7 3.3v9.8h5v-11.1c0-4-2.4-6.8-5.9-6.8z"
    />,
  ),
  onboardingnaslag: framedIllustration(
    'onboarding-naslag',
    <path
      fill={black}
      fillRule="evenodd"
      d="M40 89.5 65 69l25 20.5V111.5H40zM59 88v12h12V88zM74 47.5h45.5v64H94V87.5L74 71zM82 56v8h8v-8zM102 56v8h8v-8zM102 73v8h8v-8zM102 90v8h8v-8z"
    />,
  ),
  logoheader: sprite(
    188,
    36,
    <path
      fill="#ffffff"
      d="M11.2 7.8v7.8c-1.1-1.6-2.7-2.5-4.7-2.5-3.8 0-6.5 3.5-6.5 8.5 0 4.9 2.7 8.4 6.5 8.4 2 0 3.6-.9 4.7-2.5v2.1h4.7v-21.8zM8 25.6c-2.1 0-3.5-1.7-3.5-4 0-2.4 1.4-4.1 3.5-4.1 1.9 0 3.2 1.7 3.2 4.1 0 2.3-1.3 4-3.2 4zM23.8 16.4v-2.9h-4.7v16.1h4.7v-7.2c0-3 1.8-4.9 4.7-4.9v-4.4c-2.1 0-3.8 1.3-4.7 3.3zM36.9 13.1c-2.2 0-4.3.8-6.2 1.9l1.5 3.4c1.1-.6 2.2-1.1 3.5-1.1 2.1 0 3.1 1.2 3.1 2.8v.2c-1.1-.5-2.3-.8-3.3-.8-3.4 0-6 2.2-6 5.4 0 3 2.3 5.1 5.4 5.1 1.4 0 2.9-.6 3.9-1.8v1.4h4.5v-9.5c0-4.3-2.8-7-6.4-7zM36 26.5c-1.2 0-2.1-.7-2.1-1.8 0-1.1 1-1.9 2.2-1.9 1 0 1.9.2 2.7.6v1.1c-.2 1.3-1.4 2-2.8 2zM50.9 29.6h4.3l6.2-16.1h-4.9l-3.4 10.1-3.5-10.1h-4.8zM65.5 11.5c1.4 0 2.5-1.2 2.5-2.8 0-1.4-1.1-2.7-2.5-2.7-1.4 0-2.4 1.3-2.4 2.7 0 1.6 1 2.8 2.4 2.8zM63.2 29.6h4.7v-16.1h-4.7zM79.7 13.1c-1.7 0-3.2.9-4.1 2.2v-1.8h-4.7v16.1h4.7v-9.3c0-1.6 1.1-2.8 2.5-2.8 1.4 0 2.4 1.3 2.4 3.1v9h4.5v-10.2c0-3.7-2.2-6.3-5.3-6.3z"
    />,
  ),
  onboardinghuur: framedIllustration('onboarding-huur', enlarged(euroCoin(solid))),
  onboardingreparatie: framedIllustration('onboarding-reparatie', enlarged(tools(solid))),
};
