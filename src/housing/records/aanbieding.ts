/*
 * Describes the offers that a home seeker can answer and converts them from what the service
 * sends. mapAanbiedingenResponse takes the list out of the response and puts each item through
 * mapAanbieding, which converts ids, numbers, booleans and dates down to the dwelling. The
 * address, the dwelling type and the allocation model are read with the readers of reactions, so a
 * change to those affects offers too.
 */
import { booleanOrNull, date, list, mapBoolean, number, record, whenPresent } from '@/app/request/conversion';
import type { DwellingTypeCategorie } from './advertentie';
import {
  type Adres,
  type ProcesUitleg,
  readAdres,
  readToewijzingModel,
  readWoningType,
  type ToewijzingContact,
  type ToewijzingModel,
} from './reactie';
import type { ToewijzingStatusCode } from './toewijzingStatus';

/**
 * These strings have to match what the service sends: acties is read as a plain list, without a
 * conversion of its items.
 */
export enum MogelijkeActieAanbieding {
  DESINTERESSE_TONEN = 'desinteresseTonen',
  INTERESSE_TONEN = 'interesseTonen',
  WEIGEREN = 'weigeren',
  ACCEPTEREN = 'accepteren',
  AANWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN = 'aanwezigheidBijBezichtigingAangeven',
  AFWEZIGHEID_BIJ_BEZICHTIGING_AANGEVEN = 'afwezigheidBijBezichtigingAangeven',
  REKENING_GEGEVENS_OPGEVEN = 'rekeningGegevensOpgeven',
}

export enum AanbiedingTypeNaam {
  AANBIEDING = 'aanbieding',
  GROEPSAANBIEDING = 'groepsaanbieding',
  INTERESSEPEILING = 'interessepeiling',
}

export interface Bezichtiging {
  datum?: Date | null;
  uitersteReactiedatumAanwezigheid?: Date | null;
  /** Null until the home seeker has told. */
  aanwezigheid: boolean | null;
  bezichtigingsTypeCode?: string | null;
}

/**
 * Any detail can be missing, so each has to be checked before it is shown. Of these, mapAanbieding
 * converts just vertrekdatum.
 */
export interface HuidigeHuurder {
  naam?: string | null;
  telefoonnummer?: string | null;
  emailadres?: string | null;
  opmerking?: string | null;
  vertrekdatum?: Date | null;
}

/** A dwelling offered to the home seeker, who has to answer. */
export interface Aanbieding {
  id: number;
  type: { naam: AanbiedingTypeNaam };
  /** What the home seeker may do now. */
  acties: MogelijkeActieAanbieding[];
  /** 1 when the home seeker has shown interest. */
  reactie?: number | null;
  positie?: number | null;
  uitersteReactiedatum?: Date | null;
  intakeDatum?: Date | null;
  gegevensGecontroleerd?: boolean;
  peiling?: { aantalKandidaten?: number | null } | null;
  bezichtiging?: Bezichtiging | null;
  toewijzing: {
    id: number;
    nummer: string;
    status: { code: ToewijzingStatusCode };
    model: ToewijzingModel;
    procesUitleg?: ProcesUitleg | null;
    contactgegevens?: ToewijzingContact | null;
    woning: {
      id: number;
      type: { categorie: DwellingTypeCategorie };
      adres: Adres;
      plaats?: { naam: string } | null;
      wijk?: { naam: string } | null;
      /**
       * The address of a picture is called locatie here and uri in the Picture of an advert, so
       * the two cannot be exchanged without mapping, as placedReactie does.
       */
      afbeeldingen: { label: string; type: string; locatie: string }[];
      verhuurder?: { naam: string } | null;
      corporatie?: { naam: string } | null;
      beschikbaarPerDatum?: Date | null;
      huidigeHuurder?: HuidigeHuurder | null;
    };
  };
}

/**
 * Names the fields that need a conversion; texts such as nummer are not among them. Parts that can
 * be null or absent are wrapped in whenPresent. aanwezigheid is read with booleanOrNull and not
 * mapBoolean, because null, not answered yet, has to stay apart from false.
 */
export const mapAanbieding = record<Aanbieding>({
  id: number,
  acties: list(),
  reactie: number,
  positie: number,
  uitersteReactiedatum: whenPresent(date),
  intakeDatum: whenPresent(date),
  gegevensGecontroleerd: mapBoolean,
  peiling: whenPresent(record({ aantalKandidaten: number })),
  bezichtiging: whenPresent(
    record({
      datum: whenPresent(date),
      uitersteReactiedatumAanwezigheid: whenPresent(date),
      aanwezigheid: booleanOrNull,
    }),
  ),
  toewijzing: record({
    id: number,
    model: readToewijzingModel,
    woning: record({
      id: number,
      type: readWoningType,
      adres: readAdres,
      afbeeldingen: list(),
      beschikbaarPerDatum: whenPresent(date),
      huidigeHuurder: whenPresent(record({ vertrekdatum: whenPresent(date) })),
    }),
  }),
});

export interface AanbiedingenResponse {
  data: Aanbieding[];
}

/**
 * The cast checks nothing: sent has to be an object, as reading data from null or undefined
 * throws.
 */
export const mapAanbiedingenResponse = (sent: unknown): AanbiedingenResponse => ({
  data: list(mapAanbieding)((sent as AanbiedingenResponse).data),
});
