import { differenceInMinutes, endOfDay, formatRFC3339, isToday, isValid, startOfDay } from 'date-fns';
import { languageMapping } from '../client/languageMapping';
import type { Inkomen } from '../client/zoekendeEndpoints';
import { type DwellingTypeCategorie, VERZAMEL_ADVERTENTIE_OBJECT_TYPE } from '../records/advertentie';
import type { Zoekende } from '../records/zoekende';
import type { FilterParam } from './filterParam';
import { mapZoekendeToWoningzoekende } from './woningzoekende';

const EVERYTHING = 1000;

export interface AanbodApiParameters {
  /** A language of the app. */
  locale?: string;
  /** 0 asks for counts only. */
  limit?: number;
  /** From 0. */
  page?: number;
  /** A field of an advert after "+" or "-". */
  sort?: string;
  /** What the home seeker chose. */
  filters?: FilterParam;
  zoekende?: Zoekende;
  inkomens?: Inkomen[];
  /** What suits the home seeker, or what does not; without it both. */
  passend?: boolean;
  /** The day of publication. */
  gepubliceerdOp?: Date;
  woningTypeCategorie?: DwellingTypeCategorie;
  /** Home exchange instead of the regular offer. */
  woningruil?: boolean;
  woningIds?: number[];
  verzamelAdvertentieId?: number;
}

const flag = (value: boolean | undefined) => (value ? '1' : '0');

const toMoment = (date: Date) => formatRFC3339(date, { fractionDigits: 3 });

const suitability = (passend: boolean): FilterParam => ({
  $or: [
    { 'reactionData.isPassend': { $eq: flag(passend) } },
    // A collective advert without any dwelling left suits nobody.
    ...(passend
      ? []
      : [
          {
            $and: [
              { objectType: { $eq: VERZAMEL_ADVERTENTIE_OBJECT_TYPE } },
              { 'woningen.length': { $eq: 0 } },
            ],
          },
        ]),
  ],
});

/** Today's list also shows what goes online later today. An earlier day is over. */
const publication = (day: Date): FilterParam => ({
  $and: [
    { publicationDate: { $gte: toMoment(startOfDay(day)) } },
    ...(isToday(day) ? [] : [{ publicationDate: { $lte: toMoment(endOfDay(day)) } }]),
  ],
});

const getMinutesLeftToday = () => {
  const now = new Date();
  return differenceInMinutes(endOfDay(now), now, { roundingMethod: 'ceil' });
};

/** The body and the address parameters of a search. */
export const formatAanbodApiParameters = ({
  filters,
  zoekende,
  inkomens,
  passend,
  gepubliceerdOp,
  woningTypeCategorie,
  woningruil,
  woningIds,
  locale,
  limit = EVERYTHING,
  ...searchParams
}: AanbodApiParameters) => {
  const { verzamelAdvertentieId } = searchParams;
  // A day can come from a link that is not in order.
  const day = gepubliceerdOp && isValid(gepubliceerdOp) ? gepubliceerdOp : undefined;
  const hiddenFilters = [
    {
      $and: [
        { id: { $in: woningIds } },
        { isWoningruil: { $eq: flag(woningruil) } },
        { rentBuy: { $eq: 'Huur' } },
      ],
    },
    passend !== undefined && suitability(passend),
    day && publication(day),
    woningTypeCategorie && { $and: [{ 'dwellingType.categorie': { $eq: woningTypeCategorie } }] },
    verzamelAdvertentieId && { $and: [{ verzameladvertentieID: { $eq: verzamelAdvertentieId } }] },
    !zoekende?.profiel.heeftToegangTotExtraAanbod && { $and: [{ isExtraAanbod: { $eq: '0' } }] },
  ].filter(Boolean);

  return {
    body: {
      'hidden-filters': { $and: hiddenFilters },
      filters,
      woningzoekende: !woningruil && zoekende ? mapZoekendeToWoningzoekende(zoekende, inkomens) : null,
    },
    searchParams: {
      ...searchParams,
      limit,
      locale: locale && languageMapping[locale],
      publicatieInToekomst: day && isToday(day) ? getMinutesLeftToday() : undefined,
    },
  };
};
