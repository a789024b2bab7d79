/*
 * Assembles the customer's pictures from shared glyphs, a tulip and a logo drawn as paths. The
 * onboarding pictures go through onWhite, which gives them the same white ground and shadow. The
 * tulip is a single path that the app icon, the welcome picture and the logo each place and scale
 * for themselves.
 */
import type { ReactNode } from 'react';
import { badge, illustration } from '../base/frames';
import { bell, books, houseAndFlats, ringingBell, route, speechBubbles, warningSign } from '../base/glyphs';
import { IconTile } from '../base/IconTile';
import { sprite } from '../base/sprite';
import type { SpriteMap } from '../base/themeRecord';

/**
 * Equals accent-02 in look.ts, not the darker primary there.
 */
const pink = '#DA3D7E';
/**
 * Equals the secondary colour in look.ts.
 */
const olive = '#65703A';
const ink = { line: pink, paper: '#FFF' };

/**
 * The ground is nearly a circle: 127 wide with corners of 62, which leaves 3 units straight on
 * each side. The percentages are of that box and leave the shadow 31 units left and right, 20
 * above and 42 below, which is 31 shifted by the 11 it falls. A larger drop or blur needs a larger
 * area, or the shadow is cut off. Each picture needs an id of its own.
 */
const onWhite = (id: string, drawing: ReactNode) =>
  illustration(id, '#FFF', drawing, <rect x="17" y="17" width="127" height="127" rx="62" />, {
    x: '-24.4%',
    y: '-15.7%',
    width: '148.8%',
    height: '148.8%',
    down: 11,
    blur: 7.5,
  });

/** A tulip, 45 by 101. */
const emblem =
  'M4 6l10 8L22.5 0 31 14l10-8v20a18.5 18.5 0 0 1-37 0zM20 50h5v20c2-10 8-16 20-18 0 24-8 40-20 49h-5C8 92 0 76 0 52c12 2 18 8 20 18z';

/** For the app itself. */
export const icon = (
  <IconTile ground={olive} width={45} height={101}>
    <path fill="#FFF" d={emblem} />
  </IconTile>
);

/**
 * The tulip is centred by hand. In the welcome picture 58 + 45 / 2 and 30 + 101 / 2 both give
 * 80.5, the middle of the white ground. In the logo it is scaled to about 11.6 by 26, which puts
 * its middle on that of the olive disc at (16.5, 80.5).
 */
export const sprites: SpriteMap = {
  notification: badge(pink, bell('#FFF')),
  actionneeded: badge(olive, warningSign('#FFF')),
  onboardingcontact: onWhite('onboarding-contact', speechBubbles(ink)),
  onboardinghallo: onWhite('onboarding-hallo', <path fill={olive} transform="translate(58 30)" d={emblem} />),
  onboardingnaslag: onWhite('onboarding-naslag', books(ink)),
  customerlogo: sprite(
    160,
    160,
    <>
      <circle cx="16.5" cy="80.5" r="16.5" fill={olive} />
      <path fill="#FFF" transform="translate(10.7 67.5) scale(.257)" d={emblem} />
      <path
        fill="#E73081"
        d="M53.3 67v4.7h-7.7v-4.7h-3.6v12h3.6v-5h7.7v5h3.7v-12M73.5 69.3v-2.3h-13v12h13v-2.3h-9.4v-2.7h8.5v-2.3h-8.5v-2.4M76.6 79h3.6v-7.5l5.3 6.8 5.2-6.8v7.5h3.7v-12h-3.7l-5.2 6.8-5.3-6.8h-3.6M97.9 79h8.9c3.2 0 5.6-1.3 5.6-3.2 0-1.4-1.2-2.5-3.2-3.1 1.5-.6 2.4-1.5 2.4-2.7 0-1.7-2.1-3-5.1-3h-8.6M101.5 71.8v-2.6h4.1c1.3 0 2.3 .6 2.3 1.3 0 .8-1 1.3-2.3 1.3M101.5 76.8v-2.9h4.6c1.5 0 2.5 .6 2.5 1.4 0 .9-1 1.5-2.5 1.5M129 71.1c0-2.4-2.7-4.1-6.4-4.1h-7.6v12h3.6v-3.9h2.2l3.9 3.9h4.1l-4.1-4.1c2.6-.5 4.3-2 4.3-3.8M118.6 69.4h3.6c1.8 0 3 .6 3 1.7 0 1-1.2 1.6-3 1.6h-3.6M144.9 69.3v-2.3h-13.1v12h13.1v-2.3h-9.4v-2.7h8.5v-2.3h-8.5v-2.4M151.6 76.7v-9.7h-3.7v12h12.1v-2.3"
      />
      <path
        fill={olive}
        d="M45.9 94.3h2.8l3.1-8 3 8h2.8l3.9-11.6h-3l-2.4 7.8-2.8-7.8h-3l-2.9 7.8-2.4-7.8h-3M68.8 94.5c3.7 0 6.8-2.8 6.8-6 0-3.3-3.1-6-6.8-6-3.8 0-6.9 2.7-6.9 6 0 3.2 3.1 6 6.9 6M68.8 92.2c-2.2 0-4-1.7-4-3.7 0-2 1.8-3.7 4-3.7 2.1 0 4 1.7 4 3.7 0 2-1.9 3.7-4 3.7M77.6 94.3h2.8v-7.5l6.2 7.5h2.8v-11.6h-2.8v7.5l-6.2-7.5h-2.8M102 84.9v-2.2h-9.9v11.6h9.9v-2.2h-7.2v-2.6h6.5v-2.2h-6.5v-2.4"
      />
      <path fill="#6E7645" d="M104.5 94.3h3.1v-7.5l6.8 7.5h3.1v-11.6h-3.1v7.5l-6.8-7.5h-3.1" />
    </>,
  ),
  onboardingpassendaanbod: onWhite('onboarding-passend-aanbod', houseAndFlats(ink)),
  onboardingpushmeldingen: onWhite('onboarding-push-meldingen', ringingBell(ink)),
  onboardingvolgreacties: onWhite('onboarding-volg-reacties', route(ink)),
};
