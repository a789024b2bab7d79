import { useMemo } from 'react';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import {
  useGetAdvertentiesQuery,
  useGetLocatiesQuery,
  useGetOffersQuery,
  useGetProjectOffersQuery,
  useGetVerzamelAdvertentieQuery,
} from '@/housing/client/offerEndpoints';
import {
  useGetBeschikbaarVoorWoningruilQuery,
  useGetProjectOfferRegistrationsQuery,
} from '@/housing/client/woningEndpoints';
import { after } from '@/housing/hooks/after';
import { useInkomens } from '@/housing/hooks/useInkomens';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { DwellingTypeCategorie } from '@/housing/records/advertentie';
import { FilterService } from './filters/filterQuery';
import { selectFilters } from './filters/filtersSlice';
import type { FilterState } from './filters/model';
import { useFilterConfigurations, useZoekprofielOptions } from './filters/useFilterConfigurations';
import { type SortingType, selectActiveSorting } from './offersSlice';

const ALL = 9999;
const keepFresh = { refetchOnFocus: true, refetchOnReconnect: true };

const noAnswer = { data: null, _metadata: null };
const noLocations = { data: [], _metadata: null };
const noCount = { _metadata: null };

interface QueryState<Answer> {
  currentData?: Answer;
  isFetching: boolean;
}

/** The answer to just this question, or what stands for none. */
const orElse = <Answer, Placeholder, State extends QueryState<Answer>>(
  query: State & QueryState<Answer>,
  placeholder: Placeholder,
) => ({
  ...query,
  data: (query.currentData ?? placeholder) as NonNullable<State['currentData']> | Placeholder,
  isLoading: query.isFetching && query.currentData === undefined,
});

/** For whom, in which language and in which order to search. While the app is locked that is for nobody. */
export const useSearchContext = (sortingType?: SortingType) => {
  const sessionIsValid = useSessionIsValid();
  const zoekendeQuery = useZoekende();
  const zoekende = sessionIsValid ? zoekendeQuery.currentData : undefined;
  const inkomensQuery = useInkomens();
  const { currentData: inkomens } = inkomensQuery;
  const locale = useAppSelector((state) => state.language.language);
  const sort = useAppSelector(selectActiveSorting(sortingType))?.property?.[0];
  return {
    context: { zoekende, inkomens, locale, sort },
    isKnown: !!zoekende && !!inkomens,
    required: [zoekendeQuery, inkomensQuery],
  };
};

/** The user's filters, or others, as a condition; nothing until it is known what there is to filter. */
const useFilterParam = (others?: Partial<FilterState>, negated = false) => {
  const chosen = useAppSelector(selectFilters);
  const configurations = useFilterConfigurations();
  const lists = others?.lists;
  const additionalCategories = others?.additionalCategories;
  return useMemo(() => {
    const filters = lists && additionalCategories ? { lists, additionalCategories } : chosen;
    return configurations ? FilterService.createFilterParam(filters, configurations, negated) : undefined;
  }, [lists, additionalCategories, chosen, configurations, negated]);
};

interface Page {
  woningTypeCategorie?: DwellingTypeCategorie;
  limit?: number;
  page?: number;
}

/** The adverts that suit the home seeker and pass the filters. */
export const useAdvertenties = ({
  woningTypeCategorie,
  limit = ALL,
  page = 0,
  queryFilters,
}: Page & { queryFilters?: Partial<FilterState> } = {}) => {
  const { isKnown, context, required } = useSearchContext();
  const filters = useFilterParam(queryFilters);
  const options = useZoekprofielOptions();
  const query = useGetAdvertentiesQuery(
    { ...context, filters, passend: true, woningTypeCategorie, limit, page },
    { skip: !isKnown || !filters, ...keepFresh },
  );
  return orElse(after([...required, options], query), noAnswer);
};

const noIds: number[] = [];

/** The dwellings whose tenants and the home seeker could take each other's. */
export const useHomeExchange = (skip = false) => {
  const { zoekendeId, skip: isTooEarly } = useZoekendeArguments();
  const query = useGetBeschikbaarVoorWoningruilQuery({ id: zoekendeId }, { skip: skip || isTooEarly });
  return { ...query, woningIds: query.currentData?.woningIds ?? noIds };
};

/** The search for these dwellings, once they are known. */
const useHomeExchangeSearch = (woningTypeCategorie?: DwellingTypeCategorie) => {
  const { zoekende, locale, sort } = useSearchContext().context;
  const exchange = useHomeExchange();
  const { woningIds } = exchange;
  return {
    search: { locale, passend: false, sort, woningTypeCategorie, woningruil: true, woningIds },
    isKnown: !!zoekende && !!exchange.currentData,
    required: [exchange],
  };
};

export const useHomeExchangeAdvertenties = ({ woningTypeCategorie, limit = ALL, page = 0 }: Page = {}) => {
  const { search, isKnown, required } = useHomeExchangeSearch(woningTypeCategorie);
  const query = useGetAdvertentiesQuery({ ...search, limit, page }, { skip: !isKnown, ...keepFresh });
  return orElse(after(required, query), noAnswer);
};

/** Where the adverts of `useAdvertenties` stand. */
export const useLocaties = (woningTypeCategorie?: DwellingTypeCategorie) => {
  const { isKnown, context, required } = useSearchContext();
  const filters = useFilterParam();
  const options = useZoekprofielOptions();
  const query = useGetLocatiesQuery(
    { ...context, filters, passend: true, woningTypeCategorie },
    { skip: !isKnown || !filters, ...keepFresh },
  );
  return orElse(after([...required, options], query), noLocations);
};

export const useHomeExchangeLocaties = (woningTypeCategorie?: DwellingTypeCategorie) => {
  const { search, isKnown, required } = useHomeExchangeSearch(woningTypeCategorie);
  const query = useGetLocatiesQuery(search, { skip: !isKnown, ...keepFresh });
  return orElse(after(required, query), noLocations);
};

/** The adverts that suit the home seeker but not the filters. */
export const useFilteredOutOffers = (
  woningTypeCategorie?: DwellingTypeCategorie,
  limit = ALL,
  page = 0,
  skip = false,
) => {
  const { isKnown, context, required } = useSearchContext();
  const filters = useFilterParam(undefined, true);
  const options = useZoekprofielOptions();
  const query = useGetAdvertentiesQuery(
    { ...context, filters, passend: true, woningTypeCategorie, limit, page },
    { skip: skip || !isKnown || !filters, ...keepFresh },
  );
  return orElse(after([...required, options], query), noAnswer);
};

/** How many adverts do not suit the home seeker. */
export const useUnsuitableOffersMetaData = (woningTypeCategorie?: DwellingTypeCategorie, skip = false) => {
  const { isKnown, context, required } = useSearchContext();
  const { locale, zoekende, inkomens } = context;
  const query = useGetAdvertentiesQuery(
    { locale, zoekende, inkomens, limit: 0, page: 0, passend: false, woningTypeCategorie },
    { skip: skip || !isKnown, ...keepFresh },
  );
  return orElse(after(required, query), noCount);
};

/** The adverts that do not suit the home seeker. */
export const useUnsuitableOffers = (woningTypeCategorie?: DwellingTypeCategorie, limit = ALL, page = 0) => {
  const { isKnown, context, required } = useSearchContext();
  const query = useGetAdvertentiesQuery(
    { ...context, passend: false, woningTypeCategorie, limit, page },
    { skip: !isKnown, ...keepFresh },
  );
  return orElse(after(required, query), noAnswer);
};

/** The suitable adverts published on a day, with those that follow later that day. */
export const useTipberichtOffers = (gepubliceerdOp: Date) => {
  const { isKnown, context, required } = useSearchContext();
  const query = useGetAdvertentiesQuery(
    { ...context, passend: true, gepubliceerdOp },
    { skip: !isKnown, ...keepFresh },
  );
  return orElse(after(required, query), noAnswer);
};

/** The dwellings of a collective advert. */
export const useVerzamelAdvertentieOffers = (verzamelAdvertentieId: number | undefined) => {
  const { isKnown, context, required } = useSearchContext();
  const configurations = useFilterConfigurations();
  const options = useZoekprofielOptions();
  const query = useGetOffersQuery(
    { ...context, verzamelAdvertentieId },
    { skip: !isKnown || !verzamelAdvertentieId || !configurations, ...keepFresh },
  );
  return orElse(after([...required, options], query), noAnswer);
};

export const useVerzamelAdvertentie = (verzamelAdvertentieId: number | undefined) => {
  const locale = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();
  return useGetVerzamelAdvertentieQuery(
    { verzamelAdvertentieId: verzamelAdvertentieId ?? 0, locale },
    { skip: !verzamelAdvertentieId || !sessionIsValid, ...keepFresh },
  );
};

/** The building projects that the home seeker can register for. */
export const useProjectOffers = ({ limit = ALL, page = 0 }: Omit<Page, 'woningTypeCategorie'> = {}) => {
  const { isKnown, context, required } = useSearchContext('project');
  const configurations = useFilterConfigurations();
  const options = useZoekprofielOptions();
  const query = useGetProjectOffersQuery(
    { ...context, passend: true, limit, page },
    { skip: !isKnown || !configurations, ...keepFresh },
  );
  return orElse(after([...required, options], query), noAnswer);
};

/** The building projects that the home seeker has registered for. */
export const useProjectOfferRegistrations = () => {
  const { skip, ...context } = useZoekendeArguments();
  return useGetProjectOfferRegistrationsQuery(context, { skip, ...keepFresh });
};

export const useProjectOfferRegistration = (projectId: number | undefined) => {
  const query = useProjectOfferRegistrations();
  return {
    ...query,
    data: query.currentData?.find((registration) => registration.projectId === projectId) ?? null,
  };
};
