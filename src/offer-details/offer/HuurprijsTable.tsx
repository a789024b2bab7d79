/*
 * Renders the rent as a table: the net rent, the further costs that are above zero, and the total.
 * When the rent is lowered, the former net rent stays visible above the new one and the total
 * follows. The row of the service costs also carries an info icon, which lists the components
 * inside and outside those costs.
 */
import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import type { Offer } from '@/housing/records/advertentie';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { useHasTranslation } from '@/translations/hasText';
import { PriceTable } from '../sections/PriceTable';

interface OfferProps {
  offer: Offer;
}

interface ComponentListProps {
  title: string;
  components: Offer['servicecomponentenBinnenServicekosten'];
  icon: string;
  iconClass: string;
}

const ComponentList = ({ title, components, icon, iconClass }: ComponentListProps) => {
  const { t } = useTranslation();
  if (components.length === 0) return null;
  return (
    <>
      <h2 className="vox-headline-sm">{t(title)}</h2>
      {components.map(({ localizedNaam }) => (
        <div key={localizedNaam} className="feature">
          <VoxIcon name={icon} className={iconClass} /> {localizedNaam}
        </div>
      ))}
    </>
  );
};

const ServiceKostenInfo = ({ offer }: OfferProps) => {
  const included = offer.servicecomponentenBinnenServicekosten;
  const excluded = offer.servicecomponentenBuitenServicekosten;
  // The row gets this element as its info in any case, since the null only comes about on
  // rendering.
  if (included.length + excluded.length === 0) return null;
  return (
    <InfoIcon>
      <ComponentList
        title="servicecomponentenInclusief"
        components={included}
        icon="check"
        iconClass="vox-color-success"
      />
      <ComponentList
        title="servicecomponentenExclusief"
        components={excluded}
        icon="close"
        iconClass="vox-color-danger"
      />
    </InfoIcon>
  );
};

/**
 * A missing amount becomes 0. The const assertion keeps 'superscript' a literal type, where it
 * would otherwise widen to string.
 */
const cents = (amount: number | null | undefined) =>
  ({ amount: amount ?? 0, centsVariant: 'superscript' }) as const;

/** What the rent is made of. */
export const HuurprijsTable = ({ offer }: OfferProps) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const { netRent, totalRent, serviceCosts, heatingCosts, epv, additionalCosts, reactionData } = offer;
  // A rent of 0 counts as missing here. Both amounts are needed, or there is no table at all.
  if (!netRent || !totalRent) return null;
  const { rechtOpHuurprijsverlaging, aangepasteNettoHuurprijs, aangepasteTotaleHuurprijs } = reactionData;
  // The right to a lower rent is not enough: without an adjusted net rent the table falls back to
  // the single ordinary row.
  const isLowered = rechtOpHuurprijsverlaging && !!aangepasteNettoHuurprijs;
  // The order here is the order on the screen. Each label is both translation key and React key,
  // so it must stay unique. With service costs of 45, heating costs of 0 and the others missing,
  // only the first row is left.
  const further = [
    { label: 'ServiceCosts', amount: serviceCosts, info: <ServiceKostenInfo offer={offer} /> },
    { label: 'HeatingCosts', amount: heatingCosts },
    {
      label: 'Epv',
      amount: epv,
      info: hasTranslation('EpvExplanation') && <InfoIcon>{t('EpvExplanation')}</InfoIcon>,
    },
    { label: 'AdditionalCosts', amount: additionalCosts },
  ].filter(({ amount }) => amount && amount > 0);
  // If a total of 780 is lowered to 680, the last row shows 680; when the adjusted total is
  // missing or 0 it stays at 780.
  return (
    <PriceTable>
      {isLowered ? (
        <>
          <PriceTable.Row label={t('NetRentNormal')} currencyProps={cents(netRent)} look="former" />
          <PriceTable.Row label={t('NetRentRebate')} currencyProps={cents(aangepasteNettoHuurprijs)} />
        </>
      ) : (
        <PriceTable.Row label={t('NetRent')} currencyProps={cents(netRent)} />
      )}
      {further.map(({ label, amount, info }) => (
        <PriceTable.Row key={label} label={t(label)} currencyProps={cents(amount)} info={info} />
      ))}
      <PriceTable.Row
        label={t('TotalRent')}
        currencyProps={cents((isLowered && aangepasteTotaleHuurprijs) || totalRent)}
        look="total"
      />
    </PriceTable>
  );
};
