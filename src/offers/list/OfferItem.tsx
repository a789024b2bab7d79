/*
 * Draws one row in a list of offers, with the card that suits the kind of offer and its action
 * labels below. The outer item is always there, but its content is drawn only when useNearbyRow
 * says so, which spares a long list most of its work. Once drawn, the card follows the clock and
 * becomes disabled after the closing date.
 */
import { memo } from 'react';
import { VoxDivider } from 'vox-design-system/react';
import { useClock } from '@/app/hooks/useClock';
import { AdvertentieActielabels } from '@/housing/advert/ActionLabels';
import { DwellingCard } from '@/housing/dwelling-card/DwellingCard';
import {
  type Advertentie,
  isProjectAanbod,
  isVerzamelAdvertentie,
  keyOfAdvert,
  type ProjectOffer,
} from '@/housing/records/advertentie';
import type { Reactie } from '@/housing/records/reactie';
import { useNearbyRow } from '@/shell/scroll/useNearbyRow';
import { ProjectOfferDwellingCard } from './ProjectOfferDwellingCard';
import { VerzamelAdvertentieDwellingCard } from './VerzamelAdvertentieDwellingCard';

/**
 * A collective advert is among these too, and is told apart when the card is chosen.
 */
export type ListedOffer = Advertentie | ProjectOffer;

interface OfferItemProps {
  offer: ListedOffer;
  /** The home seeker's own, to this advert. */
  reactie?: Reactie;
  /**
   * Left out, the cards are horizontal.
   */
  hasVerticalCards?: boolean;
}

/** It opens until it closes. */
const OfferCard = ({ offer, reactie, hasVerticalCards = false }: OfferItemProps) => {
  // An offer without a closing date never closes. At the exact closing moment it is still open,
  // since the date must lie before now.
  const isClosed = useClock((now) => !!offer.closingDate && offer.closingDate.getTime() < now);
  const card = { disabled: isClosed, horizontal: !hasVerticalCards };

  // The special kinds are tested first, and what remains is a single dwelling. That card alone
  // takes the reaction; for the others it shows up at most in the labels.
  const renderCard = () => {
    if (isVerzamelAdvertentie(offer)) {
      return (
        <VerzamelAdvertentieDwellingCard
          {...card}
          verzamelAdvertentie={offer}
          link={`/verzameladvertentie/${offer.id}`}
        />
      );
    }
    if (isProjectAanbod(offer)) {
      return <ProjectOfferDwellingCard {...card} projectOffer={offer} link={`/project/${offer.id}`} />;
    }
    return <DwellingCard {...card} offer={offer} reactie={reactie} link={`/offers/${offer.id}`} />;
  };

  return (
    <div>
      <VoxDivider className="vox-margin-0" />
      {renderCard()}
      <AdvertentieActielabels advertentie={offer} reactie={reactie} />
    </div>
  );
};

/** An advert in a list. */
export const OfferItem = memo((props: OfferItemProps) => {
  // The ref sits on the list item and not on the card, so the row can be followed while it is
  // still empty.
  const { ref, isDrawn } = useNearbyRow();
  return (
    <li ref={ref} data-row={keyOfAdvert(props.offer)}>
      {isDrawn && <OfferCard {...props} />}
    </li>
  );
});
