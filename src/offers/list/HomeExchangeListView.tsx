/*
 * Shows the home exchange adverts of the selected dwelling category as a paged list without a
 * filter button.
 */
import { useHomeExchange, useHomeExchangeAdvertenties } from '../offerQueries';
import type { OffersListViewProps } from './listView';
import { PAGE_LENGTH } from './OfferList';
import { PagedOfferList } from './PagedOfferList';

/** The dwellings whose tenants and the home seeker could take each other's. */
export const HomeExchangeListView = ({
  selectedWoningTypeCategorie: woningTypeCategorie,
  isPhotoView,
}: OffersListViewProps) => {
  // The count comes from these ids and not from the search, which is limited to PAGE_LENGTH
  // adverts. It is undefined as long as there are no ids.
  const { woningIds } = useHomeExchange();
  const search = useHomeExchangeAdvertenties({ woningTypeCategorie, limit: PAGE_LENGTH });
  return (
    <PagedOfferList
      type="home-exchange"
      search={search}
      count={woningIds?.length}
      isPhotoView={isPhotoView}
      hideFilterButton
    />
  );
};
