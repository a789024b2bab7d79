import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxIcon, VoxLink } from 'vox-design-system/react';
import { LinkService } from '@/app/browser/linkService';
import { useFormatEuro } from '@/housing/dwelling-card/formatEuro';
import { DwellingTypeCategorie, type Offer } from '@/housing/records/advertentie';
import { mapBoolean } from '@/housing/records/conversion';
import { Currency } from '@/shell/kit/Currency';
import { HtmlTranslation } from '@/shell/kit/HtmlTranslation';
import { InfoIcon } from '@/shell/kit/InfoIcon';
import { joinWithDivider } from '@/shell/kit/joinWithDivider';
import { useHasTranslation } from '@/translations/hasText';
import { LabelWithField } from '../sections/fields';
import { PriceTable } from '../sections/PriceTable';
import { Section } from '../sections/Section';

interface OfferProps {
  offer: Offer;
}

interface ComponentListProps {
  title: string;
  components: NonNullable<Offer['servicecomponentenBinnenServicekosten']>;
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
  const included = offer.servicecomponentenBinnenServicekosten ?? [];
  const excluded = offer.servicecomponentenBuitenServicekosten ?? [];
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

const cents = (amount: number | null | undefined) =>
  ({ amount: amount ?? 0, centsVariant: 'superscript' }) as const;

const HuurprijsTable = ({ offer }: OfferProps) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const { netRent, totalRent, serviceCosts, heatingCosts, epv, additionalCosts, reactionData } = offer;
  if (!netRent || !totalRent) return null;
  const isLowered = mapBoolean(reactionData.rechtOpHuurprijsverlaging);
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
  return (
    <PriceTable>
      {isLowered ? (
        <>
          <PriceTable.Row label={t('NetRentNormal')} currencyProps={cents(netRent)} look="former" />
          <PriceTable.Row
            label={t('NetRentRebate')}
            currencyProps={cents(reactionData.aangepasteNettoHuurprijs)}
          />
        </>
      ) : (
        <PriceTable.Row label={t('NetRent')} currencyProps={cents(netRent)} />
      )}
      {further.map(({ label, amount, info }) => (
        <PriceTable.Row key={label} label={t(label)} currencyProps={cents(amount)} info={info} />
      ))}
      <PriceTable.Row
        label={t('TotalRent')}
        currencyProps={cents(isLowered ? reactionData.aangepasteTotaleHuurprijs : totalRent)}
        look="total"
      />
    </PriceTable>
  );
};

const amountOf = (amount: number) => <Currency amount={amount} withValuta centsVariant="superscript" />;

const useAllowanceText = ({ huurtoeslagMogelijk, huurtoeslagVoorwaarde }: Offer) => {
  const { t } = useTranslation();
  const isTold = huurtoeslagMogelijk !== null && [0, 1].includes(Number(huurtoeslagMogelijk ?? Number.NaN));
  if (!isTold) return undefined;
  if (huurtoeslagVoorwaarde?.id) {
    return t('huurtoeslagMogelijkMetVoorwaarde', { voorwaarde: huurtoeslagVoorwaarde.localizedNaam });
  }
  return t(mapBoolean(huurtoeslagMogelijk) ? 'Ja' : 'Nee');
};

const getCalculationRent = ({ calculationRent, totalRent, reactionData, ...offer }: Offer) => {
  const isLeftOut =
    offer.dwellingType.categorie === DwellingTypeCategorie.VOOR_VOERTUIG ||
    mapBoolean(offer.isVrijeSectorWoning);
  if (!calculationRent || isLeftOut) return undefined;
  return mapBoolean(reactionData.rechtOpHuurprijsverlaging)
    ? calculationRent - (totalRent ?? 0) + (reactionData.aangepasteTotaleHuurprijs ?? 0)
    : calculationRent;
};

/** What an offer to rent costs. */
export const OfferPrice = ({ offer }: OfferProps) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const allowance = useAllowanceText(offer);
  if (offer.rentBuy !== 'Huur') return null;

  const calculationRent = getCalculationRent(offer);
  const { eenmaligeKosten, eenmaligeKostenSpecificatie, typeContract } = offer;
  const further = joinWithDivider([
    allowance && <LabelWithField key="allowance" label={t('HuurtoeslagMogelijk')} field={allowance} />,
    calculationRent !== undefined && (
      <LabelWithField
        key="calculation"
        label={t('CalculationRent')}
        field={amountOf(calculationRent)}
        info={<HtmlTranslation code="CalculationRentExplanation" />}
      />
    ),
    !!eenmaligeKosten && eenmaligeKosten > 0 && (
      <LabelWithField
        key="once"
        label={t('EenmaligeKosten')}
        field={amountOf(eenmaligeKosten)}
        info={
          hasTranslation('EenmaligeKostenUitlegText') && (
            <>
              <h2 className="vox-headline-sm">{t('EenmaligeKostenUitlegHeader')}</h2>
              {t('EenmaligeKostenUitlegText')}
            </>
          )
        }
      />
    ),
    !!eenmaligeKostenSpecificatie?.length && (
      <LabelWithField
        key="specification"
        label={t('EenmaligeKostenSpecificatie')}
        field={eenmaligeKostenSpecificatie.map(({ localizedLabel }) => localizedLabel).join(', ')}
      />
    ),
    typeContract && (
      <LabelWithField key="contract" label={t('TypeContract')} field={typeContract.localizedName} />
    ),
  ]);
  return (
    <Section sectionName="price" header={t('Kosten')}>
      <HuurprijsTable offer={offer} />
      {further.length > 0 && <VoxDivider />}
      {further}
    </Section>
  );
};

/** What an offer to buy costs. */
export const OfferSaleData = ({ offer }: OfferProps) => {
  const { t } = useTranslation();
  const euro = useFormatEuro();
  const { sellingPrice, rentBuy, koopvoorwaarden, Koopkorting, KoopprijsType, Koopproducten } = offer;
  if (!sellingPrice || rentBuy !== 'Koop') return null;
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
            field={price.filter(Boolean).join(' ')}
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
