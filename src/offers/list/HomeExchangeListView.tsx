import { useEffect } from 'react';
import { useRegisterRefetch } from '@/kits/refetch/refetchRegistry';
import { LoadingError } from '@/shell/frame/LoadingError';
import { useHomeExchange, useHomeExchangeAdvertenties } from '../offerQueries';
import type { OffersListViewProps } from './listView';
import { OfferList, PAGE_LENGTH } from './OfferList';
import { OfferListTitle } from './OfferListTitle';
import { useRefreshList } from './useRefreshList';

export const HomeExchangeListView = ({
  isPhotoView,
  selectedWoningTypeCategorie,
  currentPage,
  setCurrentPage,
  setOffersCount,
}: OffersListViewProps) => {
  const { woningIds } = useHomeExchange();
  const { data, isLoading, isFetching, isError, refetch } = useHomeExchangeAdvertenties({
    woningTypeCategorie: selectedWoningTypeCategorie,
    limit: PAGE_LENGTH,
    page: currentPage,
  });
  useEffect(() => setOffersCount(woningIds.length), [woningIds, setOffersCount]);
  useRegisterRefetch(useRefreshList(refetch, setCurrentPage));

  if (isError && !isFetching) return <LoadingError />;
  return (
    <>
      <OfferListTitle type="home-exchange" amount={woningIds.length} />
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
