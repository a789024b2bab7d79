/*
 * Renders the sale section of an offer, or nothing at all when the offer has no selling price or
 * is not marked as "Koop". The amount, the conditions and the discount are joined into one price
 * text. The price row depends on KoopprijsType, which supplies its label, and the product row on
 * Koopproducten.
 */
import { useTranslation } from 'react-i18next';
import { VoxLink } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import { useFormatEuro } from '@/housing/dwelling-card/formatEuro';
import type { Offer } from '@/housing/records/advertentie';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import { LabelWithField } from '../sections/fields';
import { Section } from '../sections/Section';

/** What an offer to buy costs. */
export const OfferSaleData = ({ offer }: { offer: Offer }) => {
  const { t } = useTranslation();
  const euro = useFormatEuro();
  const { sellingPrice, rentBuy, koopvoorwaarden, Koopkorting, KoopprijsType, Koopproducten } = offer;
  // The price arrives as text, so an empty string hides the section just as a missing price does.
  if (!sellingPrice || rentBuy !== 'Koop') return null;
  // The order here is the reading order. Absent parts stay undefined until filter(Boolean) drops
  // them, so an offer with a discount but no conditions gets the amount and the discount with one
  // space between them.
  const price = [
    euro(Number.parseFloat(sellingPrice)),
    koopvoorwaarden?.localizedNaam,
    Koopkorting?.localizedName,
  ];
  return (
    <Section sectionName="saleData" header={t('SaleData')}>
      {joinWithDivider([
        KoopprijsType && (
          <LabelWithField
            key="price"
            label={KoopprijsType.localizedName}
            field={<span dir="ltr">{price.filter(Boolean).join(' ')}</span>}
          />
        ),
        Koopproducten && (
          <LabelWithField
            key="product"
            label={t('Koopproduct')}
            field={
              Koopproducten.url ? (
                <VoxLink link={LinkService.forceExternal(Koopproducten.url)} linkTarget="_blank">
                  {Koopproducten.localizedName}
                </VoxLink>
              ) : (
                Koopproducten.localizedName
              )
            }
          />
        ),
      ])}
    </Section>
  );
};
