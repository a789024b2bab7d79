/*
 * Works out which adverts suit a home seeker and writes the answer on copies of those adverts. A
 * Zoekende is first reduced to Facts; unsuitableReasons holds these against the limits of one
 * offer, and both the single and the collective assessment go by whether its list is empty. The
 * adverts passed in are left unchanged. The current time comes in as milliseconds, except for the
 * age, which is taken from the clock when the facts are made.
 */
import type { Offer, ReactionData, VerzamelAdvertentie, Zoekende } from './data/types';

/** What decides which adverts suit a home seeker. */
export interface Facts {
  verzamelinkomen: number;
  leeftijdA1: number;
  huishoudgrootte: number;
  aantalMeeverhuizendeKinderen: number;
  heeftBlokkade: boolean;
  /** Ids joined by commas; null for a block at every landlord. */
  blokkadeVoorCorporatieIds: string | null;
}

/**
 * For a birth on 20 June 2000 the years differ by 24 throughout 2024, so 19 June gives 23 and 20
 * June gives 24.
 */
const ageOn = (now: Date, birth: Date) => {
  const years = now.getFullYear() - birth.getFullYear();
  const hadBirthday =
    now.getMonth() > birth.getMonth() ||
    (now.getMonth() === birth.getMonth() && now.getDate() >= birth.getDate());
  return hadBirthday ? years : years - 1;
};

/**
 * A block that lists no landlords joins to an empty string, which becomes null and so counts at
 * every landlord.
 */
export const factsOf = ({ profiel, blokkade, aanvrager1 }: Zoekende): Facts => ({
  verzamelinkomen: profiel.verzamelinkomen,
  leeftijdA1: ageOn(new Date(), new Date(aanvrager1.persoonsgegevens.geboortedatum)),
  huishoudgrootte: profiel.huishoudgrootte,
  aantalMeeverhuizendeKinderen: profiel.aantalMeeverhuizendeKinderen,
  heeftBlokkade: blokkade !== null,
  blokkadeVoorCorporatieIds: blokkade?.corporaties?.map(({ id }) => id).join(',') || null,
});

/**
 * Whole ids are compared: "12,30" blocks landlord 12 but not landlord 1 or 2, which a search in
 * the bare string would also find.
 */
const isBlocked = ({ heeftBlokkade, blokkadeVoorCorporatieIds: ids }: Facts, corporationId: number) =>
  heeftBlokkade && (!ids || ids.split(',').includes(String(corporationId)));

/** Why an advert does not suit; empty when it does. */
export const unsuitableReasons = (offer: Offer, facts: Facts): string[] => {
  const { verzamelinkomen: income, leeftijdA1: age, huishoudgrootte: size } = facts;
  const children = facts.aantalMeeverhuizendeKinderen;
  // Unlike the limits that go through `above`, a maximum of 0 children is a real limit here; only
  // an absent one lifts it.
  const maximumChildren = offer.inwonendeKinderenMaximum ?? Number.POSITIVE_INFINITY;
  // A maximum of 0 means no limit: above(30, 0) is false, above(30, 27) is true, and above(27, 27)
  // is false because the limit itself is allowed.
  const above = (value: number, maximum: number) => maximum > 0 && value > maximum;
  const reasons = {
    'WINKEL-REACTIE-INKOMENTEHOOG': above(income, offer.maximumIncome),
    'WINKEL-REACTIE-INKOMENTELAAG': income < offer.minimumIncome,
    'WINKEL-REACTIE-LEEFTIJDJONGERE': above(age, offer.maximumAge),
    'WINKEL-REACTIE-LEEFTIJDOUDERE': age < offer.minimumAge,
    'WINKEL-REACTIE-HHGROOTTETEGROOT': above(size, offer.maximumHouseholdSize) || children > maximumChildren,
    'WINKEL-REACTIE-HHGROOTTETEKLEIN':
      size < offer.minimumHouseholdSize || children < (offer.inwonendeKinderenMinimum ?? 0),
    'WINKEL-REACTIE-INSCHRIJVINGBLOKKADE': isBlocked(facts, offer.corporation.id),
  };
  return Object.entries(reasons).flatMap(([code, holds]) => (holds ? [code] : []));
};

/**
 * The closing moment itself already counts as closed; an advert without a closing date stays open.
 */
export const isClosed = ({ closingDate }: { closingDate: string | null }, now: number) =>
  closingDate !== null && Date.parse(closingDate) <= now;

export const isOnline = (offer: Offer, now: number) =>
  offer.isGepubliceerd && Date.parse(offer.publicationDate) <= now && !isClosed(offer, now);

/** The advert as this home seeker sees it. Without facts nothing is known to suit. */
export const assess = (offer: Offer, facts: Facts | null, now: number): Offer => {
  const redenen = facts ? unsuitableReasons(offer, facts) : [];
  // The list is empty without facts too, so it cannot show on its own that the advert suits.
  const isPassend = facts !== null && redenen.length === 0;
  const reactionData: ReactionData = {
    ...offer.reactionData,
    isPassend: isPassend ? '1' : '0',
    kanReageren: isPassend && isOnline(offer, now),
    nietPassendheidsRedenen: redenen,
  };
  return { ...offer, reactionData };
};

/** A collective advert suits when one of its dwellings does. */
export const assessCollective = (
  advert: VerzamelAdvertentie,
  offers: Map<number, Offer>,
  facts: Facts | null,
): VerzamelAdvertentie => {
  const isPassend =
    facts !== null &&
    advert.woningen.some(({ id }) => {
      const offer = offers.get(id);
      // A dwelling that is missing from the map does not count as suiting. Whether it is online
      // plays no part here.
      return offer !== undefined && unsuitableReasons(offer, facts).length === 0;
    });
  return { ...advert, reactionData: { ...advert.reactionData, isPassend: isPassend ? '1' : '0' } };
};
