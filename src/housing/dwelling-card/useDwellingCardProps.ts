import { isPlainClick } from '@/shell/ui/useActiveLink';
import type { Offer } from '../records/advertentie';
import { getOfferHouseNumber } from './houseNumber';
import { useCostsTranslation } from './useCostsTranslation';

/** The app opens the page itself, unless the browser was asked for a new window. */
const followLink =
  (open: () => void) =>
  ({ detail: press }: CustomEvent<MouseEvent | KeyboardEvent>) => {
    if ('button' in press && !isPlainClick(press)) return;
    press.preventDefault();
    open();
  };

interface DwellingCardSettings {
  offer: Offer;
  horizontal?: boolean;
  disabled?: boolean;
  /** Opens the page of the offer. */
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
    // With large text the facts need more lines.
    allowWrapping: true,
    // The keyboard reaches links only.
    link: onClick && `/offers/${offer.id}`,
    onVoxClick: onClick && followLink(onClick),
    street: offer.street,
    houseNumber: getOfferHouseNumber(offer),
    price: primaryText,
    priceIncl: secondaryText,
  };
};
