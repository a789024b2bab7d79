import type { Offer } from '../records/advertentie';
import type { AdvertCardProps } from './advertCard';
import { getOfferHouseNumber } from './houseNumber';
import { useCostsTranslation } from './useCostsTranslation';

interface DwellingCardSettings extends AdvertCardProps {
  offer: Offer;
}

/** What the design system's card shows of an offer by itself. */
export const useDwellingCardProps = ({ offer, ...card }: DwellingCardSettings) => {
  const { primaryText, secondaryText } = useCostsTranslation({
    totaleHuur: offer.reactionData.aangepasteTotaleHuurprijs,
    nettoHuur: offer.reactionData.aangepasteNettoHuurprijs,
    sellingPrice: offer.sellingPrice,
    koopvoorwaarden: offer.koopvoorwaarden,
    variant: 'card',
  });
  return {
    ...card,
    // With large text the facts need more lines.
    allowWrapping: true,
    street: offer.street,
    houseNumber: getOfferHouseNumber(offer),
    price: primaryText,
    priceIncl: secondaryText,
  };
};
