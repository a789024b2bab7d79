import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxCard, VoxDivider, VoxIcon, VoxLink, VoxPagination } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useAppSelector } from '@/app/store/hooks';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { useReacties } from '@/housing/hooks/useReacties';
import { ReactionCard } from '@/housing/reaction/ReactionCard';
import type { Aanbieding } from '@/housing/records/aanbieding';
import { ReactionType } from '@/housing/records/reactie';
import { LoadingError } from '@/shell/frame/LoadingError';
import { useScrollIntoView } from '@/shell/scroll/useScrollIntoView';
import { useHasTranslation } from '@/translations/hasText';
import { selectActueelSorting } from '../reactionsSlice';
import './lists.css';
import { ReactionCardSkeletons } from './ReactionCardSkeletons';
import { ReactionsTab } from './reactionsTabs';

const PAGE_LENGTH = 50;
const active = [ReactionType.ACTIVE];
const inTreatment = [ReactionType.IN_TREATMENT];
const steps = [1, 2, 3, 4];

const NoReactions = ({ selectedTab }: { selectedTab: ReactionsTab }) => {
  const { t } = useTranslation();
  const isActive = selectedTab === ReactionsTab.ACTIVE;
  const prefix = isActive ? 'activeReactions' : 'processingReactions';
  return (
    <div className="reactions-empty vox-caption">
      <VoxIcon name="lightbulb" size={10} className="vox-color-primary" />
      <div className="vox-bold">{t('noReactions')}</div>
      <p>{t(`${prefix}.noReactions`)}</p>
      {!isActive && (
        <>
          <div className="vox-bold">{t(`${prefix}.steps`)}</div>
          {steps.map((step) => (
            <div key={step}>- {t(`${prefix}.step_${step}`)}</div>
          ))}
          <p>{t(`${prefix}.leadTime`)}</p>
        </>
      )}
    </div>
  );
};

/** Invites to use a reaction that is left. */
const EmptyReactionCard = ({ maxAantalReacties }: { maxAantalReacties: number }) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  return (
    <VoxCard horizontal ratio="1/3" className="reactions-invitation">
      <div slot="media" className="reactions-invitation__media">
        <VoxIcon name="add" size={12} className="vox-color-grey-400" />
      </div>
      <div slot="body">
        {hasTranslation('ReactiePlaceholder-Titel') && (
          <p>{t('ReactiePlaceholder-Titel', { maxAantalReacties })}</p>
        )}
        <VoxLink onVoxClick={() => historyRef.current.push('/offers')}>
          {t('ReactiePlaceholder-Link')}
        </VoxLink>
      </div>
    </VoxCard>
  );
};

interface ReactionsTabListProps {
  selectedTab: ReactionsTab;
  aanbiedingen: Aanbieding[];
  fetchingAanbiedingen: boolean;
}

/** The reactions of a tab, page by page. What was offered already stands above. */
export const ReactionsTabList = ({
  selectedTab,
  aanbiedingen,
  fetchingAanbiedingen,
}: ReactionsTabListProps) => {
  const maxAantalReacties = Number(usePortalConfiguration().maxAantalReacties) || 0;
  const sorting = useAppSelector(selectActueelSorting);
  const [pages, setPages] = useState({ [ReactionsTab.ACTIVE]: 1, [ReactionsTab.PROCESSING]: 1 });
  const answers = {
    [ReactionsTab.ACTIVE]: useReacties(active, PAGE_LENGTH, pages.active - 1, sorting),
    [ReactionsTab.PROCESSING]: useReacties(inTreatment, PAGE_LENGTH, pages.processing - 1, sorting),
  };
  const { refetch: refetchActive, isUninitialized } = answers.active;
  const { refetch: refetchProcessing } = answers.processing;
  useRegisterRefetch(
    useCallback(
      () => Promise.all([refetchActive(), refetchProcessing()]),
      [refetchActive, refetchProcessing],
    ),
    isUninitialized,
  );
  const list = useRef<HTMLDivElement>(null);
  useScrollIntoView(pages[selectedTab], list);

  const { data, isError } = answers[selectedTab];
  const hasFailed = isError && !data;
  const offered = new Set(aanbiedingen.map(({ toewijzing }) => toewijzing.id));
  const reacties = (data?.data ?? []).filter(({ toewijzing }) => !offered.has(toewijzing.id));
  const { pageCount = 1, totalCount } = data?._metadata.page ?? {};
  const lastPage = Math.max(1, pageCount);
  // The last reaction of the last page was withdrawn.
  if (data && pages[selectedTab] > lastPage) setPages({ ...pages, [selectedTab]: lastPage });
  const canReactMore =
    selectedTab === ReactionsTab.ACTIVE && totalCount !== undefined && totalCount < maxAantalReacties;
  const pagination = pageCount > 1 && (
    <div className="reactions-pagination">
      <VoxPagination
        page={pages[selectedTab]}
        pages={pageCount}
        onVoxPageChange={({ detail }) => setPages({ ...pages, [selectedTab]: detail.page })}
      />
    </div>
  );
  // The list keeps its height while another tab shows fewer.
  const longest = Math.max(...Object.values(answers).map((answer) => answer.data?.data.length ?? 0));
  const minHeight = longest >= 1 && longest <= 4 ? `${longest * 20}vh` : 400;

  const isWaiting =
    fetchingAanbiedingen ||
    Object.values(answers).some((answer) => answer.isFetching || answer.isUninitialized);
  return (
    <div ref={list} style={{ minHeight }}>
      {isWaiting && <ReactionCardSkeletons />}
      {!isWaiting && hasFailed && <LoadingError />}
      {!isWaiting && !hasFailed && (
        <>
          {pagination}
          {reacties.length + aanbiedingen.length === 0 && <NoReactions selectedTab={selectedTab} />}
          {reacties.map((reactie) => (
            <div key={reactie.id}>
              <VoxDivider className="vox-margin-0" />
              <ReactionCard reactie={reactie} />
            </div>
          ))}
          {canReactMore && (
            <>
              <VoxDivider className="vox-margin-0" />
              <EmptyReactionCard maxAantalReacties={maxAantalReacties} />
            </>
          )}
          {pagination && <VoxDivider className="vox-margin-0" />}
          {pagination}
        </>
      )}
    </div>
  );
};
