/*
 * Describes reactions, their allocations and the related answers as the app uses them, and builds
 * the readers that turn what the service sends into those shapes. Each reader is a table of
 * members to convert: a member named in it goes through its own reader, and one left out passes as
 * sent. Small readers, such as those for the model, the address and the current offer, are nested
 * in mapReactie, which in turn reads each item of mapReactiesResponse. A type and its reader
 * therefore have to change together, or a date or number stays the text that was sent.
 */
import { date, list, mapBoolean, number, type Reader, record, whenPresent } from '@/app/request/conversion';
import { DwellingTypeCategorie, type ModelCategorieCode } from './advertentie';
import type { ToewijzingStatusCode } from './toewijzingStatus';

/** The list that a reaction stands in. */
export enum ReactionType {
  /**
   * No reader converts `type`, so these texts have to equal what the service sends, letter for
   * letter.
   */
  ACTIVE = 'actief',
  IN_TREATMENT = 'inbehandeling',
  HISTORICAL = 'historisch',
}

/** Asks the home seeker to think again before reacting. */
export enum PossibleReactionWaarschuwing {
  /**
   * The list of warnings is read without a reader for its items, so a code missing from this enum
   * still reaches the app.
   */
  TOESLAGGRENS_BOVEN_KALE_HUUR = 'WINKEL-REACTIE-BEVESTIGING-TOESLAGGRENS-BOVEN-KALEHUUR',
  REACTIE_ONDER_KORTINGSGRENS = 'WINKEL-REACTIE-BEVESTIGING-ONDER-KORTINGSGRENS',
}

export interface Adres {
  straatnaam: string;
  huisnummer?: number | null;
  huisnummertoevoeging?: string | null;
  plaatsnaam: string;
}

export interface ToewijzingModel {
  id: number;
  code?: string;
  categorie?: { code: ModelCategorieCode };
}

export interface ProcesUitleg {
  tekst?: string | null;
  video?: { url?: string | null } | null;
}

/** Whom to ask about an allocation. */
export interface ToewijzingContact {
  naam?: string | null;
  email?: string | null;
  telefoonnummer?: string | null;
}

/** The offer that is out for an allocation, to this home seeker or another. */
export interface HuidigeAanbieding {
  reactie: { positie: number; datum: Date | null; meetdatum: Date | null };
  zoekende: { zoekendeVanReactie: boolean; inschrijfdatum: Date | null };
  uitersteReactieDatum: Date | null;
  aantalKandidatenInPeiling?: number | null;
  huurcontractGetekendDatum: Date | null;
  verantwoording?: string | null;
}

export interface ReactieToewijzing {
  id: number;
  nummer: string;
  status: ToewijzingStatusCode;
  model: ToewijzingModel;
  aantalReacties?: number | null;
  /**
   * Undefined when it wasn't sent and null when the text sent is no real date, such as
   * "0000-00-00". The two dates below are null in both cases.
   */
  sluitingsdatum?: Date | null;
  volgordeBepaaldOp: Date | null;
  annuleerDatum: Date | null;
  /**
   * Passes through as sent, so code that uses it must check its form first.
   */
  annuleerReden?: unknown;
  huidigeAanbieding?: HuidigeAanbieding | null;
  procesUitleg?: ProcesUitleg | null;
  contactgegevens?: ToewijzingContact | null;
  /**
   * The address occurs twice, on the dwelling itself and under `adres`, and the house number is
   * converted in both places.
   */
  woning: Adres & {
    id: number;
    type: { categorie: DwellingTypeCategorie };
    adres: Adres;
    wijk?: string | null;
    verhuurder?: string | null;
    hoofdAfbeelding?: { locatie: string; label: string } | null;
    beschikbaarPerDatum: Date | null;
    flexibelHurenActief?: boolean;
    flexibeleNettoHuur?: number | null;
    flexibeleTotaleHuur?: number | null;
    rechtOpHuurprijsverlaging?: boolean;
  };
}

/** What the home seeker answered to an advert. */
export interface Reactie {
  id: number;
  type: ReactionType;
  datum: Date | null;
  /** 0 or absent when there is none. */
  positie?: number | null;
  /**
   * After mapReactie this and the next flag are false when they weren't sent, so absent and no
   * can't be told apart.
   */
  positieIsDefinitief?: boolean;
  positieWordtBerekend?: boolean;
  kanVerwijderdWorden: boolean;
  /** Set here, for the pages about it that are still open. */
  isWithdrawn?: boolean;
  motivatie?: string | null;
  toewijzing: ReactieToewijzing;
  persoonlijkeAanbiedinggegevens: {
    neemtDeelAanHuidigeGroepsaanbieding?: boolean;
    neemtDeelAanHuidigeInteressepeiling?: boolean;
    /**
     * Null, not undefined, when not sent, and the same goes for the viewing date below.
     */
    peilingUitersteReactieDatum: Date | null;
    peilingBezichtigingsdatum: Date | null;
    weigeringsReden?: unknown;
    aantalVoorgaandeKandidaten?: number | null;
  };
}

export interface ReactiesResponse {
  data: Reactie[];
  /** `page` counts from 0. */
  _metadata: { page: { page: number; pageCount: number; totalCount: number } };
}

export interface ReactieTimelineStep {
  code: string;
  datum: Date | null;
  positieAangebodenKandidaat?: number;
  aantalPeilingKandidaten?: number;
}

/** Oldest first. */
export type ReactieTimeline = ReactieTimelineStep[];

/** The back end's verdict on a reaction that the home seeker could place. */
export interface ToevoegenReactieValidatie {
  mogelijkeReactie: {
    kanReageren: boolean;
    /** 0 or absent when there is none. */
    positie?: number | null;
    /**
     * Empty when nothing was sent, so it can be looped over without a check.
     */
    kanNietReagerenRedenen: string[];
    waarschuwingen: PossibleReactionWaarschuwing[];
  };
}

export interface ToewijzingOvereenkomendeWachttijd {
  wachttijdenInMaanden: number[];
  aantalMaandenTerugkijken: number;
}

/**
 * `code` and `categorie` pass as sent.
 */
export const readToewijzingModel = record<ToewijzingModel>({ id: number });
export const readAdres = record<Adres>({ huisnummer: number });
/** Of a dwelling without a type the app tells as of a home. */
export const readWoningType: Reader<{ categorie: DwellingTypeCategorie }> = (type) =>
  (type || { categorie: DwellingTypeCategorie.WONING }) as { categorie: DwellingTypeCategorie };
/** An offer made has its status in a record, and a reaction may have too. */
const readStatus: Reader<ToewijzingStatusCode> = (status) =>
  (status as { code?: ToewijzingStatusCode } | null)?.code ?? (status as ToewijzingStatusCode);

/**
 * Used only through whenPresent. Read directly, an allocation without an offer would get an object
 * full of nulls, and a test such as `!toewijzing.huidigeAanbieding` would no longer find it.
 */
const readHuidigeAanbieding = record<HuidigeAanbieding>({
  reactie: record({ positie: number, datum: date, meetdatum: date }),
  zoekende: record({ zoekendeVanReactie: mapBoolean, inschrijfdatum: date }),
  uitersteReactieDatum: date,
  aantalKandidatenInPeiling: number,
  huurcontractGetekendDatum: date,
});

/**
 * Nested records are built even when their part wasn't sent: a reaction without
 * `persoonlijkeAanbiedinggegevens` still gets that object, with null dates and false flags. Only
 * the current offer and the closing date keep their absence.
 */
export const mapReactie = record<Reactie>({
  id: number,
  datum: date,
  positie: number,
  positieIsDefinitief: mapBoolean,
  positieWordtBerekend: mapBoolean,
  kanVerwijderdWorden: mapBoolean,
  isWithdrawn: mapBoolean,
  toewijzing: record({
    id: number,
    status: readStatus,
    model: readToewijzingModel,
    aantalReacties: number,
    sluitingsdatum: whenPresent(date),
    volgordeBepaaldOp: date,
    annuleerDatum: date,
    huidigeAanbieding: whenPresent(readHuidigeAanbieding),
    woning: record({
      id: number,
      type: readWoningType,
      huisnummer: number,
      adres: readAdres,
      beschikbaarPerDatum: date,
      flexibelHurenActief: mapBoolean,
      flexibeleNettoHuur: number,
      flexibeleTotaleHuur: number,
      rechtOpHuurprijsverlaging: mapBoolean,
    }),
  }),
  persoonlijkeAanbiedinggegevens: record({
    neemtDeelAanHuidigeGroepsaanbieding: mapBoolean,
    neemtDeelAanHuidigeInteressepeiling: mapBoolean,
    peilingUitersteReactieDatum: date,
    peilingBezichtigingsdatum: date,
    aantalVoorgaandeKandidaten: number,
  }),
});

/**
 * The page numbers are converted as well, so "0" becomes 0 and can be counted on from.
 */
export const mapReactiesResponse = record<ReactiesResponse>({
  data: list(mapReactie),
  _metadata: record({ page: record({ page: number, pageCount: number, totalCount: number }) }),
});

/**
 * A verdict without `kanReageren` reads as false, so a reaction is possible only on an explicit
 * yes.
 */
export const mapToevoegenReactieValidatie = record<ToevoegenReactieValidatie>({
  mogelijkeReactie: record({
    kanReageren: mapBoolean,
    positie: number,
    kanNietReagerenRedenen: list(),
    waarschuwingen: list(),
  }),
});

/**
 * Nothing is sorted here: the order is the one in which the steps were sent.
 */
export const mapReactieTimeline = list(
  record<ReactieTimelineStep>({
    datum: date,
    positieAangebodenKandidaat: number,
    aantalPeilingKandidaten: number,
  }),
);

/**
 * Months that are no number are dropped, not kept as null: [null, "1", "veel", 2] becomes [1, 2].
 * A place in the list thus needn't match the place in what was sent.
 */
export const mapOvereenkomendeWachttijd = record<ToewijzingOvereenkomendeWachttijd>({
  wachttijdenInMaanden: list(number),
  aantalMaandenTerugkijken: number,
});
