import type { TypedUseQuery } from '@reduxjs/toolkit/query/react';
import type { AppBaseQuery } from '@/app/request/makeBaseQuery';
import { useAppSelector } from '@/app/store/hooks';
import { useInkomens } from '@/housing/hooks/useInkomens';
import { useZoekendeQuery } from '@/housing/hooks/useZoekendeQuery';
import type { AanbodApiParameters } from '@/housing/search/aanbodApiParameters';
import type { FilterParam } from '@/housing/search/filterParam';
import { useZoekprofielOptions } from '../filters/useFilterConfigurations';
import { selectActiveSorting } from '../offersSlice';

/** The one list may ask for everything that the other loads page by page. */
export const EVERYTHING = 9999;

export const noAdverts = { data: null, _metadata: null };
export const noLocations = { data: [], _metadata: null };

/** The order of all lists but that of projects. */
export const useSortKey = () => useAppSelector(selectActiveSorting())?.property[0];

type Parameters = Omit<AanbodApiParameters, 'filters'> & {
  /** Null while the filters are not known. */
  filters?: FilterParam | null;
};

/** Searches the offer as it suits the home seeker, once everything is known. */
export const useOfferSearch = <Data>(
  useQuery: TypedUseQuery<Data, AanbodApiParameters, AppBaseQuery>,
  parameters: Parameters | false,
) => {
  const inkomens = useInkomens();
  const options = useZoekprofielOptions();
  const { filters, ...others } = parameters || {};
  return useZoekendeQuery(
    useQuery,
    (zoekende, locale) =>
      parameters &&
      filters !== null &&
      inkomens.currentData && { locale, zoekende, inkomens: inkomens.currentData, filters, ...others },
    {
      subject: others.verzamelAdvertentieId ?? others.woningTypeCategorie,
      needs: filters === null ? [inkomens, options] : [inkomens],
    },
  );
};
