import { useProjectOffers } from '../offerQueries';
import type { OffersListViewProps } from './listView';
import { PAGE_LENGTH } from './OfferList';
import { PagedOfferList } from './PagedOfferList';

/** The building projects of the region. */
export const ProjectOffersListView = ({
  currentPage,
  ...list
}: Omit<OffersListViewProps, 'selectedWoningTypeCategorie'>) => {
  const search = useProjectOffers({ limit: PAGE_LENGTH, page: currentPage });
  const count = search.data._metadata?.total_search_count ?? 0;
  return <PagedOfferList {...list} type="project-offers" search={search} count={count} hideFilterButton />;
};
