/*
 * Shows the offers that do not suit the home seeker, for the category of the tab in the query
 * string. The search is asked for PAGE_LENGTH adverts, so the title takes its number from the
 * metadata and not from the adverts that were loaded.
 */
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/app/store/hooks';
import { OfferList, PAGE_LENGTH } from '../list/OfferList';
import { OfferListTitle } from '../list/OfferListTitle';
import { useUnsuitableOffers } from '../offerQueries';
import { OffersSortingUpdatedBy, selectOffersView } from '../offersSlice';
import { useSpecialListCategory } from './offersTabs';
import { SpecialListPage } from './SpecialListPage';

/** What the home seeker may not react to. */
export const UnsuitableOffersPage = () => {
  const { t } = useTranslation();
  // The length comes from OfferList, which draws the result, so that both work with the same page
  // size.
  const search = useUnsuitableOffers(useSpecialListCategory(), PAGE_LENGTH);
  // Follows the view chosen on the main page, where only 'photo' gives vertical cards.
  const isPhotoView = useAppSelector(selectOffersView) === 'photo';
  return (
    <SpecialListPage
      title={t('offerList.button.unsuitableOffers.title')}
      offersSortingUpdater={OffersSortingUpdatedBy.UNSUITABLE}
      search={search}
    >
      {(offers) => (
        <>
          <OfferListTitle type="unsuitable-offers" amount={offers._metadata.total_search_count} />
          <OfferList offers={offers} search={search} listType="unsuitable" hasVerticalCards={isPhotoView} />
        </>
      )}
    </SpecialListPage>
  );
};
