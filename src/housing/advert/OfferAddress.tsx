import { getOfferHouseNumber } from '../dwelling-card/houseNumber';
import type { Offer } from '../records/advertentie';

interface OfferAddressProps {
  offer: Pick<Offer, 'street' | 'houseNumber' | 'houseNumberAddition' | 'city'>;
  withCity?: boolean;
}

/** "Lindelaan 12-A, Delft"; a line may end anywhere but within the house number. */
export const OfferAddress = ({ offer, withCity }: OfferAddressProps) => {
  const number = getOfferHouseNumber(offer);
  return (
    <>
      {offer.street}
      {number && (
        <>
          {' '}
          <span style={{ whiteSpace: 'nowrap' }}>{number}</span>
        </>
      )}
      {withCity && offer.city && `, ${offer.city.name}`}
    </>
  );
};
