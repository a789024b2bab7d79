/*
 * Puts together the card of one dwelling. `useDwellingCardProps` supplies the props of the outer
 * element, and the slot components each fill their own place in it from the same offer. A reaction
 * both marks the card and goes on to the footer.
 */
import { memo } from 'react';
import { VoxDwellingCard } from 'vox-design-system/react';
import type { Offer } from '../records/advertentie';
import type { Reactie } from '../records/reactie';
import { ActionLabelSlot } from './ActionLabelSlot';
import type { AdvertCardProps } from './advertCard';
import { CitySlot } from './CitySlot';
import { DescriptionSlot } from './DescriptionSlot';
import { FooterSlot } from './FooterSlot';
import { MediaSlot } from './MediaSlot';
import { PropertySlot } from './PropertySlot';
import { useDwellingCardProps } from './useDwellingCardProps';

/**
 * React writes a bare number in `minHeight` as pixels.
 */
export const DWELLING_CARD_HEIGHT = 131;

/** The room that a card takes in a list of adverts of several kinds. */
export const listedCardStyle = { minHeight: DWELLING_CARD_HEIGHT, padding: 'var(--vox-space-2)' };

interface Props extends AdvertCardProps {
  offer: Offer;
  reactie?: Reactie;
  /**
   * Leaves out the footer with its badges; the publication label stays.
   */
  hideStatus?: boolean;
}

/** The advert of one dwelling, in a list or beside a question about it. */
export const DwellingCard = memo(({ offer, reactie, horizontal, hideStatus, ...own }: Props) => {
  const card = useDwellingCardProps({ offer, horizontal, ...own });
  // A quarter that is named after its city is not passed on, so the card says "Delft" and not
  // "Delft: Delft".
  const { city, quarter } = offer;
  return (
    <VoxDwellingCard {...card} hasReaction={!!reactie} style={listedCardStyle}>
      <CitySlot city={city?.name} district={quarter?.name === city?.name ? undefined : quarter?.name} />
      <MediaSlot pictures={offer.pictures} horizontal={horizontal} />
      <ActionLabelSlot date={offer.publicationDate} />
      <DescriptionSlot offer={offer} />
      <PropertySlot offer={offer} />
      <FooterSlot offer={offer} reactie={reactie} hideStatus={hideStatus} />
    </VoxDwellingCard>
  );
});
