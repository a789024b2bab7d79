import type { ReactNode } from 'react';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { Answer } from '@/shell/ui/Answer';
import type { ListSearch } from '../offerQueries';
import { OfferListSkeleton } from './OfferCardSkeleton';
import { OfferList } from './OfferList';
import { OfferListTitle, type OfferListType } from './OfferListTitle';

interface PagedOfferListProps {
  type: OfferListType;
  search: ListSearch;
  /** How many offers there are, where the search can't tell. */
  count?: number;
  isPhotoView: boolean;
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
  hideFilterButton,
  children,
}: PagedOfferListProps) => {
  useRegisterRefetch(search.refetch, search.isUninitialized);
  return (
    <Answer query={search} skeleton={<OfferListSkeleton />}>
      {(offers) => (
        <>
          <OfferListTitle type={type} amount={count ?? offers._metadata.total_search_count} />
          <OfferList
            offers={offers}
            search={search}
            hasVerticalCards={isPhotoView}
            hideFilterButton={hideFilterButton}
          >
            {children}
          </OfferList>
        </>
      )}
    </Answer>
  );
};
