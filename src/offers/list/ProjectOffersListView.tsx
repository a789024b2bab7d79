import { useEffect } from 'react';
import { useRegisterRefetch } from '@/kits/refetch/refetchRegistry';
import { LoadingError } from '@/shell/frame/LoadingError';
import { useProjectOffers } from '../offerQueries';
import type { OffersListViewProps } from './listView';
import { OfferList, PAGE_LENGTH } from './OfferList';
import { OfferListTitle } from './OfferListTitle';
import { useRefreshList } from './useRefreshList';

export const ProjectOffersListView = ({
  isPhotoView,
  currentPage,
  setCurrentPage,
  setOffersCount,
}: Omit<OffersListViewProps, 'selectedWoningTypeCategorie'>) => {
  const { data, isLoading, isFetching, isError, refetch } = useProjectOffers({
    limit: PAGE_LENGTH,
    page: currentPage,
  });
  const count = data._metadata?.total_search_count ?? 0;
  useEffect(() => setOffersCount(count), [count, setOffersCount]);
  useRegisterRefetch(useRefreshList(refetch, setCurrentPage));

  if (isError && !isFetching) return <LoadingError />;
  return (
    <>
      <OfferListTitle type="project-offers" amount={count} />
      <OfferList
        offers={data.data}
        offersMetaData={data._metadata}
        hasVerticalCards={isPhotoView}
        loading={isLoading || isFetching}
        setCurrentPage={setCurrentPage}
        hideFilterButton
      />
    </>
  );
};
