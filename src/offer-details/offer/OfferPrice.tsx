/*
 * Shows the costs section of an offer to rent: the rent table, followed by what is known of the
 * allowance, calculation rent, one-off costs and contract. The helpers give undefined for what
 * doesn't apply, and OfferPrice then makes no field for it. The remaining fields go through
 * joinWithDivider, and the divider under the table depends on whether that yields anything.
 */
import { useTranslation } from 'react-i18next';
import { VoxDivider } from 'vox-design-system/react';
import { DwellingTypeCategorie, type Offer } from '@/housing/records/advertentie';
import { Currency } from '@/shell/ui/Currency';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { joinWithDivider } from '@/shell/ui/joinWithDivider';
import { useHasTranslation } from '@/translations/hasText';
import { getLoweredRent } from '../affordability/costs';
import { LabelWithField } from '../sections/fields';
import { Section } from '../sections/Section';
import { HuurprijsTable } from './HuurprijsTable';

interface OfferProps {
  offer: Offer;
}

const amountOf = (amount: number) => <Currency amount={amount} withValuta centsVariant="superscript" />;

const useAllowanceText = ({ huurtoeslagMogelijk, huurtoeslagVoorwaarde }: Offer) => {
  const { t } = useTranslation();
  // Tells unknown from no: false is an answer and becomes the text for no, while a missing value
  // gives no field.
  if (typeof huurtoeslagMogelijk !== 'boolean') return undefined;
  // A condition goes before the plain yes or no.
  if (huurtoeslagVoorwaarde?.id) {
    return t('huurtoeslagMogelijkMetVoorwaarde', { voorwaarde: huurtoeslagVoorwaarde.localizedNaam });
  }
  return t(huurtoeslagMogelijk ? 'Ja' : 'Nee');
};

/**
 * Gives undefined for a missing or zero calculation rent, for VOOR_VOERTUIG and for a dwelling in
 * the free sector. With a right to a lower rent, the amount is derived from the ordinary and the
 * adjusted total rent.
 */
const getCalculationRent = ({ calculationRent, totalRent, reactionData, ...offer }: Offer) => {
  const isLeftOut =
    offer.dwellingType.categorie === DwellingTypeCategorie.VOOR_VOERTUIG || offer.isVrijeSectorWoning;
  if (!calculationRent || isLeftOut) return undefined;
  return reactionData.rechtOpHuurprijsverlaging
    ? getLoweredRent(calculationRent, totalRent, reactionData.aangepasteTotaleHuurprijs)
    : calculationRent;
};

/** What an offer to rent costs. */
export const OfferPrice = ({ offer }: OfferProps) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const allowance = useAllowanceText(offer);
  // Has to come after the hooks above, which must run on every render. Any value other than this
  // exact one gives no section.
  if (offer.rentBuy !== 'Huur') return null;

  // Compared with undefined further on, so an outcome of 0 would still be shown, whereas one-off
  // costs have to be above 0.
  const calculationRent = getCalculationRent(offer);
  const { eenmaligeKosten, eenmaligeKostenSpecificatie, typeContract } = offer;
  // These elements stand in an array, so each needs a key of its own. An entry that doesn't apply
  // is a falsy value in its place.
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
    eenmaligeKostenSpecificatie.length > 0 && (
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
