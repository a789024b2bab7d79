import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/app/store/hooks';
import { OfferList, PAGE_LENGTH } from '../list/OfferList';
import { OfferListTitle } from '../list/OfferListTitle';
import { useListPage } from '../list/useListPage';
import { useUnsuitableOffers } from '../offerQueries';
import { OffersSortingUpdatedBy, selectOffersView } from '../offersSlice';
import { useSpecialListCategory } from './offersTabs';
import { SpecialListPage } from './SpecialListPage';
import { useSortedListScrollUp } from './useSortedListScrollUp';

/** What the home seeker may not react to. */
export const UnsuitableOffersPage = () => {
  const { t } = useTranslation();
  const list = useRef<HTMLDivElement>(null);
  const category = useSpecialListCategory();
  const [page, setPage] = useListPage('object', category);
  const search = useUnsuitableOffers(category, PAGE_LENGTH, page);
  const isPhotoView = useAppSelector(selectOffersView) === 'photo';
  useSortedListScrollUp(list, OffersSortingUpdatedBy.UNSUITABLE);
  return (
    <SpecialListPage
      title={t('offerList.button.unsuitableOffers.title')}
      offersSortingUpdater={OffersSortingUpdatedBy.UNSUITABLE}
      search={search}
      listRef={list}
    >
      <OfferListTitle type="unsuitable-offers" amount={search.data._metadata?.total_search_count} />
      <OfferList
        offers={search.data.data}
        offersMetaData={search.data._metadata}
        loading={search.isFetching}
        listType="unsuitable"
        hasVerticalCards={isPhotoView}
        setCurrentPage={setPage}
      />
    </SpecialListPage>
  );
};
