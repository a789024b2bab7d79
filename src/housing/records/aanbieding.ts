import type { DwellingTypeCategorie } from './advertentie';
import { booleanOrNull, dateWhenPresent, readFlags, type Sent } from './conversion';
import type { Adres, ProcesUitleg, ToewijzingContact, ToewijzingModel } from './reactie';
import type { ToewijzingStatusCode } from './toewijzingStatus';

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
      afbeeldingen?: { label: string; type: string; locatie: string }[] | null;
      verhuurder?: { naam: string } | null;
      corporatie?: { naam: string } | null;
      beschikbaarPerDatum?: Date | null;
      huidigeHuurder?: HuidigeHuurder | null;
    };
  };
}

const mapBezichtiging = (bezichtiging: Sent<Bezichtiging>): Bezichtiging => ({
  ...bezichtiging,
  datum: dateWhenPresent(bezichtiging.datum),
  uitersteReactiedatumAanwezigheid: dateWhenPresent(bezichtiging.uitersteReactiedatumAanwezigheid),
  aanwezigheid: booleanOrNull(bezichtiging.aanwezigheid),
});

export const mapAanbieding = (aanbieding: Sent<Aanbieding>): Aanbieding => {
  const { bezichtiging, toewijzing } = aanbieding;
  const { woning } = toewijzing;
  return {
    ...readFlags(aanbieding, 'gegevensGecontroleerd'),
    uitersteReactiedatum: dateWhenPresent(aanbieding.uitersteReactiedatum),
    intakeDatum: dateWhenPresent(aanbieding.intakeDatum),
    bezichtiging: bezichtiging && mapBezichtiging(bezichtiging),
    toewijzing: {
      ...toewijzing,
      woning: {
        ...woning,
        beschikbaarPerDatum: dateWhenPresent(woning.beschikbaarPerDatum),
        huidigeHuurder: woning.huidigeHuurder && {
          ...woning.huidigeHuurder,
          vertrekdatum: dateWhenPresent(woning.huidigeHuurder.vertrekdatum),
        },
      },
    },
  };
};

export interface AanbiedingenResponse {
  data: Aanbieding[];
}

export const mapAanbiedingenResponse = ({ data }: Sent<AanbiedingenResponse>): AanbiedingenResponse => ({
  data: data.map(mapAanbieding),
});
