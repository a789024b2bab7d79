import { type ReactNode, useEffect } from 'react';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import type { AanbodResponse } from '@/housing/records/advertentie';
import { LoadingError } from '@/shell/frame/LoadingError';
import type { OffersListViewProps } from './listView';
import type { ListedOffer } from './OfferItem';
import { OfferList } from './OfferList';
import { OfferListTitle, type OfferListType } from './OfferListTitle';
import { useRefreshList } from './useRefreshList';

interface PagedOfferListProps
  extends Pick<OffersListViewProps, 'isPhotoView' | 'setCurrentPage' | 'setOffersCount'> {
  type: OfferListType;
  search: {
    data: { data: ListedOffer[] | null; _metadata: AanbodResponse<unknown>['_metadata'] | null };
    isFetching: boolean;
    isError: boolean;
    refetch: () => unknown;
  };
  /** How many offers there are on all pages. */
  count: number;
  hideFilterButton?: boolean;
  /** What follows the adverts. */
  children?: ReactNode;
}

/** A list of the offers page: its title, and the adverts found so far. */
export const PagedOfferList = ({
  type,
  search,
  count,
  isPhotoView,
  setCurrentPage,
  setOffersCount,
  hideFilterButton,
  children,
}: PagedOfferListProps) => {
  const { data, isFetching, isError, refetch } = search;
  useEffect(() => setOffersCount(count), [count, setOffersCount]);
  useRegisterRefetch(useRefreshList(refetch, setCurrentPage));

  if (isError && !isFetching) return <LoadingError />;
  return (
    <>
      <OfferListTitle type={type} amount={count} />
      <OfferList
        offers={data.data}
        offersMetaData={data._metadata}
        hasVerticalCards={isPhotoView}
        loading={isFetching}
        setCurrentPage={setCurrentPage}
        hideFilterButton={hideFilterButton}
      />
      {children}
    </>
  );
};
