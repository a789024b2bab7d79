import type { DwellingTypeCategorie, ModelCategorieCode } from './advertentie';
import { dateOrNull, dateWhenPresent, readFlags, type Sent } from './conversion';
import type { ToewijzingStatusCode } from './toewijzingStatus';

/** The list that a reaction stands in. */
export enum ReactionType {
  ACTIVE = 'actief',
  IN_TREATMENT = 'inbehandeling',
  HISTORICAL = 'historisch',
}

/** Asks the home seeker to think again before reacting. */
export enum PossibleReactionWaarschuwing {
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
  reactie: { positie: number; datum: Date; meetdatum: Date };
  zoekende: { zoekendeVanReactie: boolean; inschrijfdatum: Date };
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
  sluitingsdatum?: Date | null;
  volgordeBepaaldOp: Date | null;
  annuleerDatum: Date | null;
  annuleerReden?: unknown;
  huidigeAanbieding?: HuidigeAanbieding | null;
  procesUitleg?: ProcesUitleg | null;
  contactgegevens?: ToewijzingContact | null;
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
  datum: Date;
  /** 0 or absent when there is none. */
  positie?: number | null;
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
  datum: Date;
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
    kanNietReagerenRedenen: string[];
    waarschuwingen: PossibleReactionWaarschuwing[];
  };
}

export interface ToewijzingOvereenkomendeWachttijd {
  wachttijdenInMaanden: number[];
  aantalMaandenTerugkijken: number;
}

const mapHuidigeAanbieding = (aanbieding: Sent<HuidigeAanbieding>): HuidigeAanbieding => ({
  ...aanbieding,
  uitersteReactieDatum: dateOrNull(aanbieding.uitersteReactieDatum),
  huurcontractGetekendDatum: dateOrNull(aanbieding.huurcontractGetekendDatum),
  reactie: {
    ...aanbieding.reactie,
    datum: new Date(aanbieding.reactie.datum),
    meetdatum: new Date(aanbieding.reactie.meetdatum),
  },
  zoekende: {
    ...readFlags(aanbieding.zoekende, 'zoekendeVanReactie'),
    inschrijfdatum: new Date(aanbieding.zoekende.inschrijfdatum),
  },
});

export const mapReactie = (reactie: Sent<Reactie>): Reactie => {
  const { toewijzing, persoonlijkeAanbiedinggegevens } = reactie;
  return {
    ...readFlags(
      reactie,
      'positieIsDefinitief',
      'positieWordtBerekend',
      'kanVerwijderdWorden',
      'isWithdrawn',
    ),
    datum: new Date(reactie.datum),
    toewijzing: {
      ...toewijzing,
      sluitingsdatum: dateWhenPresent(toewijzing.sluitingsdatum),
      volgordeBepaaldOp: dateOrNull(toewijzing.volgordeBepaaldOp),
      annuleerDatum: dateOrNull(toewijzing.annuleerDatum),
      huidigeAanbieding: toewijzing.huidigeAanbieding && mapHuidigeAanbieding(toewijzing.huidigeAanbieding),
      woning: {
        ...readFlags(toewijzing.woning, 'flexibelHurenActief', 'rechtOpHuurprijsverlaging'),
        beschikbaarPerDatum: dateOrNull(toewijzing.woning.beschikbaarPerDatum),
      },
    },
    persoonlijkeAanbiedinggegevens: {
      ...readFlags(
        persoonlijkeAanbiedinggegevens,
        'neemtDeelAanHuidigeGroepsaanbieding',
        'neemtDeelAanHuidigeInteressepeiling',
      ),
      peilingUitersteReactieDatum: dateOrNull(persoonlijkeAanbiedinggegevens.peilingUitersteReactieDatum),
      peilingBezichtigingsdatum: dateOrNull(persoonlijkeAanbiedinggegevens.peilingBezichtigingsdatum),
    },
  };
};

export const mapReactiesResponse = (response: Sent<ReactiesResponse>): ReactiesResponse => ({
  ...response,
  data: response.data.map(mapReactie),
});

export const mapToevoegenReactieValidatie = ({
  mogelijkeReactie,
}: Sent<ToevoegenReactieValidatie>): ToevoegenReactieValidatie => ({
  mogelijkeReactie: readFlags(mogelijkeReactie, 'kanReageren'),
});

export const mapReactieTimeline = (steps: Sent<ReactieTimelineStep>[]): ReactieTimeline =>
  steps.map((step) => ({ ...step, datum: new Date(step.datum) }));
