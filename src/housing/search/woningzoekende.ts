import { TZDate } from '@date-fns/tz';
import { differenceInYears } from 'date-fns';
import type { Inkomen } from '../client/zoekendeEndpoints';
import { type Aanvrager, InschrijvingTypeCode, type Zoekende } from '../records/zoekende';

const TIME_ZONE = 'Europe/Amsterdam';

/** The first of equal years stays; an income without a year replaces nothing. */
const getLatestInkomens = (inkomens: Inkomen[]) => {
  const latest = new Map<number, Inkomen>();
  for (const inkomen of inkomens) {
    const held = latest.get(inkomen.persoonId);
    if (!held || (held.jaar && inkomen.jaar && held.jaar < inkomen.jaar)) {
      latest.set(inkomen.persoonId, inkomen);
    }
  }
  return [...latest.values()];
};

/** The home seeker as the offer search wants to know them, to work out what suits and at which rent. */
export const mapZoekendeToWoningzoekende = (
  { inschrijfgegevens, profiel, blokkade, aanvrager1, aanvrager2 }: Zoekende,
  inkomens: Inkomen[] = [],
) => {
  const now = TZDate.tz(TIME_ZONE);
  const ageOf = ({ persoonsgegevens }: Aanvrager) =>
    differenceInYears(now, new TZDate(persoonsgegevens.geboortedatum, TIME_ZONE));
  const { inschrijvingTypes = [], organisatie } = inschrijfgegevens;
  const isRegisteredAs = (code: InschrijvingTypeCode) => inschrijvingTypes.some((type) => type.code === code);

  return {
    heeftToegangTotExtraAanbod: profiel.heeftToegangTotExtraAanbod,
    huurperiodeVanStartdatum: null,
    huurperiodeVanEinddatum: null,
    isRechtspersoon: organisatie || isRegisteredAs(InschrijvingTypeCode.RECHTSPERSOON),
    isStudent: isRegisteredAs(InschrijvingTypeCode.STUDENT),
    isAlleenAccomodate: inschrijvingTypes.length === 1 && isRegisteredAs(InschrijvingTypeCode.ACCOMODATE),
    heeftBlokkade: blokkade !== null,
    blokkadeVoorCorporatieIds: blokkade?.corporaties?.length
      ? blokkade.corporaties.map(({ id }) => id).join(',')
      : null,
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
    leeftijdA1: ageOf(aanvrager1),
    aowLeeftijdBereiktA1: profiel.isAowLeeftijdBereikt,
    genderIdA1: aanvrager1.persoonsgegevens.gender?.id,
    heeftA2: Boolean(aanvrager2),
    leeftijdA2: aanvrager2 ? ageOf(aanvrager2) : null,
    aowLeeftijdBereiktA2: profiel.isAowLeeftijdBereikt,
    genderIdA2: aanvrager2 ? aanvrager2.persoonsgegevens.gender?.id : null,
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
    inschrijvingTypes: inschrijvingTypes.map(({ code }) => ({ inCode: code })),
    subtypeInschrijvingId: null,
    opleidingstypeId: null,
    woontVerderVanOnderwijsinstelling: false,
    gemeenteGeoLocatieNaamA1: null,
    gemeenteIdA1: null,
    soortWoningzoekendeStarterDoorstromer: profiel.soortWoningzoekende?.starterDoorstromer,
    regioIdA1: aanvrager1.adres.regio?.id,
    regioIdA2: aanvrager2?.adres.regio?.id,
    voorrangen: [],
    heeftVermogen: profiel.heeftVermogen,
    postcodeA1: aanvrager1.adres.postcode,
    postcodeA2: aanvrager2?.adres.postcode,
    huisnummerA1: aanvrager1.adres.huisnummer,
    huisnummerA2: aanvrager2?.adres.huisnummer,
    huisnummertoevoegingA1: aanvrager1.adres.huisnummertoevoeging,
    huisnummertoevoegingA2: aanvrager2?.adres.huisnummertoevoeging,
    landIdA1: aanvrager1.adres.land.id,
    landIdA2: aanvrager2?.adres.land.id,
    bijzondereDoelgroepId: profiel.bijzondereDoelgroep?.id,
  };
};

export type Woningzoekende = ReturnType<typeof mapZoekendeToWoningzoekende>;
