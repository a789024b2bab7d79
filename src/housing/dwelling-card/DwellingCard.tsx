import { memo } from 'react';
import { VoxDwellingCard } from 'vox-design-system/react';
import type { Offer } from '../records/advertentie';
import type { Reactie } from '../records/reactie';
import { ActionLabelSlot } from './ActionLabelSlot';
import { CitySlot } from './CitySlot';
import { DescriptionSlot } from './DescriptionSlot';
import { FooterSlot } from './FooterSlot';
import { MediaSlot } from './MediaSlot';
import { PropertySlot } from './PropertySlot';
import { useDwellingCardProps } from './useDwellingCardProps';

export const DWELLING_CARD_HEIGHT = 131;

/** The room that a card takes in a list of adverts of several kinds. */
export const listedCardStyle = { minHeight: DWELLING_CARD_HEIGHT, padding: 'var(--vox-space-2)' };

interface Props {
  offer: Offer;
  reactie?: Reactie;
  horizontal?: boolean;
  disabled?: boolean;
  /** Opens the page of the offer. */
  onClick?: () => void;
  hideStatus?: boolean;
  className?: string;
}

/** The advert of one dwelling, in a list or beside a question about it. */
export const DwellingCard = memo(
  ({ offer, reactie, horizontal, disabled, onClick, hideStatus, className }: Props) => {
    const card = useDwellingCardProps({ offer, horizontal, disabled, onClick });
    const { city, quarter } = offer;
    return (
      <VoxDwellingCard {...card} hasReaction={!!reactie} className={className} style={listedCardStyle}>
        <CitySlot city={city?.name} district={quarter?.name === city?.name ? undefined : quarter?.name} />
        <MediaSlot pictures={offer.pictures} horizontal={horizontal} />
        <ActionLabelSlot date={offer.publicationDate} />
        <DescriptionSlot offer={offer} />
        <PropertySlot offer={offer} />
        <FooterSlot offer={offer} reactie={reactie} hideStatus={hideStatus} />
      </VoxDwellingCard>
    );
  },
);
