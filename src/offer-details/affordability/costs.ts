import type { Woonlasten } from '@/housing/client/woningEndpoints';
import type { Offer } from '@/housing/records/advertentie';

const round = (amount: number | null | undefined) => Math.round(amount ?? 0);

/** The calculation rent goes down by as much as the total rent does, if both totals are known. */
export const getLoweredRent = (
  rent: number,
  total: number | null | undefined,
  loweredTotal: number | null | undefined,
) => (total && loweredTotal ? rent - total + loweredTotal : rent);

type Rents = Pick<
  Offer,
  'calculationRent' | 'totalRent' | 'netRent' | 'serviceCosts' | 'additionalCosts' | 'epv' | 'reactionData'
>;

/** What living in a dwelling costs a month, in whole euros; nothing when its rents are not known. */
export const getMonthlyCosts = (offer: Rents, { energielast, huurtoeslag }: Partial<Woonlasten> = {}) => {
  if (!offer.calculationRent || !offer.totalRent || !offer.netRent) return undefined;
  const { aangepasteNettoHuurprijs, aangepasteTotaleHuurprijs } = offer.reactionData;
  const calculationRent = round(offer.calculationRent);
  const netRent = round(offer.netRent);
  const serviceCosts = round(offer.serviceCosts);
  const additionalCosts = round(offer.additionalCosts);
  const epv = round(offer.epv);
  const energy = round(energielast);
  const allowance = round(huurtoeslag);
  return {
    calculationRent,
    loweredCalculationRent: getLoweredRent(
      calculationRent,
      round(offer.totalRent),
      round(aangepasteTotaleHuurprijs),
    ),
    ownServiceCosts: serviceCosts - (calculationRent - netRent),
    energy,
    additionalCosts,
    epv,
    // Taken from nought: no allowance would read "-0" otherwise.
    allowance: 0 - allowance,
    total:
      (round(aangepasteNettoHuurprijs) || netRent) +
      serviceCosts +
      additionalCosts +
      epv +
      energy -
      allowance,
  };
};
