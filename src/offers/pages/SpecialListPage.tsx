/*
 * Gives the lists beside the main one their common frame: a back button, the sorting header, pull
 * to refresh and a skeleton. The caller supplies the search and a function that draws its offers;
 * Answer stands between them. The page also watches the sorting, to bring the list back to its top
 * after it was sorted from here.
 */
import { type ReactNode, useRef } from 'react';
import { useAppSelector } from '@/app/store/hooks';
import type { AanbodResponse, Advertentie } from '@/housing/records/advertentie';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { useKeptPlace } from '@/shell/scroll/useKeptPlace';
import { useScrollUp } from '@/shell/scroll/useScrollUp';
import { Answer } from '@/shell/ui/Answer';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { Paper } from '@/shell/ui/Paper';
import { OfferListSkeleton } from '../list/OfferCardSkeleton';
import { OffersPaperHeader } from '../list/OffersPaperHeader';
import {
  type OffersSortingUpdatedBy,
  selectActiveSorting,
  selectActiveSortingUpdatedBy,
} from '../offersSlice';

interface SpecialListPageProps {
  title: string;
  offersSortingUpdater: OffersSortingUpdatedBy;
  /**
   * The part of a query result that the frame needs, so any search with these fields fits.
   */
  search: {
    data?: AanbodResponse<Advertentie>;
    isError: boolean;
    isFetching: boolean;
    refetch: () => unknown;
  };
  /** In place of going back. */
  onGoBack?: () => void;
  children: (offers: AanbodResponse<Advertentie>) => ReactNode;
}

/** A list of adverts beside the main one. */
export const SpecialListPage = ({
  title,
  offersSortingUpdater,
  search,
  onGoBack,
  children,
}: SpecialListPageProps) => {
  const list = useRef<HTMLDivElement>(null);
  // Called without a type, so these lists follow the sorting of ordinary offers, even when opened
  // from the project tab.
  const sorting = useAppSelector(selectActiveSorting());
  const sortedBy = useAppSelector(selectActiveSortingUpdatedBy);
  useKeptPlace(list);
  // The flag is true when the last sorting came from another list. Unlike on the main page, no
  // recorded list counts as another one: null differs from every updater.
  useScrollUp(sorting, list, sortedBy !== offersSortingUpdater);
  return (
    <DefaultPage appbarProps={{ title, contentLeft: <GoBackButton onVoxClick={onGoBack} /> }}>
      <Paper ref={list} header={<OffersPaperHeader offersSortingUpdater={offersSortingUpdater} />}>
        <Paper.Section breakout>
          <RefreshContent onRefresh={search.refetch}>
            <Answer query={search} skeleton={<OfferListSkeleton />}>
              {children}
            </Answer>
          </RefreshContent>
        </Paper.Section>
      </Paper>
    </DefaultPage>
  );
};
