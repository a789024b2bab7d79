/*
 * Draws this customer's pictures and the app icon, most of them shared glyphs on two discs. One
 * lattice path serves the icon, the greeting and the header. It holds a shape and no colour: the
 * greeting gives it a dark fill, the header's group hands down white, and the icon sets none. Its
 * strips all run the same way round, so under SVG's default fill rule the places where they cross
 * stay filled.
 */
import { badge, illustration, onTwoDiscs } from '../base/frames';
import { bell, euroCoin, houseAndFlats, speechBubbles, tools, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Used twice, as the paper of the glyphs and as the second argument of the greeting's
 * illustration, so a change here reaches both.
 */
const paper = '#FAFAFA';
const ink = { line: '#000', paper };

/** A steel lattice, 57 by 78. */
const lattice =
  'M0 0h8v78H0zM49 0h8v78h-8zM8 35h41v8H8zM8 4l41 25v9L8 13zM49 4v9L8 38v-9zM8 40l41 25v9L8 49zM49 40v9L8 74v-9z';

/** For the app itself. */
export const icon = (
  <IconTile ground="#FFF" width={57} height={78}>
    <path d={lattice} />
  </IconTile>
);

/**
 * The names given to the frames do not follow the keys: onboardingnaslag passes
 * 'onboarding-woonzaken' and onboardinghuur 'onboarding-geldzaken', so neither can be worked out
 * from the other. In the header 78 times .4615 is 36, the box's height, and 57 times .4615 is
 * 26.3, which ends short of the lettering at 34; the lettering itself is not scaled. The greeting
 * shows the lattice at full size, with its middle at 51 + 28.5 = 79.5 across and 39 + 39 = 78
 * down.
 */
export const sprites: SpriteMap = {
  notification: badge('#000', bell('#FFF'), [40.5, 40.5]),
  actionneeded: badge('#FE5E41', warningSign('#FFF'), [38.5, 42.5]),
  onboardingcontact: onTwoDiscs('onboarding-contact', speechBubbles(ink)),
  onboardinghallo: illustration(
    'onboarding-hallo',
    paper,
    <path fill="#231F20" transform="translate(51 39)" d={lattice} />,
  ),
  onboardingnaslag: onTwoDiscs('onboarding-woonzaken', houseAndFlats(ink)),
  logoheader: sprite(
    141,
    36,
    <g fill="#FFF">
      <path transform="scale(.4615)" d={lattice} />
      <path d="M45.4 3.7c-2.4 0-4.4 .6-5.7 1.7v-1.4h-5.7v15h5.7v-5.2c1.3 1.1 3.3 1.7 5.7 1.7 4.6 0 7.9-2.4 7.9-5.9 0-3.4-3.3-5.9-7.9-5.9M43.6 12.4c-2.3 0-3.9-1.1-3.9-2.8 0-1.6 1.6-2.8 3.9-2.8 2.5 0 4.2 1.2 4.2 2.8 0 1.7-1.7 2.8-4.2 2.8M64.2 12.7c-2 0-3.5-.9-3.9-2.2h12.7c0-4.2-3.4-6.8-8.9-6.8-5.2 0-9.2 2.5-9.2 5.9 0 3.4 4.1 5.9 9.5 5.9 2.6 0 5.6-.7 7.1-1.7l-3.2-2.1c-1.1 .6-2.7 1-4.1 1M64.1 6.5c1.8 0 3 .8 3.4 2h-7.1c.5-1.2 1.9-2 3.7-2M75.7 15.2h5.6v-15.2h-5.6M85.5 15.2h5.7v-15.2h-5.7M103.7 15.5c5.3 0 9.6-2.7 9.6-5.9 0-3.3-4.3-5.9-9.6-5.9-5.3 0-9.7 2.6-9.7 5.9 0 3.2 4.4 5.9 9.7 5.9M103.7 12.4c-2.3 0-4.3-1.3-4.3-2.8 0-1.6 2-2.8 4.3-2.8 2.3 0 4.2 1.2 4.2 2.8 0 1.5-1.9 2.8-4.2 2.8M119.5 15.2h5l2.8-6.4 2.8 6.4h5l5.9-11.2h-5.5l-2.9 6.3-3-6.3h-4.7l-2.9 6.3-3-6.3h-5.5M38.1 33.8h2.7l2.6-4.5 2.6 4.5h2.6l4.2-6.5h-2.9l-2.6 4.4-2.7-4.4h-2.4l-2.7 4.4-2.6-4.4h-2.9M59.9 34c3.6 0 6.5-1.6 6.5-3.5 0-1.9-2.9-3.4-6.5-3.4-3.7 0-6.6 1.5-6.6 3.4 0 1.9 2.9 3.5 6.6 3.5M59.9 32.6c-2.1 0-3.8-.9-3.8-2.1 0-1.1 1.7-2.1 3.8-2.1 2 0 3.7 1 3.7 2.1 0 1.2-1.7 2.1-3.7 2.1M75.1 27.1c-1.6 0-3 .4-3.8 1v-.8h-2.9v6.5h2.9v-4c0-.8 1.3-1.4 3-1.4 1.5 0 2.6 .6 2.6 1.5v3.9h2.8v-4.2c0-1.5-1.9-2.5-4.6-2.5M83.6 26.3c.9 0 1.6-.5 1.6-.9 0-.5-.7-.9-1.6-.9-.9 0-1.7 .4-1.7 .9 0 .4 .8 .9 1.7 .9M82.2 33.8h2.8v-6.5h-2.8M94.4 27.1c-1.6 0-3 .4-3.8 1v-.8h-2.9v6.5h2.9v-4c0-.8 1.3-1.4 3-1.4 1.5 0 2.6 .6 2.6 1.5v3.9h2.8v-4.2c0-1.5-1.9-2.5-4.6-2.5M110.5 27.3v.9c-.8-.7-2.4-1.1-4.2-1.1-3.1 0-5.5 1.3-5.5 3.1 0 1.8 2.4 3.1 5.5 3.1 1.8 0 3.3-.4 4.2-1.1v.9c0 1-1.5 1.6-3.9 1.6-1.4 0-2.9-.3-3.7-.7l-1.1 1.1c1.2 .5 3.1 .9 5.2 .9 3.8 0 6.4-1.2 6.4-2.9v-5.8M107.2 32c-2 0-3.4-.7-3.4-1.8 0-1 1.4-1.8 3.4-1.8 1.9 0 3.3 .8 3.3 1.8 0 1.1-1.4 1.8-3.3 1.8M121.8 32.7c-1.9 0-3.2-.7-3.5-1.7h9.5c0-2.4-2.2-3.9-6-3.9-3.5 0-6.3 1.4-6.3 3.4 0 2 2.9 3.5 6.4 3.5 1.8 0 3.9-.4 5-1l-1.6-1c-.8 .4-2.2 .7-3.5 .7M121.8 28.3c1.8 0 2.9 .7 3.2 1.7h-6.7c.4-1 1.8-1.7 3.5-1.7M136.4 27.1c-1.6 0-3 .4-3.8 1v-.8h-2.9v6.5h2.9v-4c0-.8 1.3-1.4 3-1.4 1.5 0 2.6 .6 2.6 1.5v3.9h2.8v-4.2c0-1.5-1.9-2.5-4.6-2.5" />
    </g>,
  ),
  onboardinghuur: onTwoDiscs('onboarding-geldzaken', euroCoin(ink)),
  onboardingreparatie: onTwoDiscs('onboarding-reparatie', tools(ink)),
};
