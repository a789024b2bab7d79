/*
 * Makes the sprite maps of a customer who has no drawings of their own, from shared glyphs and a
 * few colours. customerPictures frames each glyph as a small badge or an onboarding illustration,
 * and nameLogos sets the name as text for the two logos. The first argument of illustration
 * becomes part of SVG ids, so it must differ for each picture.
 */
import { badge, illustration } from './frames';
import {
  bell,
  checkedList,
  euroCoin,
  house,
  houseAndFlats,
  houseUnderLens,
  type Ink,
  phoneWithMessage,
  speechBubbles,
  tools,
  warningSign,
} from './glyphs';
import { sprite } from './sprite';
import type { SpriteMap } from './themeRecord';

/** All pictures but the logos, in a customer's colours on discs. */
export const customerPictures = (ink: Ink, disc: string, attention: string): SpriteMap => ({
  notification: badge(ink.line, bell('#ffffff')),
  actionneeded: badge(attention, warningSign('#ffffff')),
  onboardingcontact: illustration('onboarding-contact', disc, speechBubbles(ink)),
  onboardinghallo: illustration('onboarding-hallo', disc, house(ink)),
  onboardingnaslag: illustration('onboarding-naslag', disc, houseAndFlats(ink)),
  onboardinghuur: illustration('onboarding-huur', disc, euroCoin(ink)),
  onboardingreparatie: illustration('onboarding-reparatie', disc, tools(ink)),
  onboardingpassendaanbod: illustration('onboarding-passend-aanbod', disc, houseUnderLens(ink)),
  onboardingpushmeldingen: illustration('onboarding-pushmeldingen', disc, phoneWithMessage(ink)),
  onboardingvolgreacties: illustration('onboarding-volg-reacties', disc, checkedList(ink)),
});

/** A customer's name in type, for those without a drawn logo; on the app bar in the place and colour of a title. */
export const nameLogos = (name: string, colour: string): SpriteMap => {
  // An x of 0 anchors the text at its start, any other x at its middle. The fixed direction keeps
  // the start on the left on pages that run from right to left.
  const text = (size: number, x: number, y: number, fill: string) => (
    <text
      x={x}
      y={y}
      fill={fill}
      fontSize={size}
      direction="ltr"
      textAnchor={x ? 'middle' : 'start'}
      style={{
        fontFamily: 'var(--vox-typography-headline-md-font-family)',
        fontWeight: 'var(--vox-typography-headline-md-font-weight)',
      }}
    >
      {name}
    </text>
  );
  // The large logo is centred at 80 of 160. The header logo uses currentColor, so it takes the
  // text colour of the element around it and ignores the colour given.
  return {
    customerlogo: sprite(160, 160, text(34, 80, 92, colour)),
    logoheader: sprite(160, 36, text(28, 0, 27, 'currentColor')),
  };
};
