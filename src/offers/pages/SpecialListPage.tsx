import type { ReactNode, Ref } from 'react';
import { RefreshContent } from '@/shell/content/refresh/RefreshContent';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { Paper } from '@/shell/ui/Paper';
import { OffersPaperHeader } from '../list/OffersPaperHeader';
import type { OffersSortingUpdatedBy } from '../offersSlice';

interface SpecialListPageProps {
  title: string;
  offersSortingUpdater: OffersSortingUpdatedBy;
  search: { isError: boolean; isFetching: boolean; refetch: () => unknown };
  listRef: Ref<HTMLDivElement>;
  /** In place of going back. */
  onGoBack?: () => void;
  children: ReactNode;
}

/** A list of adverts beside the main one. */
export const SpecialListPage = ({
  title,
  offersSortingUpdater,
  search: { isError, isFetching, refetch },
  listRef,
  onGoBack,
  children,
}: SpecialListPageProps) => (
  <DefaultPage appbarProps={{ title, contentLeft: <GoBackButton onVoxClick={onGoBack} /> }}>
    <Paper ref={listRef} header={<OffersPaperHeader offersSortingUpdater={offersSortingUpdater} />}>
      {isError && !isFetching ? (
        <ErrorComponent retryFunction={refetch} />
      ) : (
        <Paper.Section breakout>
          <RefreshContent onRefresh={refetch}>{children}</RefreshContent>
        </Paper.Section>
      )}
    </Paper>
  </DefaultPage>
);
