/*
 * Turns the back end's reply about a registered home seeker into a typed record, and answers a few
 * questions about that record. mapZoekendeResponse is the way in: it hands each nested part to a
 * reader of its own, and both applicants go through the same one. Members without a reader, such
 * as achternaam, get no conversion here. The helpers at the end take only the members they need,
 * so a caller can pass a part of a record. They rely on the mapped form, above all on blokkade
 * being null when there is no block.
 */
import { date, list, mapBoolean, number, record, whenPresent } from '@/app/request/conversion';
import type { VoorrangType } from './voorrang';

/** How far the renewal of a registration has come. */
export enum Verlengstatus {
  GESTART = 'Gestart',
  BEVESTIGD = 'Bevestigd',
  HERINNERD = 'Herinnerd',
  HERINNERD_NIET_GEREAGEERD = 'Herinnerd niet gereageerd',
  HERINNERD_NIET_BETAALD = 'Herinnerd niet betaald',
}

/**
 * A registration can hold several of these at once, so look through the whole list instead of at
 * its first entry.
 */
export enum InschrijvingTypeCode {
  STUDENT = 'student',
  RECHTSPERSOON = 'rechtspersoon',
  ACCOMODATE = 'accomodate',
}

export interface Inschrijfgegevens {
  inschrijfdatum: Date | null;
  inschrijvingGeldigTotEnMet?: Date | null;
  uitschrijfdatum?: Date | null;
  /** Set exactly when the registration has ended. */
  uitschrijfReden?: unknown;
  maximaleInschrijftijdEinddatum?: Date | null;
  verlengstatus?: Verlengstatus | null;
  /**
   * The reader passes no item reader for this list, so nothing here checks a code against the
   * enum.
   */
  inschrijvingTypes: { code: InschrijvingTypeCode }[];
  /** Set when an organisation holds the registration. */
  organisatie?: unknown;
}

export interface ExtraInschrijfduur {
  aantalMaanden: number;
  einddatum: Date | null;
  reden?: { naam: string } | null;
  gemeentes: { id: number; naam: string }[];
}

/**
 * Mind the units: inschrijfduurInDagen counts days, while the extra duration beside it counts
 * months.
 */
export interface Profiel {
  inschrijfduurInDagen: number;
  extraInschrijfduur?: ExtraInschrijfduur | null;
  /** When the household settled in the region. */
  vestigingsdatum?: Date | null;
  huishoudgrootte: number;
  aantalMeeverhuizendeKinderen: number;
  aantalMeeverhuizendeKinderenOnder18: number;
  /**
   * null and 0 are different answers under this type, so compare with null instead of testing for
   * a truthy value.
   */
  verzamelinkomen: number | null;
  heeftVermogen: boolean;
  /**
   * Unless this is true, a search gets the extra condition that isExtraAanbod is "0".
   */
  heeftToegangTotExtraAanbod: boolean;
  neemtDeelAanHaastrij: boolean;
  heeftActiefWoningruilprofiel: boolean;
  isAowLeeftijdBereikt: boolean;
  heeftElkHuishoudLidOnderbouwdInkomen?: boolean;
  heeftElkHuishoudLidMetInkomensverklaringOnderbouwdInkomen: boolean;
  heeftElkHuishoudLidMetMijnOverheidOnderbouwdInkomen: boolean;
  soortWoningzoekende?: { starterDoorstromer: string } | null;
  bijzondereDoelgroep?: { id: number } | null;
  bijzonderheden?: unknown;
}

/** A block on the registration: at the listed corporations, or everywhere. */
export interface Blokkade {
  /** Absent for a block without end. */
  einddatum?: Date | null;
  reden?: { naam?: string | null } | null;
  /**
   * Empty means that the block holds everywhere, not that it holds nowhere.
   */
  corporaties: { id: number; naam: string }[];
}

export interface Persoonsgegevens {
  voornamen?: string | null;
  voorletters?: string | null;
  tussenvoegsel?: string | null;
  achternaam: string;
  /**
   * A moment, not a bare calendar day: midnight on 1 March 2000 in the Netherlands is 23:00 UTC on
   * 29 February. Read it in the Dutch time zone when working out an age.
   */
  geboortedatum: Date | null;
  gender?: { id: number } | null;
}

export interface Aanvrager {
  inschrijfdatum: Date | null;
  uitschrijfdatum?: Date | null;
  persoonsgegevens: Persoonsgegevens;
  adres: {
    postcode: string;
    huisnummer: number;
    huisnummertoevoeging?: string | null;
    land: { id: number };
    regio?: { id: number } | null;
  };
  contactgegevens: {
    telefoonnummers: { mobiel?: string | null; prive?: string | null; overig?: string | null };
  };
}

/** The registered home seeker. */
export interface Zoekende {
  id: number;
  inschrijfgegevens: Inschrijfgegevens;
  profiel: Profiel;
  /**
   * null when there is no block; isBlockedByAllCorporations compares with exactly that value.
   */
  blokkade: Blokkade | null;
  aanvrager1: Aanvrager;
  aanvrager2?: Aanvrager | null;
  contactgegevens: { emailadressen: { emailadres: string }[] };
  voorrangen: { type: VoorrangType; reden?: { naam: string } | null }[];
  /**
   * Each level can be missing, so a reader has to step through with optional chaining.
   */
  betaalgegevens?: { doorlopendeMachtiging?: { gevalideerd: boolean } | null } | null;
}

const readBlokkade = record<Blokkade>({
  einddatum: whenPresent(date),
  corporaties: list(record({ id: number })),
});

const readAanvrager = record<Aanvrager>({
  inschrijfdatum: date,
  uitschrijfdatum: whenPresent(date),
  persoonsgegevens: record({ geboortedatum: date, gender: whenPresent(record({ id: number })) }),
  adres: record({
    huisnummer: number,
    land: record({ id: number }),
    regio: whenPresent(record({ id: number })),
  }),
});

export const mapZoekendeResponse = record<Zoekende>({
  id: number,
  inschrijfgegevens: record({
    inschrijfdatum: date,
    inschrijvingGeldigTotEnMet: whenPresent(date),
    uitschrijfdatum: whenPresent(date),
    maximaleInschrijftijdEinddatum: whenPresent(date),
    inschrijvingTypes: list(),
  }),
  profiel: record({
    inschrijfduurInDagen: number,
    extraInschrijfduur: whenPresent(
      record({ aantalMaanden: number, einddatum: date, gemeentes: list(record({ id: number })) }),
    ),
    vestigingsdatum: whenPresent(date),
    huishoudgrootte: number,
    aantalMeeverhuizendeKinderen: number,
    aantalMeeverhuizendeKinderenOnder18: number,
    verzamelinkomen: number,
    heeftVermogen: mapBoolean,
    heeftToegangTotExtraAanbod: mapBoolean,
    neemtDeelAanHaastrij: mapBoolean,
    heeftActiefWoningruilprofiel: mapBoolean,
    isAowLeeftijdBereikt: mapBoolean,
    heeftElkHuishoudLidOnderbouwdInkomen: mapBoolean,
    heeftElkHuishoudLidMetInkomensverklaringOnderbouwdInkomen: mapBoolean,
    heeftElkHuishoudLidMetMijnOverheidOnderbouwdInkomen: mapBoolean,
    bijzondereDoelgroep: whenPresent(record({ id: number })),
  }),
  // Any falsy value becomes null. Were undefined to stay, isBlockedByAllCorporations would pass
  // its null check and then fail on reading corporaties.
  blokkade: (blokkade) => (blokkade ? readBlokkade(blokkade) : null),
  aanvrager1: readAanvrager,
  aanvrager2: whenPresent(readAanvrager),
  contactgegevens: record({ emailadressen: list() }),
  voorrangen: list(),
  betaalgegevens: whenPresent(
    record({ doorlopendeMachtiging: whenPresent(record({ gevalideerd: mapBoolean })) }),
  ),
});

/**
 * Initials step in when the first names are missing or empty. Empty parts are dropped before
 * joining, so no double spaces arise: initials "J.", "de" and "Vries" give "J. de Vries", and
 * without the middle part "J. Vries".
 */
export const getFullName = ({
  voornamen,
  voorletters,
  tussenvoegsel,
  achternaam,
}: Pick<Persoonsgegevens, 'voornamen' | 'voorletters' | 'tussenvoegsel' | 'achternaam'>) =>
  [voornamen || voorletters, tussenvoegsel, achternaam].filter(Boolean).join(' ');

/** Blocked at every corporation, and not only at some. */
export const isBlockedByAllCorporations = ({ blokkade }: Pick<Zoekende, 'blokkade'>) =>
  blokkade !== null && blokkade.corporaties.length === 0;

/** Whether the home seeker has to do something to keep the registration. */
export const isVerlengActionNeeded = ({
  inschrijfgegevens,
  betaalgegevens,
}: {
  inschrijfgegevens: Pick<Inschrijfgegevens, 'verlengstatus'>;
  betaalgegevens?: Zoekende['betaalgegevens'];
}) => {
  switch (inschrijfgegevens.verlengstatus) {
    // These two need action whatever the payment data say; a validated direct debit does not
    // change the answer.
    case Verlengstatus.HERINNERD_NIET_BETAALD:
    case Verlengstatus.BEVESTIGD:
      return true;
    // Here the direct debit decides. Missing payment data count as no validated debit, so the
    // answer is then true.
    case Verlengstatus.GESTART:
    case Verlengstatus.HERINNERD_NIET_GEREAGEERD:
      // A validated direct debit pays for the renewal by itself.
      return !betaalgegevens?.doorlopendeMachtiging?.gevalideerd;
    // Reached by HERINNERD, and by a status that is null or absent.
    default:
      return false;
  }
};
