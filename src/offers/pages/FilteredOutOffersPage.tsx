/*
 * Shows the offers that the filters leave out, for the category of the tab in the query string.
 * The search result goes to SpecialListPage, which hands the offers back to the render function
 * here. The title counts the adverts in the answer itself, not a total from its metadata.
 */
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/app/store/hooks';
import { OfferList } from '../list/OfferList';
import { OfferListTitle } from '../list/OfferListTitle';
import { useFilteredOutOffers } from '../offerQueries';
import { OffersSortingUpdatedBy, selectOffersView } from '../offersSlice';
import { useSpecialListCategory } from './offersTabs';
import { SpecialListPage } from './SpecialListPage';

/** What the home seeker may react to but the filters leave out. */
export const FilteredOutOffersPage = () => {
  const { t } = useTranslation();
  const search = useFilteredOutOffers(useSpecialListCategory());
  // Only 'photo' gives vertical cards; 'list', 'map' and a view not yet chosen all give the plain
  // ones.
  const isPhotoView = useAppSelector(selectOffersView) === 'photo';
  return (
    <SpecialListPage
      title={t('offerList.button.filteredOutOffers.title')}
      offersSortingUpdater={OffersSortingUpdatedBy.FILTERED_OUT}
      search={search}
    >
      {(offers) => (
        <>
          <OfferListTitle type="filtered-out-offers" amount={offers.data.length} />
          <OfferList offers={offers} search={search} listType="filtered" hasVerticalCards={isPhotoView} />
        </>
      )}
    </SpecialListPage>
  );
};
