/*
 * Turns a home seeker's record and the household's incomes into one flat object for the search
 * service. The mapper fixes a single moment in Amsterdam time, from which the ages and the income
 * year are counted, and gathers the registration type codes once for the fields that test them.
 * Incomes are first brought down to one per person, so that an older income cannot count beside a
 * newer one. Nothing is fetched or stored: the result depends on the arguments and the clock
 * alone.
 */
import { TZDate } from '@date-fns/tz';
import { differenceInYears } from 'date-fns';
import type { Inkomen } from '../client/zoekendeEndpoints';
import { InschrijvingTypeCode, type Zoekende } from '../records/zoekende';

/**
 * Ages and the income year turn over at midnight here, whatever the time zone of the device.
 */
const TIME_ZONE = 'Europe/Amsterdam';

/** The latest income of each person that the household told of. */
const getLatestInkomens = (inkomens: Inkomen[]) => {
  const latest = new Map<number, Inkomen>();
  for (const inkomen of inkomens) {
    const held = latest.get(inkomen.persoonId);
    // Both years must be known to compare them, so an income without a year never displaces one
    // that is held, and is not displaced once held. With equal years the first in the list stays.
    const isLater = !!held?.jaar && !!inkomen.jaar && held.jaar < inkomen.jaar;
    if (!held || isLater) latest.set(inkomen.persoonId, inkomen);
  }
  return [...latest.values()];
};

/** What the app never knows of a home seeker, but the search service asks of every client. */
const unknownFacts = {
  startDatumStudieLigtInVoorrangsPeriode: false,
  studeertBijOnderwijsinstellingInRegioHaaglanden: false,
  woontVerderVanStudieVoorRegioHaaglanden: false,
  woontInNederland: true,
  studeertBijOnderwijsinstellingVU: false,
  studeertBijOnderwijsinstellingACTA: false,
  onderwijsinstellingBrincode: null,
  studieRegioId: null,
  stageRegioId: null,
  startdatumStudie: null,
  startdatumStage: null,
};

/** The home seeker's facts as the search service takes them, to tell what suits and at what rent. */
export const mapZoekendeToWoningzoekende = (
  { inschrijfgegevens, profiel, blokkade, aanvrager1: a1, aanvrager2: a2 }: Zoekende,
  inkomens: Inkomen[] = [],
) => {
  const now = TZDate.tz(TIME_ZONE);
  // Without a birth date the empty value itself comes back instead of an age. The second applicant
  // may be absent and must be checked before the call.
  const ageOf = ({ persoonsgegevens: { geboortedatum } }: typeof a1) =>
    geboortedatum && differenceInYears(now, new TZDate(geboortedatum, TIME_ZONE));
  const types = inschrijfgegevens.inschrijvingTypes.map(({ code }) => code);

  // An absent second applicant leaves the age, gender, region and address of A2 null or undefined.
  // A block for corporations 3 and 7 gives "3,7"; one that names none gives null there, while
  // heeftBlokkade stays true. In 2025 the income test looks for 2023, and a person with incomes of
  // both 2023 and 2024 does not meet it, as only 2024 is left.
  return {
    heeftToegangTotExtraAanbod: profiel.heeftToegangTotExtraAanbod,
    huurperiodeVanStartdatum: null,
    huurperiodeVanEinddatum: null,
    isRechtspersoon: inschrijfgegevens.organisatie || types.includes(InschrijvingTypeCode.RECHTSPERSOON),
    isStudent: types.includes(InschrijvingTypeCode.STUDENT),
    isAlleenAccomodate: types.length === 1 && types[0] === InschrijvingTypeCode.ACCOMODATE,
    heeftBlokkade: blokkade !== null,
    blokkadeVoorCorporatieIds: blokkade?.corporaties.map(({ id }) => id).join(',') || null,
    huishoudgrootte: profiel.huishoudgrootte,
    aantalMeeverhuizendeKinderen: profiel.aantalMeeverhuizendeKinderen,
    aantalMeeverhuizendeKinderenOnder18: profiel.aantalMeeverhuizendeKinderenOnder18,
    verzamelinkomen: profiel.verzamelinkomen,
    heeftEenTMin2Inkomen: getLatestInkomens(inkomens).some(({ jaar }) => jaar === now.getFullYear() - 2),
    heeftElkHuishoudLidMetInkomensverklaringOnderbouwdInkomen:
      profiel.heeftElkHuishoudLidMetInkomensverklaringOnderbouwdInkomen,
    heeftElkHuishoudLidMetMijnOverheidOnderbouwdInkomen:
      profiel.heeftElkHuishoudLidMetMijnOverheidOnderbouwdInkomen,
    neemtDeelAanHaastrij: profiel.neemtDeelAanHaastrij,
    leeftijdA1: ageOf(a1),
    aowLeeftijdBereiktA1: profiel.isAowLeeftijdBereikt,
    genderIdA1: a1.persoonsgegevens.gender?.id,
    heeftA2: !!a2,
    leeftijdA2: a2 ? ageOf(a2) : null,
    aowLeeftijdBereiktA2: profiel.isAowLeeftijdBereikt,
    genderIdA2: a2 ? a2.persoonsgegevens.gender?.id : null,
    ...unknownFacts,
    inschrijvingTypes: types.map((inCode) => ({ inCode })),
    subtypeInschrijvingId: null,
    opleidingstypeId: null,
    woontVerderVanOnderwijsinstelling: false,
    gemeenteGeoLocatieNaamA1: null,
    gemeenteIdA1: null,
    soortWoningzoekendeStarterDoorstromer: profiel.soortWoningzoekende?.starterDoorstromer,
    regioIdA1: a1.adres.regio?.id,
    regioIdA2: a2?.adres.regio?.id,
    voorrangen: [],
    heeftVermogen: profiel.heeftVermogen,
    postcodeA1: a1.adres.postcode,
    postcodeA2: a2?.adres.postcode,
    huisnummerA1: a1.adres.huisnummer,
    huisnummerA2: a2?.adres.huisnummer,
    huisnummertoevoegingA1: a1.adres.huisnummertoevoeging,
    huisnummertoevoegingA2: a2?.adres.huisnummertoevoeging,
    landIdA1: a1.adres.land.id,
    landIdA2: a2?.adres.land.id,
    bijzondereDoelgroepId: profiel.bijzondereDoelgroep?.id,
  };
};
