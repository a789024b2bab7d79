/*
 * Builds the two price texts of a dwelling. A selling price goes before both rents; otherwise the
 * portal configuration decides which rent is the large one. Without that rent both texts stay
 * empty, even when the other rent is known.
 */
import { useTranslation } from 'react-i18next';
import { lowerCase } from '@/app/text/lowerCase';
import { usePortalConfiguration } from '../hooks/usePortalConfiguration';
import type { Offer } from '../records/advertentie';
import { useFormatEuro } from './formatEuro';

interface Costs {
  totaleHuur?: number | null;
  nettoHuur?: number | null;
  sellingPrice?: string | null;
  koopvoorwaarden?: Offer['koopvoorwaarden'];
  variant: 'card' | 'detail';
}

/** The price of a dwelling in large, and what else there is to say about it in small. */
export const useCostsTranslation = ({
  totaleHuur,
  nettoHuur,
  sellingPrice,
  koopvoorwaarden,
  variant,
}: Costs) => {
  const { t } = useTranslation();
  const euro = useFormatEuro();
  const showsTotal = usePortalConfiguration().grootTeTonenPrijsBijAdvertentie === 'totaleHuur';

  if (sellingPrice) {
    const terms = koopvoorwaarden?.localizedNaam;
    const price = euro(Number.parseFloat(sellingPrice));
    return { primaryText: terms ? `${price} ${terms}` : price, secondaryText: '' };
  }

  const [large, small] = showsTotal ? [totaleHuur, nettoHuur] : [nettoHuur, totaleHuur];
  if (!large) return { primaryText: '', secondaryText: '' };

  const isDetail = variant === 'detail';
  const totalLabel = isDetail ? 'TotalRent' : 'offerDetails.inclusive';
  // The label belongs to the small amount, so it names the opposite of the large one: with the
  // total rent in large, the small text is labelled as net rent.
  const label = lowerCase(t(showsTotal ? 'NetRent' : totalLabel));
  return {
    primaryText: isDetail ? `${euro(large)} ${t('offerDetails.prijsPer')}` : euro(large),
    secondaryText: small ? `${euro(small)} ${label}` : '',
  };
};
