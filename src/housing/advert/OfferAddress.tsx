import { getOfferHouseNumber } from '../dwelling-card/houseNumber';
import type { Offer } from '../records/advertentie';

interface OfferAddressProps {
  offer: Pick<Offer, 'street' | 'houseNumber' | 'houseNumberAddition' | 'city'>;
  withCity?: boolean;
}

/** "Lindelaan 12-A, Delft"; a line may end anywhere but within the house number. */
export const OfferAddress = ({ offer, withCity }: OfferAddressProps) => (
  <>
    {offer.street} <span style={{ whiteSpace: 'nowrap' }}>{getOfferHouseNumber(offer)}</span>
    {withCity && offer.city && `, ${offer.city.name}`}
  </>
);
