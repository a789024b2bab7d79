/*
 * Decides which translation keys describe a reaction and which values those texts can be filled
 * with. getReactieStatusKeys turns type, status and dates into an ordered list of keys, with the
 * help of getProgressKeys for reactions that are not historical. The hooks in
 * useReactieStatusTexts translate these keys with the values from getReactieTranslationParams, and
 * ask gebruiktVertalingEenPositie whether a text without a position is needed. The functions keep
 * no state, and those that compare dates take the current moment as an argument.
 */
import type { TFunction } from 'i18next';
import { capitalizer } from '@/app/text/capitalizer';
import { type Reactie, ReactionType } from '../records/reactie';
import { getStatusMeaning, ToewijzingStatusCode as Status } from '../records/toewijzingStatus';

/**
 * Has to accept a missing date, since the dates of an offer are passed on unchecked.
 */
type FormatDate = (date: Date | null | undefined, formatting?: Intl.DateTimeFormatOptions) => string;

const DATE_AND_TIME = {
  day: 'numeric',
  month: 'numeric',
  year: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
} as const;

/** What the texts about a reaction can tell of it. */
export const getReactieTranslationParams = (
  reactie: Reactie | null | undefined,
  t: TFunction,
  formatDate: FormatDate,
): Record<string, unknown> => {
  if (!reactie) return {};
  const { toewijzing, persoonlijkeAanbiedinggegevens } = reactie;
  // Missing as long as there is no current offer; the values taken from it are then undefined, or
  // what formatDate makes of that.
  const { huidigeAanbieding: aanbieding } = toewijzing;
  return {
    reactiedatum: formatDate(reactie.datum, DATE_AND_TIME),
    annuleerDatum: formatDate(toewijzing.annuleerDatum),
    huidigePositie: reactie.positie,
    aantalReacties: toewijzing.aantalReacties,
    categorie: t(toewijzing.woning.type.categorie),
    reactiepositieHuidigeAanbieding: aanbieding?.reactie.positie,
    uitersteReactiedatum: formatDate(aanbieding?.uitersteReactieDatum, DATE_AND_TIME),
    aantalKandidatenInGroepsaanbieding: aanbieding?.aantalKandidatenInPeiling,
    datumHuurcontractGetekend: formatDate(aanbieding?.huurcontractGetekendDatum),
    woningzoekendeInschrijfdatum: formatDate(aanbieding?.zoekende.inschrijfdatum),
    reactiedatumHuidigeAanbieding: formatDate(aanbieding?.reactie.meetdatum, DATE_AND_TIME),
    verantwoording: aanbieding?.verantwoording,
    weigeringsreden: persoonlijkeAanbiedinggegevens.weigeringsReden,
    annuleerreden: toewijzing.annuleerReden,
  };
};

/**
 * Each name is filled in with its own placeholder, so a text that uses it still shows the
 * placeholder after translation and can be searched for it.
 */
const positions = {
  huidigePositie: '{{huidigePositie}}',
  reactiepositieHuidigeAanbieding: '{{reactiepositieHuidigeAanbieding}}',
};

/** Whether a text names a position; for reactions without one there is another text. */
export const gebruiktVertalingEenPositie = (t: TFunction, key: string) => {
  // For a text like 'You are number {{huidigePositie}}' the translation comes out unchanged and
  // the search below finds the mark; a text without either name gives false.
  const text = t(key, positions);
  return Object.values(positions).some((placeholder) => text.includes(placeholder));
};

export const isOwnAanbieding = ({ toewijzing }: Reactie) =>
  !!toewijzing.huidigeAanbieding?.zoekende.zoekendeVanReactie;

/**
 * A missing date is never past, and the moment itself counts as past. useReactieStatusTexts relies
 * on the latter, as it passes exactly such a moment as now.
 */
const isPast = (date: Date | null, now: Date) => !!date && date <= now;

/** How the survey or the viewing that the home seeker was asked for goes on. */
const getProgressKeys = (reactie: Reactie, now: Date) => {
  const { status, model } = reactie.toewijzing;
  // An offer to the home seeker has one text for each status, whatever the poll dates are.
  if (isOwnAanbieding(reactie)) return [`Voortgang-details-vervolg-${status}`];
  const { peilingUitersteReactieDatum, peilingBezichtigingsdatum } = reactie.persoonlijkeAanbiedinggegevens;
  const isPollClosed = isPast(peilingUitersteReactieDatum, now);
  const isViewingPast = isPast(peilingBezichtigingsdatum, now);
  // Both, or just one of them, can apply. Closed poll and no viewing gives both; closed poll with
  // the viewing still to come gives the second; closed poll and past viewing gives the first.
  // Without a closing date the poll counts as open, which gives the second.
  return [
    isPollClosed &&
      (!peilingBezichtigingsdatum || isViewingPast) &&
      `VoortgangPositie-details-vervolg-peiling-niet-gestopt-${status}`,
    (!isPollClosed || !isViewingPast) &&
      `VoortgangPositie-details-vervolg${capitalizer(model.code ?? '')}-${status}`,
  ];
};

interface StatusKey {
  key: string;
  /** Has a text of its own for a reaction without a position. */
  dependsOnPosition?: boolean;
}

/** The keys of all that can be said of where a reaction stands, in order. Many have an empty text. */
export const getReactieStatusKeys = (reactie: Reactie, now: Date): StatusKey[] => {
  const { type, toewijzing, persoonlijkeAanbiedinggegevens: own } = reactie;
  const { status, model, woning } = toewijzing;
  const isOwn = isOwnAanbieding(reactie);
  const isHistorical = type === ReactionType.HISTORICAL;
  // Someone who takes part in a group offer or a poll does not get the text about a dwelling under
  // treatment.
  const takesPart = own.neemtDeelAanHuidigeGroepsaanbieding || own.neemtDeelAanHuidigeInteressepeiling;

  // The order here is the order in which the texts appear. A condition that fails leaves false in
  // its place, to be dropped at the end. Historical reactions skip the progress keys, but get the
  // model text back once the contract is signed with another.
  const keys: (StatusKey | false)[] = [
    type === ReactionType.IN_TREATMENT &&
      !isOwn &&
      !takesPart && { key: `reactiestatus-${status}-${woning.type.categorie}`, dependsOnPosition: true },
    !(isHistorical && status === Status.IN_TOEWIJZING) &&
      !isOwn && { key: `reactiestatus-details-${status}`, dependsOnPosition: true },
    ...(isHistorical ? [] : getProgressKeys(reactie, now)).map((key) => key !== false && { key }),
    isHistorical && { key: `reactiestatus-historisch-${status}`, dependsOnPosition: true },
    isHistorical &&
      status === Status.HUURCONTRACT_GETEKEND &&
      !isOwn && { key: `VoortgangPositie-details-vervolg${capitalizer(model.code ?? '')}-${status}` },
    isHistorical && !!getStatusMeaning(status).isRejection && { key: 'AangebodenAanU-historisch-reject' },
    isHistorical && !!own.weigeringsReden && { key: 'VoortgangPositie-details-vervolg-zelf-geweigerd' },
  ];
  return keys.filter((key) => key !== false);
};
