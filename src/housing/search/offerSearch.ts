import { formatISO } from 'date-fns';
import { languageMapping } from '@/app/text/serviceLocales';
import type { Inkomen } from '../client/zoekendeEndpoints';
import { type DwellingTypeCategorie, VERZAMEL_ADVERTENTIE_OBJECT_TYPE } from '../records/advertentie';
import type { Zoekende } from '../records/zoekende';
import type { FilterParam } from './filterParam';
import { mapZoekendeToWoningzoekende } from './woningzoekende';

export interface AanbodApiParameters {
  /** The app's language. */
  locale?: string;
  /** 0 asks for counts only. */
  limit?: number;
  /** From 0. */
  page?: number;
  sort?: string;
  /** What the user chose. */
  filters?: FilterParam;
  zoekende?: Zoekende;
  inkomens?: Inkomen[];
  /** Only what suits the home seeker, or only what does not. */
  passend?: boolean;
  /** The day whose new adverts are asked for. */
  gepubliceerdOp?: Date;
  woningTypeCategorie?: DwellingTypeCategorie;
  /** Home exchange, in place of the ordinary offer. */
  woningruil?: boolean;
  woningIds?: number[];
  verzamelAdvertentieId?: number;
}

const DEFAULT_LIMIT = 1000;
const MINUTE = 60_000;

const flag = (value: boolean | undefined) => (value ? '1' : '0');
const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());
const startOfNextDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + 1);

const passendCondition = (passend: boolean) => {
  const isPassend = { 'reactionData.isPassend': { $eq: flag(passend) } };
  const hasNoDwellings = {
    $and: [{ objectType: { $eq: VERZAMEL_ADVERTENTIE_OBJECT_TYPE } }, { 'woningen.length': { $eq: 0 } }],
  };
  return { $or: passend ? [isPassend] : [isPassend, hasNoDwellings] };
};

/** With milliseconds, in the phone's own time zone. */
const formatMoment = (date: Date) =>
  formatISO(date).replace(/(T\d\d:\d\d:\d\d)/, `$1.${String(date.getMilliseconds()).padStart(3, '0')}`);

/** Today goes on: what is published later today counts as well. */
const publicationConditions = (day: Date, isToday: boolean) => {
  const from = { publicationDate: { $gte: formatMoment(startOfDay(day)) } };
  if (isToday) return [from];
  const end = new Date(startOfNextDay(day).getTime() - 1);
  return [from, { publicationDate: { $lte: formatMoment(end) } }];
};

/** The request of a search: what the app always asks, what the user chose, and for whom. */
export const formatAanbodApiParameters = ({
  filters,
  zoekende,
  passend,
  gepubliceerdOp,
  inkomens,
  woningTypeCategorie,
  woningruil,
  woningIds,
  ...parameters
}: AanbodApiParameters) => {
  const { locale, limit = DEFAULT_LIMIT, verzamelAdvertentieId } = parameters;
  const now = new Date();
  const isToday = gepubliceerdOp?.toDateString() === now.toDateString();

  const conditions: object[] = [
    {
      $and: [
        { id: { $in: woningIds } },
        { isWoningruil: { $eq: flag(woningruil) } },
        { rentBuy: { $eq: 'Huur' } },
      ],
    },
  ];
  if (passend !== undefined) conditions.push(passendCondition(passend));
  if (gepubliceerdOp) conditions.push({ $and: publicationConditions(gepubliceerdOp, isToday) });
  if (woningTypeCategorie) {
    conditions.push({ $and: [{ 'dwellingType.categorie': { $eq: woningTypeCategorie } }] });
  }
  if (verzamelAdvertentieId) {
    conditions.push({ $and: [{ verzameladvertentieID: { $eq: verzamelAdvertentieId } }] });
  }
  if (!zoekende?.profiel.heeftToegangTotExtraAanbod) {
    conditions.push({ $and: [{ isExtraAanbod: { $eq: '0' } }] });
  }

  return {
    body: {
      'hidden-filters': { $and: conditions },
      filters,
      woningzoekende: zoekende && !woningruil ? mapZoekendeToWoningzoekende(zoekende, inkomens) : null,
    },
    searchParams: {
      ...parameters,
      limit,
      locale: locale && languageMapping[locale],
      ...(isToday && {
        publicatieInToekomst: Math.ceil((startOfNextDay(now).getTime() - now.getTime()) / MINUTE),
      }),
    },
  };
};
