/*
 * Fetches the expected costs of a dwelling and shows them as a price table, with the affordability
 * scale below it when there is a score. AwaitedWoonlasten handles loading and failure and passes
 * the data on once they are there. getMonthlyCosts then turns offer and data into whole euros,
 * which MonthlyCosts lays out in rows, each main cost with an explanation if the translations hold
 * one.
 */
import { useTranslation } from 'react-i18next';
import type { Offer } from '@/housing/records/advertentie';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { InfoIcon } from '@/shell/ui/InfoIcon';
import { useHasTranslation } from '@/translations/hasText';
import { PriceTable } from '../sections/PriceTable';
import { AffordabilityScale } from './AffordabilityScale';
import { AwaitedWoonlasten } from './AwaitedWoonlasten';
import { getMonthlyCosts } from './costs';

/** The explanation of one of the costs, where the portal has one. */
const CostInfo = ({ cost }: { cost: 'Energielasten' | 'Huurtoeslag' | 'Maandlasten' }) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  // The keys are put together at run time, for example WoonlastenEnergielastenUitlegText, so
  // searching the code for a full key finds nothing.
  const [header, text] = [`Woonlasten${cost}UitlegHeader`, `Woonlasten${cost}UitlegText`];
  // The text decides: a header without a text gives no icon, while a text without a header is
  // shown on its own.
  if (!hasTranslation(text)) return null;
  return (
    <InfoIcon>
      {hasTranslation(header) && <h2 className="vox-headline-sm">{t(header)}</h2>}
      <HtmlTranslation code={text} />
    </InfoIcon>
  );
};

/**
 * The amounts come in already rounded, so no cents are lost here. The const assertion keeps 'none'
 * a literal type; otherwise it would widen to string.
 */
const euros = (amount: number) => ({ amount, centsVariant: 'none' }) as const;

interface MonthlyCostsProps {
  /**
   * getMonthlyCosts gives undefined when a rent is missing; the caller checks for that, so the
   * table can count on having figures.
   */
  costs: NonNullable<ReturnType<typeof getMonthlyCosts>>;
  /**
   * Only chooses between one rent row and two. The lowered rent itself is worked out in
   * getMonthlyCosts, whatever this flag says.
   */
  isLowered: boolean;
}

const MonthlyCosts = ({ costs, isLowered }: MonthlyCostsProps) => {
  const { t } = useTranslation();
  // The allowance is already negative, so the rows can be read as a sum: a calculation rent of
  // 650, service costs of 50, energy of 120 and an allowance of -151 make 669. Additional costs
  // and epv get a row only above zero, and leaving out a zero doesn't change that sum.
  return (
    <PriceTable>
      {isLowered ? (
        <>
          <PriceTable.Row
            label={t('CalculationRentNormal')}
            currencyProps={euros(costs.calculationRent)}
            look="former"
          />
          <PriceTable.Row
            label={t('CalculationRentRebate')}
            currencyProps={euros(costs.loweredCalculationRent)}
          />
        </>
      ) : (
        <PriceTable.Row label={t('CalculationRent')} currencyProps={euros(costs.calculationRent)} />
      )}
      <PriceTable.Row
        label={t('NietSubsidiableServicekosten')}
        currencyProps={euros(costs.ownServiceCosts)}
      />
      <PriceTable.Row
        label={t('Energielasten')}
        currencyProps={euros(costs.energy)}
        info={<CostInfo cost="Energielasten" />}
      />
      {costs.additionalCosts > 0 && (
        <PriceTable.Row label={t('AdditionalCosts')} currencyProps={euros(costs.additionalCosts)} />
      )}
      {costs.epv > 0 && <PriceTable.Row label={t('Epv')} currencyProps={euros(costs.epv)} />}
      <PriceTable.Row
        label={t('Huurtoeslag')}
        currencyProps={euros(costs.allowance)}
        info={<CostInfo cost="Huurtoeslag" />}
      />
      <PriceTable.Row
        label={t('Maandlasten')}
        currencyProps={euros(costs.total)}
        look="total"
        info={<CostInfo cost="Maandlasten" />}
      />
    </PriceTable>
  );
};

/** The home seeker's monthly costs, and how well they can be borne. */
export const WoonlastenExpectation = ({ offer }: { offer: Offer }) => (
  <AwaitedWoonlasten offerId={offer.id} errorText="PersoonlijkeWoonlastenError" lines={5}>
    {(woonlasten) => {
      // Undefined when the offer lacks one of its rents. Table and scale are then both left out,
      // without an error message.
      const costs = getMonthlyCosts(offer, woonlasten);
      return (
        costs && (
          <>
            <MonthlyCosts costs={costs} isLowered={!!offer.reactionData.rechtOpHuurprijsverlaging} />
            {woonlasten.betaalbaarheidscore > 0 && (
              <AffordabilityScale affordabilityScore={woonlasten.betaalbaarheidscore} />
            )}
          </>
        )
      );
    }}
  </AwaitedWoonlasten>
);
