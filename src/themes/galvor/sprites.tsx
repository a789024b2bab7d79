/*
 * Assembles the customer's pictures from shared glyphs and two drawings of its own. The word mark
 * is used twice, at full size on the onboarding page and scaled down in the header, so a change to
 * its path shows in both. Ids such as the gradient's count for the whole page and must not be
 * shared between pictures with different content.
 */
import { badge, medallion } from '../base/frames';
import { bell, hammerAndWrench, speechBubbles, towerBlocks, warningSign } from '../base/glyphs';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Repeats the primary base of look.ts as a literal, so the two have to be changed together.
 */
const plum = '#512a44';

/** Two lines of capitals that climb to the right, 147 wide and 83 high from (7, 39). */
const wordMark = (
  <path
    fill="#ffffff"
    d="M18.7 69.3l5-.4v4.2c-1.2 1.2-2.6 1.9-3.9 2-3.7.3-6.8-3.9-6.8-9.3 0-5.3 3.1-9.9 6.8-10.1 2-.2 4 1 5.3 3.2l4.2-5.7c-2.3-3.4-5.9-5.3-9.5-5.1-7 .5-12.8 8.7-12.8 18.1 0 9.5 5.8 16.9 12.8 16.4 3.6-.2 7.2-2.6 9.5-6.4v-13.9l-10.6.7zM50 80l6.5-.5-9.3-32.7-6.5.5-9.3 34 6.6-.5 1.4-5.2 9.1-.6zM41.1 69.2l2.8-10.3 2.9 10zM65.3 71.5v-25.9l-5.9.4v33.3l17.2-1.1v-7.4zM96.9 43.5l-5.9 21.9-6-21.1-6.6.4 9.3 32.7 6.5-.4 9.3-34zM118.1 75.9c6.8-.4 12.6-8.7 12.6-18.1 0-9.4-5.8-16.8-12.6-16.4-6.9.5-12.7 8.8-12.7 18.1 0 9.4 5.8 16.9 12.7 16.4zM118.1 68.4c-3.6.3-6.6-4-6.6-9.3 0-5.2 3-9.9 6.6-10.1 3.5-.3 6.6 4 6.6 9.2 0 5.3-3.1 10-6.6 10.2zM154 72.9l-5.6-10.9c3.3-1.8 5.4-5.9 5.4-11 0-6.7-3.7-11.2-8.9-10.8l-10.9.7v33.4l5.9-.4v-10.5l2.3-.1 5.1 10.1zM139.9 48.1l4.5-.3c2-.1 3.5 1.3 3.5 3.7 0 2.3-1.5 3.9-3.5 4.1l-4.5.3zM14.3 120.9l6.3-.4 5.6-21.5 5.6 20.7 6.3-.4 7.3-33.8-6.8.4-3.8 21.1-5.2-20.5-6.8.5-5.2 21.2-3.9-20.6-6.7.5zM60.8 118.3c7.3-.5 13.4-8.8 13.4-18.1 0-9.4-6.1-16.9-13.4-16.4-7.4.5-13.6 8.8-13.6 18.2 0 9.4 6.2 16.8 13.6 16.3zM60.8 110.8c-3.9.3-7.1-4-7.1-9.2 0-5.3 3.2-10 7.1-10.2 3.8-.3 7 3.9 7 9.2 0 5.3-3.2 10-7 10.2zM77.8 116.6l6.3-.4v-19.7l11 18.9 6.2-.4v-33.3l-6.2.4v19.7l-11-19-6.3.5zM126.1 87.4v-7.4l-19.8 1.3v33.4l19.8-1.4v-7.4l-13.6.9v-5.9l12.4-.8v-7.4l-12.4.8v-5.2zM130.5 113l6.3-.4v-19.7l10.9 18.9 6.3-.4v-33.3l-6.3.4v19.7l-10.9-18.9-6.3.4z"
  />
);

/** Seen at an angle, so that its edge shows. */
const tiltedCoin = (
  <g fill="none" stroke={plum} strokeWidth="4" strokeLinecap="round" strokeLinejoin="round">
    <path d="M62 48c-14 4-22 20-18 38 4 17 18 28 33 25" />
    <ellipse cx="85" cy="78" rx="27" ry="34" transform="rotate(-14 85 78)" />
    <path d="M94 62c-9-4-18 2-18 14 0 13 11 22 22 17M67 76l20-5M69 86l20-5" />
  </g>
);

/**
 * For the header the word mark is first moved to the origin by (-7, -39) and then scaled: 83 ×
 * .434 is 36, the full height, and 147 × .434 is about 64 of the 188 wide. In the badge the first
 * gradient stop has no offset and so lies at 0, and the colour runs from left to right.
 */
export const sprites: SpriteMap = {
  notification: badge('#3eb1b8', bell('#ffffff'), [40.5, 40.5]),
  actionneeded: badge(
    'url(#action-needed-a)',
    <>
      <linearGradient id="action-needed-a">
        <stop stopColor={plum} />
        <stop offset="1" stopColor="#e83e40" />
      </linearGradient>
      {warningSign('#ffffff')}
    </>,
    [40.5, 40.5],
  ),
  onboardingcontact: medallion('onboarding-contact', speechBubbles({ line: plum, paper: '#fafafa' })),
  onboardinghallo: sprite(160, 160, wordMark),
  onboardingnaslag: medallion('onboarding-woonzaken', towerBlocks(plum)),
  logoheader: sprite(188, 36, <g transform="scale(.434) translate(-7 -39)">{wordMark}</g>),
  onboardinghuur: medallion('onboarding-geldzaken', tiltedCoin),
  onboardingreparatie: medallion('onboarding-reparatie', hammerAndWrench(plum)),
};
