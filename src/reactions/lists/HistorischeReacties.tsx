import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxIcon, VoxPagination } from 'vox-design-system/react';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useAppSelector } from '@/app/store/hooks';
import { useReacties } from '@/housing/hooks/useReacties';
import { ReactionCard } from '@/housing/reaction/ReactionCard';
import { ReactionType } from '@/housing/records/reactie';
import { RefreshWrapper } from '@/shell/content/refresh/RefreshWrapper';
import { ErrorComponent } from '@/shell/frame/ErrorComponent';
import { EmptyState } from '@/shell/ui/EmptyState';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { Paper } from '@/shell/ui/Paper';
import { selectHistorischSorting } from '../reactionsSlice';
import './lists.css';
import { ReactionCardSkeletons } from './ReactionCardSkeletons';
import { ReactionsPaperHeader } from './ReactionsPaperHeader';

const PAGE_LENGTH = 50;
const historical = [ReactionType.HISTORICAL];

/** The reactions that came to an end. */
export const HistorischeReacties = () => {
  const { t } = useTranslation();
  const [page, setPage] = useState(1);
  const sorting = useAppSelector(selectHistorischSorting);
  const { data, isFetching, isError, isUninitialized, refetch } = useReacties(
    historical,
    PAGE_LENGTH,
    page - 1,
    sorting,
  );
  useRegisterRefetch(refetch, isUninitialized);
  const { totalCount, pageCount = 1 } = data?._metadata.page ?? {};
  const lastPage = Math.max(1, pageCount);
  if (data && page > lastPage) setPage(lastPage);

  const getList = () => {
    if (isFetching || isUninitialized) return <ReactionCardSkeletons />;
    if (isError) return <ErrorComponent retryFunction={refetch} />;
    if (!data?.data.length) {
      return (
        <EmptyState
          className="vox-padding-8"
          icon={<VoxIcon name="inventory_2" />}
          label={t('historischeReacties.empty')}
        />
      );
    }
    return data.data.map((reactie) => (
      <div key={reactie.id}>
        <VoxDivider className="vox-margin-0" />
        <ReactionCard reactie={reactie} />
      </div>
    ));
  };
  return (
    <Paper header={<ReactionsPaperHeader reactionType={ReactionType.HISTORICAL} />}>
      <Paper.Section breakout>
        <RefreshWrapper>
          <div className="reactions-title">
            <h2 className="vox-headline-md">{t('historicreactions')}</h2>
            <HtmlTranslation code="historischeReacties.intro" className="vox-caption" />
            {totalCount !== undefined && (
              <div className="vox-caption vox-bold vox-margin-top-3">
                {t('ReactiesTitel-Titel-historische', { aantalReacties: totalCount })}
              </div>
            )}
          </div>
          {getList()}
          {pageCount > 1 && (
            <div className="reactions-pagination">
              <VoxPagination
                page={page}
                pages={pageCount}
                onVoxPageChange={({ detail }) => setPage(detail.page)}
              />
            </div>
          )}
        </RefreshWrapper>
      </Paper.Section>
    </Paper>
  );
};
