import type { ReactNode, Ref } from 'react';
import type { AanbodResponse, Advertentie } from '@/housing/records/advertentie';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { Answer } from '@/shell/ui/Answer';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { Paper } from '@/shell/ui/Paper';
import { OfferListSkeleton } from '../list/OfferCardSkeleton';
import { OffersPaperHeader } from '../list/OffersPaperHeader';
import type { OffersSortingUpdatedBy } from '../offersSlice';

interface SpecialListPageProps {
  title: string;
  offersSortingUpdater: OffersSortingUpdatedBy;
  search: {
    data?: AanbodResponse<Advertentie>;
    isError: boolean;
    isFetching: boolean;
    refetch: () => unknown;
  };
  listRef: Ref<HTMLDivElement>;
  /** In place of going back. */
  onGoBack?: () => void;
  children: (offers: AanbodResponse<Advertentie>) => ReactNode;
}

/** A list of adverts beside the main one. */
export const SpecialListPage = ({
  title,
  offersSortingUpdater,
  search,
  listRef,
  onGoBack,
  children,
}: SpecialListPageProps) => (
  <DefaultPage appbarProps={{ title, contentLeft: <GoBackButton onVoxClick={onGoBack} /> }}>
    <Paper ref={listRef} header={<OffersPaperHeader offersSortingUpdater={offersSortingUpdater} />}>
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
