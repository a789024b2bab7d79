import { framedIllustration, illustration, scaled, tile } from './frames';
import {
  books,
  enlarged,
  euroCoin,
  houseAndFlats,
  type Ink,
  ringingBell,
  route,
  speechBubbles,
  tools,
} from './glyphs';
import type { SpriteMap } from './themeRecord';

/* Many customers share their onboarding pictures but for the colour; those with a logo for the app bar have other
   subjects than those with one for the page. */

/** Beside a logo for the app bar, on discs. */
export const picturesOnDiscs = (ink: Ink): SpriteMap => ({
  onboardingcontact: illustration('onboarding-contact', ink.paper, speechBubbles(ink)),
  onboardingnaslag: illustration('onboarding-woonzaken', ink.paper, houseAndFlats(ink)),
  onboardinghuur: illustration('onboarding-geldzaken', ink.paper, euroCoin(ink)),
  onboardingreparatie: illustration('onboarding-reparatie', ink.paper, tools(ink)),
});

const lowTile = { x: 18, y: 19, radius: 32 };
const highTile = { radius: 32 };

/** Beside a logo for the page, on white tiles. */
export const picturesOnTiles = (line: string): SpriteMap => {
  const ink = { line, paper: '#ffffff' };
  return {
    onboardingcontact: tile('onboarding-contact', highTile, speechBubbles(ink)),
    onboardingnaslag: tile('onboarding-naslag', lowTile, books(ink)),
    onboardingpassendaanbod: tile('onboarding-passend-aanbod', highTile, houseAndFlats(ink)),
    onboardingpushmeldingen: tile('onboarding-push-meldingen', lowTile, ringingBell(ink)),
    onboardingvolgreacties: tile('onboarding-volg-reacties', highTile, route(ink)),
  };
};

/** Fine lines, of one width in small and in enlarged drawings. */
const fine = (line: string) => ({ line, paper: '#FAFAFA', width: 2.5 });
const fineEnlarged = (line: string) => ({ ...fine(line), width: 2 });

const largeHouseAndFlats = (line: string, windowsOnTheLeft?: 1 | 2) =>
  scaled(1.04, houseAndFlats(fine(line), windowsOnTheLeft), [82.3, 80.7]);

/** Beside a logo for the app bar, in fine lines on framed discs. */
export const picturesOnFramedDiscs = (line: string, windowsOnTheLeft?: 1 | 2): SpriteMap => ({
  onboardingcontact: framedIllustration('onboarding-contact', speechBubbles(fine(line))),
  onboardingnaslag: framedIllustration('onboarding-naslag', largeHouseAndFlats(line, windowsOnTheLeft)),
  onboardinghuur: framedIllustration('onboarding-huur', enlarged(euroCoin(fineEnlarged(line)))),
  onboardingreparatie: framedIllustration('onboarding-reparatie', enlarged(tools(fineEnlarged(line)))),
});

/** Beside a logo for the page, in fine lines on framed tiles. */
export const picturesOnFramedTiles = (line: string, windowsOnTheLeft?: 1 | 2): SpriteMap => ({
  onboardingcontact: framedIllustration('onboarding-contact', speechBubbles(fine(line)), 'tile'),
  onboardingnaslag: framedIllustration(
    'onboarding-naslag',
    scaled(1.23, books(fineEnlarged(line)), [80, 80]),
    'tile',
  ),
  onboardingpassendaanbod: framedIllustration(
    'onboarding-passend-aanbod',
    largeHouseAndFlats(line, windowsOnTheLeft),
    'tile',
  ),
  onboardingpushmeldingen: framedIllustration('onboarding-push-meldingen', ringingBell(fine(line)), 'tile'),
  onboardingvolgreacties: framedIllustration(
    'onboarding-volg-reacties',
    scaled(1.23, route(fineEnlarged(line)), [80, 80]),
    'tile',
  ),
});
