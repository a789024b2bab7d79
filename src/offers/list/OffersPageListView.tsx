import { useEffect } from 'react';
import { useRegisterRefetch } from '@/kits/refetch/refetchRegistry';
import { LoadingError } from '@/shell/frame/LoadingError';
import { List } from '@/shell/kit/List';
import { VariableHeightDivider } from '@/shell/kit/VariableHeightDivider';
import { useAdvertenties } from '../offerQueries';
import type { OffersListViewProps } from './listView';
import { OfferList, PAGE_LENGTH } from './OfferList';
import { OfferListButton } from './OfferListButton';
import { OfferListTip } from './OfferListTip';
import { OfferListTitle } from './OfferListTitle';
import { useRefreshList } from './useRefreshList';

/** The adverts of a category that suit the home seeker and the filters. */
export const OffersPageListView = ({
  isPhotoView,
  selectedWoningTypeCategorie,
  currentPage,
  setCurrentPage,
  setOffersCount,
}: OffersListViewProps) => {
  const { data, isLoading, isFetching, isError, refetch } = useAdvertenties({
    woningTypeCategorie: selectedWoningTypeCategorie,
    limit: PAGE_LENGTH,
    page: currentPage,
  });
  const count = data._metadata?.total_search_count ?? 0;
  useEffect(() => setOffersCount(count), [count, setOffersCount]);
  useRegisterRefetch(useRefreshList(refetch, setCurrentPage));

  if (isError && !isFetching) return <LoadingError />;
  return (
    <>
      <OfferListTitle type="my-offers" amount={count} />
      <OfferList
        offers={data.data}
        offersMetaData={data._metadata}
        hasVerticalCards={isPhotoView}
        loading={isLoading || isFetching}
        setCurrentPage={setCurrentPage}
      />
      {!isLoading && (
        <List>
          {!!data.data?.length && <OfferListTip />}
          <VariableHeightDivider dividerHeight={2} />
          <OfferListButton
            type="filtered-out-offers"
            selectedWoningTypeCategorie={selectedWoningTypeCategorie}
          />
          <VariableHeightDivider dividerHeight={2} />
          <OfferListButton
            type="unsuitable-offers"
            selectedWoningTypeCategorie={selectedWoningTypeCategorie}
          />
        </List>
      )}
    </>
  );
};
