import type { Offer } from '../records/advertentie';
import { getOfferHouseNumber } from './houseNumber';
import { useCostsTranslation } from './useCostsTranslation';

interface DwellingCardSettings {
  offer: Offer;
  horizontal?: boolean;
  disabled?: boolean;
  onClick?: () => void;
}

/** What the design system's card shows of an offer by itself. */
export const useDwellingCardProps = ({ offer, horizontal, disabled, onClick }: DwellingCardSettings) => {
  const { primaryText, secondaryText } = useCostsTranslation({
    totaleHuur: offer.reactionData.aangepasteTotaleHuurprijs,
    nettoHuur: offer.reactionData.aangepasteNettoHuurprijs,
    sellingPrice: offer.sellingPrice,
    koopvoorwaarden: offer.koopvoorwaarden,
    variant: 'card',
  });
  return {
    horizontal,
    disabled,
    onVoxClick: onClick,
    street: offer.street,
    houseNumber: getOfferHouseNumber(offer),
    price: primaryText,
    priceIncl: secondaryText,
  };
};

export type DwellingCardProps = ReturnType<typeof useDwellingCardProps>;
