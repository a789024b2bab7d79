/*
 * Assembles the sprite map mainly from tiles, each with its own id, around either a shared glyph
 * or the logo. The notification bell and the warning sign are drawn in place because they use
 * several colours, with the bell built directly on sprite rather than on a frame. The logo comes
 * from a function, since two entries show it under different ids.
 */
import { badge, tile } from '../base/frames';
import { books, ringingBell, speechBubbles, stepsToTheRight, towerBlocks } from '../base/glyphs';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

const grey = '#676767';
/**
 * For glyphs that take a line and a paper colour; the ones that take a single colour get the grey
 * alone.
 */
const ink = { line: grey, paper: '#ffffff' };
/**
 * Equals the base of the primary colour in the look.
 */
const green = '#9ba904';

/**
 * Takes the id as a parameter so that the two tiles do not share one. Evenodd turns the letters
 * into holes in the green panel, which spans x = 63 to 98. The shape on top has the same green, so
 * its white stroke of 2.4 is what sets it apart from the panel; it must stay after the panel to
 * cover it.
 */
const logo = (id: string) =>
  tile(
    id,
    { x: 18, y: 19 },
    <>
      <path
        fill={green}
        fillRule="evenodd"
        d="M71 38h19a8 8 0 0 1 8 8v47a8 8 0 0 1-8 8H71a8 8 0 0 1-8-8V46a8 8 0 0 1 8-8zM75.4 89.9c-1.4 0-2.5-1-2.9-2.4h9.6c0-4.7-2.5-7.5-6.7-7.5-3.9 0-6.9 2.7-6.9 6.5 0 3.8 3.1 6.5 7.1 6.5 2 0 4.2-.8 5.4-1.9l-2.4-2.3c-.9.7-2.1 1.1-3.2 1.1zM75.4 83.1c1.4 0 2.3.9 2.6 2.1h-5.4c.4-1.3 1.4-2.1 2.8-2.1zM88.2 82.5v-2.2h-4.3v12.4h4.3v-5.6c0-2.3 1.6-3.7 4.3-3.7v-3.4c-1.9 0-3.4 1-4.3 2.5z"
      />
      <path
        fill={green}
        stroke="#ffffff"
        strokeWidth="2.4"
        d="M80.5 47.5a10.5 10.5 0 0 1 8.5 4.3l28.5 3.7c2.5.4 2.3 6.8-.5 6.5l-26.2-1.2A10.5 10.5 0 1 1 80.5 47.5z"
      />
      <path
        fill="#666667"
        d="M46.8 123.1c-1.7 0-2.9-1.1-3.2-2.7h8.7c0-3.7-2.1-6.1-5.5-6.1-3.3 0-5.8 2.3-5.8 5.3 0 3.2 2.7 5.4 5.9 5.4 1.6 0 3.6-.6 4.6-1.6l-1.5-1.4c-.8.6-2 1.1-3.2 1.1zM46.8 116.3c1.7 0 2.7 1 2.9 2.5h-6.1c.3-1.5 1.6-2.5 3.2-2.5zM56.7 116.5v-1.9h-2.6v10.2h2.6v-5.2c0-1.9 1.6-3.2 4.1-3.2v-2.1c-1.9 0-3.4.9-4.1 2.2zM75.5 114.3c-1.6 0-3 .7-3.7 1.8-.8-1.1-2-1.8-3.5-1.8-1.4 0-2.6.7-3.1 1.7v-1.4h-2.7v10.2h2.7v-6.3c0-1.2 1-2.1 2.4-2.1 1.3 0 2.2.9 2.2 2.3v6.1h2.6v-6.3c0-1.2 1-2.1 2.5-2.1 1.3 0 2.2.9 2.2 2.3v6.1h2.6v-6.5c0-2.3-1.8-4-4.2-4zM87.4 125c3.3 0 6-2.4 6-5.3 0-3-2.7-5.4-6-5.4-3.4 0-6.1 2.4-6.1 5.4 0 2.9 2.7 5.3 6.1 5.3zM87.4 123c-1.9 0-3.5-1.5-3.5-3.3 0-1.8 1.6-3.3 3.5-3.3 1.8 0 3.3 1.5 3.3 3.3 0 1.8-1.5 3.3-3.3 3.3zM101.4 114.3c-1.5 0-2.9.7-3.5 1.6v-1.3h-2.7v10.2h2.7v-6.2c0-1.2 1.2-2.2 2.7-2.2 1.4 0 2.4 1 2.4 2.4v6h2.6v-6.5c0-2.3-1.8-4-4.2-4zM116.3 111v5.2c-.8-1.2-2.2-1.9-3.9-1.9-2.9 0-5.1 2.3-5.1 5.4 0 3.1 2.2 5.3 5.1 5.3 1.7 0 3.1-.7 3.9-1.8v1.6h2.7v-13.8zM113.2 123c-2 0-3.3-1.4-3.3-3.3 0-1.9 1.3-3.3 3.3-3.3 1.8 0 3.1 1.4 3.1 3.3 0 1.9-1.3 3.3-3.1 3.3z"
      />
    </>,
  );

/**
 * In the bell, the translucent white path covers the left half up to x = 40.5 and lightens it, so
 * it has to follow the yellow body. The white bands go under the orange ones: 2.6 against 1 leaves
 * .8 of white on either side. For the contact tile, the bubbles' paper repeats the tile's fill,
 * #fafafa, instead of the white in ink; change both together or the bubbles will stand out from
 * their ground.
 */
export const sprites: SpriteMap = {
  notification: sprite(
    80,
    80,
    <>
      <title>Melding</title>
      <circle cx="40.5" cy="22" r="2.3" fill="none" stroke="#f1c40f" strokeWidth="1.5" />
      <path fill="#f4d05e" d="M34 54h6.5v5A6 6 0 0 1 34 54z" />
      <path fill="#f1c40f" d="M40.5 54H47a6 6 0 0 1-6.5 5z" />
      <path fill="#ffcb47" d="M40.5 24C50 24 53 31 53 38c0 7 2 10 5 14H23c3-4 5-7 5-14 0-7 3-14 12.5-14z" />
      <path fill="#ffffff" opacity=".39" d="M40.5 24v28H23c3-4 5-7 5-14 0-7 3-14 12.5-14z" />
      <path stroke="#ffffff" strokeWidth="2.6" d="M28 41.5h25M26.8 46h27.5" />
      <path stroke="#e69411" strokeWidth="1" d="M28 41.5h25M26.8 46h27.5" />
      <rect x="22" y="51" width="37" height="4" rx="2" fill="#f29c1f" />
    </>,
  ),
  actionneeded: badge(
    '#ea5160',
    <>
      <path
        fill="#ffffff"
        stroke="#e51008"
        strokeWidth="1.8"
        strokeLinejoin="round"
        d="M38.2 26.5a2 2 0 0 1 3.6 0l13 21.5a2.2 2.2 0 0 1-1.8 3.3H27a2.2 2.2 0 0 1-1.8-3.3z"
      />
      <path fill="#0b0b0b" d="M37.8 32.5h4.4l-.9 10.7h-2.6z" />
      <circle cx="40" cy="47" r="2.2" fill="#0b0b0b" />
    </>,
    [39.4, 40.4],
    'Actie vereist',
  ),
  onboardingcontact: tile(
    'onboarding-vraag-het',
    { fill: '#fafafa' },
    speechBubbles({ line: grey, paper: '#fafafa' }),
  ),
  onboardinghallo: logo('onboarding-welkom'),
  onboardingnaslag: tile('onboarding-naslag', { x: 18, y: 19 }, books(ink)),
  customerlogo: logo('customer-logo'),
  onboardingpassendaanbod: tile('onboarding-passend-aanbod', {}, towerBlocks(grey)),
  onboardingpushmeldingen: tile('onboarding-push-meldingen', { x: 18, y: 19 }, ringingBell(ink)),
  onboardingvolgreacties: tile('onboarding-volg-reacties', {}, stepsToTheRight(grey)),
};
