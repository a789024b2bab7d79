import { useMemo } from 'react';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import {
  useGetAdvertentiesInfiniteQuery,
  useGetLocatiesQuery,
  useGetOffersQuery,
  useGetProjectOffersInfiniteQuery,
  useGetVerzamelAdvertentieQuery,
} from '@/housing/client/offerEndpoints';
import {
  useGetBeschikbaarVoorWoningruilQuery,
  useGetProjectOfferRegistrationsQuery,
} from '@/housing/client/woningEndpoints';
import { after, type Requirement } from '@/housing/hooks/after';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useInkomens } from '@/housing/hooks/useInkomens';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type {
  AanbodResponse,
  Advertentie,
  DwellingTypeCategorie,
  ProjectOffer,
} from '@/housing/records/advertentie';
import { joinPages } from '@/housing/search/joinPages';
import { FilterService } from './filters/filterQuery';
import { selectFilters } from './filters/filtersSlice';
import type { FilterState } from './filters/model';
import { useFilterConfigurations, useZoekprofielOptions } from './filters/useFilterConfigurations';
import { useSavedZoekprofielAsFilters } from './filters/useSavedZoekprofiel';
import { type SortingType, selectActiveSorting } from './offersSlice';

const ALL = 9999;

interface Query<Answer> extends Requirement {
  currentData?: Answer;
  isUninitialized: boolean;
}

/** The answer to just this question: an earlier one can be about others. */
const answering = <Answer>(required: Requirement[], query: Query<Answer>) => ({
  ...after(required, query),
  data: query.currentData,
});

interface Pages<Item> {
  pages: AanbodResponse<Item>[];
}

interface PagedQuery<Item> extends Query<Pages<Item>> {
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage: () => PromiseLike<{ data?: Pages<Item>; isSuccess: boolean }> & Pick<Requirement, 'refetch'>;
}

/** Whether adverts came or went between two pages: the later one then begins at another advert than it should. */
const hasShifted = ({ pages }: Pages<unknown>) =>
  new Set(pages.map(({ _metadata }) => _metadata.total_search_count)).size > 1;

/** The pages asked for so far as one list. */
const useOneList = <Item extends Advertentie | ProjectOffer>(
  required: Requirement[],
  query: PagedQuery<Item>,
) => {
  const pages = query.currentData?.pages;
  const data = useMemo(() => pages && joinPages(pages), [pages]);
  const fetchNextPage = async () => {
    const request = query.fetchNextPage();
    const { data: list, isSuccess } = await request;
    if (isSuccess && list && hasShifted(list)) await request.refetch();
  };
  return { ...after(required, query), data, fetchNextPage };
};

/** A list of adverts, and the way to its further pages. */
export type ListSearch = ReturnType<typeof useOneList<Advertentie | ProjectOffer>>;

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

/** The user's filters, or others, as a condition; nothing until they and what there is to filter are known. */
const useFilterParam = (others?: Partial<FilterState>, negated = false) => {
  const chosen = useAppSelector(selectFilters);
  const { areKnown: isChosenKnown } = useSavedZoekprofielAsFilters();
  const configurations = useFilterConfigurations();
  const lists = others?.lists;
  const additionalCategories = others?.additionalCategories;
  return useMemo(() => {
    const given = lists && additionalCategories ? { lists, additionalCategories } : undefined;
    const filters = given ?? (isChosenKnown ? chosen : undefined);
    return filters && configurations
      ? FilterService.createFilterParam(filters, configurations, negated)
      : undefined;
  }, [lists, additionalCategories, chosen, isChosenKnown, configurations, negated]);
};

interface ListOptions {
  woningTypeCategorie?: DwellingTypeCategorie;
  /** The length of a page. */
  limit?: number;
}

interface FilteredSearch extends ListOptions {
  /** In place of those in force. */
  queryFilters?: Partial<FilterState>;
  /** What the filters leave out. */
  negated?: boolean;
  skip?: boolean;
}

const useFilteredSearch = ({
  woningTypeCategorie,
  limit = ALL,
  queryFilters,
  negated,
  skip = false,
}: FilteredSearch) => {
  const { isKnown, context, required } = useSearchContext();
  const filters = useFilterParam(queryFilters, negated);
  const options = useZoekprofielOptions();
  // A number is the same in any order.
  const sort = limit === 0 ? undefined : context.sort;
  const query = useGetAdvertentiesInfiniteQuery(
    { ...context, sort, filters, passend: true, woningTypeCategorie, limit },
    { skip: skip || !isKnown || !filters, ...keepFresh },
  );
  return useOneList(skip ? [] : [...required, options], query);
};

/** The adverts that suit the home seeker and pass the filters. */
export const useAdvertenties = (search: Omit<FilteredSearch, 'negated'> = {}) => useFilteredSearch(search);

/** The dwellings whose tenants and the home seeker could take each other's. */
export const useHomeExchange = (skip = false) => {
  const { zoekendeId, skip: isTooEarly, required } = useZoekendeArguments();
  const query = useGetBeschikbaarVoorWoningruilQuery({ id: zoekendeId }, { skip: skip || isTooEarly });
  return { ...after(skip ? [] : required, query), woningIds: query.currentData?.woningIds };
};

/** The search for these dwellings, once they are known. */
const useHomeExchangeSearch = (woningTypeCategorie?: DwellingTypeCategorie) => {
  const { zoekende, locale, sort } = useSearchContext().context;
  const exchange = useHomeExchange();
  const { woningIds } = exchange;
  return {
    search: { locale, passend: false, sort, woningTypeCategorie, woningruil: true, woningIds },
    isKnown: !!zoekende && !!woningIds,
    required: [exchange],
  };
};

export const useHomeExchangeAdvertenties = ({ woningTypeCategorie, limit = ALL }: ListOptions = {}) => {
  const { search, isKnown, required } = useHomeExchangeSearch(woningTypeCategorie);
  const query = useGetAdvertentiesInfiniteQuery({ ...search, limit }, { skip: !isKnown, ...keepFresh });
  return useOneList(required, query);
};

/** Where the adverts of `useAdvertenties` stand. */
export const useLocaties = (woningTypeCategorie?: DwellingTypeCategorie) => {
  const { isKnown, context, required } = useSearchContext();
  const filters = useFilterParam();
  const options = useZoekprofielOptions();
  const query = useGetLocatiesQuery(
    { ...context, filters, passend: true, woningTypeCategorie, limit: ALL },
    { skip: !isKnown || !filters, ...keepFresh },
  );
  return answering([...required, options], query);
};

export const useHomeExchangeLocaties = (woningTypeCategorie?: DwellingTypeCategorie) => {
  const { search, isKnown, required } = useHomeExchangeSearch(woningTypeCategorie);
  const query = useGetLocatiesQuery({ ...search, limit: ALL }, { skip: !isKnown, ...keepFresh });
  return answering(required, query);
};

/** The adverts that suit the home seeker but not the filters. */
export const useFilteredOutOffers = (
  woningTypeCategorie?: DwellingTypeCategorie,
  limit?: number,
  skip?: boolean,
) => useFilteredSearch({ woningTypeCategorie, limit, skip, negated: true });

/** How many adverts do not suit the home seeker. */
export const useUnsuitableOffersMetaData = (woningTypeCategorie?: DwellingTypeCategorie, skip = false) => {
  const { isKnown, context, required } = useSearchContext();
  const { locale, zoekende, inkomens } = context;
  const query = useGetAdvertentiesInfiniteQuery(
    { locale, zoekende, inkomens, limit: 0, passend: false, woningTypeCategorie },
    { skip: skip || !isKnown, ...keepFresh },
  );
  return useOneList(skip ? [] : required, query);
};

/** The adverts that do not suit the home seeker. */
export const useUnsuitableOffers = (woningTypeCategorie?: DwellingTypeCategorie, limit = ALL) => {
  const { isKnown, context, required } = useSearchContext();
  const query = useGetAdvertentiesInfiniteQuery(
    { ...context, passend: false, woningTypeCategorie, limit },
    { skip: !isKnown, ...keepFresh },
  );
  return useOneList(required, query);
};

/** The suitable adverts published on a day, with those that follow later that day. */
export const useTipberichtOffers = (gepubliceerdOp: Date) => {
  const { isKnown, context, required } = useSearchContext();
  const query = useGetAdvertentiesInfiniteQuery(
    { ...context, passend: true, gepubliceerdOp },
    { skip: !isKnown, ...keepFresh },
  );
  return useOneList(required, query);
};

/** The dwellings of a collective advert. */
export const useVerzamelAdvertentieOffers = (verzamelAdvertentieId: number | undefined) => {
  const { isKnown, context, required } = useSearchContext();
  const query = useGetOffersQuery(
    { ...context, verzamelAdvertentieId },
    { skip: !isKnown || !verzamelAdvertentieId, ...keepFresh },
  );
  return after(verzamelAdvertentieId ? required : [], query);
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
export const useProjectOffers = ({ limit = ALL }: { limit?: number } = {}) => {
  const { isKnown, context, required } = useSearchContext('project');
  // All of them are asked for only to be counted.
  const sort = limit === ALL ? undefined : context.sort;
  const query = useGetProjectOffersInfiniteQuery(
    { ...context, sort, passend: true, limit },
    { skip: !isKnown, ...keepFresh },
  );
  return useOneList(required, query);
};

/** The building projects that the home seeker has registered for. */
export const useProjectOfferRegistrations = () => {
  const { skip, required, ...context } = useZoekendeArguments();
  const query = useGetProjectOfferRegistrationsQuery(context, { skip, ...keepFresh });
  return after(required, query);
};

export const useProjectOfferRegistration = (projectId: number | undefined) => {
  const query = useProjectOfferRegistrations();
  return {
    ...query,
    data: query.data?.find((registration) => registration.projectId === projectId) ?? null,
  };
};
