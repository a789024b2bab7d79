/*
 * Shows the ended reactions page by page, in the order that the store holds for them. One paged
 * list feeds both the count in the title and the cards below it, so the two come from the same
 * answers. An answer without reactions gives an empty state instead of cards.
 */
import { useTranslation } from 'react-i18next';
import { VoxIcon } from 'vox-design-system/react';
import { useAppSelector } from '@/app/store/hooks';
import { ReactionType } from '@/housing/records/reactie';
import { RefreshWrapper } from '@/shell/content/refresh/RefreshWrapper';
import { EmptyState } from '@/shell/ui/EmptyState';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { Paper } from '@/shell/ui/Paper';
import { selectHistorischSorting } from '../reactionsSlice';
import './lists.css';
import { ReactionCards } from './ReactionCards';
import { ReactionPages, usePagedReacties } from './ReactionPages';
import { ReactionsPaperHeader } from './ReactionsPaperHeader';

/**
 * Made once, outside the component, so that each render passes the same array to the query.
 */
const historical = [ReactionType.HISTORICAL];

/** The reactions that came to an end. */
export const HistorischeReacties = () => {
  const { t } = useTranslation();
  const list = usePagedReacties(historical, useAppSelector(selectHistorischSorting));
  // Undefined until the first answer, and then no count is written. A total of 0 is written, as
  // the test is for undefined and not for falsy. The last known total stays while another page
  // loads.
  const { totalCount } = list;
  return (
    <Paper header={<ReactionsPaperHeader reactionType={ReactionType.HISTORICAL} />}>
      <Paper.Section breakout>
        <RefreshWrapper>
          <div className="reactions-title">
            <h2 className="vox-headline-md">{t('historicreactions')}</h2>
            <HtmlTranslation code="historischeReacties.intro" className="vox-caption" />
            <div className="reactions-count vox-caption vox-bold">
              {totalCount !== undefined &&
                t('ReactiesTitel-Titel-historische', { aantalReacties: totalCount })}
            </div>
          </div>
          <ReactionPages list={list}>
            {({ data }) =>
              data.length > 0 ? (
                <ReactionCards reacties={data} />
              ) : (
                <EmptyState
                  className="vox-padding-8"
                  icon={<VoxIcon name="inventory_2" />}
                  label={t('historischeReacties.empty')}
                />
              )
            }
          </ReactionPages>
        </RefreshWrapper>
      </Paper.Section>
    </Paper>
  );
};
