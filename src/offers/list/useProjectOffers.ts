/*
 * Gathers the home seeker, incomes, language and sorting from hooks and the store, and queries the
 * projects with them. A change in any of these arguments leads to another query.
 */
import { useAppSelector } from '@/app/store/hooks';
import { useGetProjectOffersQuery } from '@/housing/client/offerEndpoints';
import { useInkomens } from '@/housing/hooks/useInkomens';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { useFilterConfigurations } from '../filters/useFilterConfigurations';
import { selectActiveSorting } from '../offersSlice';

const noAnswer = { data: null, _metadata: null };

/** The building projects that the home seeker can register for. */
export const useProjectOffers = ({ limit = 9999, page = 0 } = {}) => {
  const { data: zoekende } = useZoekende();
  const { data: inkomens } = useInkomens();
  const locale = useAppSelector((state) => state.language.language);
  const sort = useAppSelector(selectActiveSorting('project'))?.property[0];
  const configurations = useFilterConfigurations();
  // The configurations aren't an argument, yet the query waits for them too.
  const query = useGetProjectOffersQuery(
    { locale, zoekende, inkomens, passend: true, sort, limit, page },
    { skip: !zoekende || !inkomens || !configurations, refetchOnFocus: true, refetchOnReconnect: true },
  );
  // Callers can read data.data and data._metadata before there is an answer, though both are null
  // then. The shared constant keeps the reference stable between renders.
  return { ...query, data: query.data ?? noAnswer };
};
