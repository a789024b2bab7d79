/*
 * Switches one page between the current and the past reactions. The view is read from the query
 * parameter that the buttons in the bar are given, with a fallback kept for the session. Its name
 * picks the content, and each change of it puts the scroll position back to the top.
 */
import { useLayoutEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useQueryWithSessionStorageFallback } from '@/app/navigation/useQueryWithFallback';
import { MainPage } from '@/shell/pages/MainPage';
import { firstScrollableParent } from '@/shell/scroll/firstScrollableParent';
import { MultipleViewsHeaderRadioButtons } from '@/shell/views/MultipleViewsHeaderRadioButtons';
import {
  getEnabledViewNames,
  type SwitchableView,
  useMultipleViewsContent,
} from '@/shell/views/switchableView';
import { CurrentReactions } from './CurrentReactions';
import { HistorischeReacties } from './HistorischeReacties';

/**
 * The hook and the buttons must use the same name, or a press would not reach the view.
 */
const VIEW = 'view';

/** What came of each reaction. */
export const TrackReactionsPage = () => {
  const { t } = useTranslation();
  // The content is only an element here; the component in it runs once it is rendered.
  const views: SwitchableView<'current' | 'past'>[] = [
    { name: 'current', buttonTitle: t('currentReactions'), content: <CurrentReactions /> },
    { name: 'past', buttonTitle: t('pastReactions'), content: <HistorischeReacties /> },
  ];
  const view = useQueryWithSessionStorageFallback(
    VIEW,
    'current',
    getEnabledViewNames(views),
    '/track-reactions',
    'TrackReactionsPage.view',
  );
  const content = useMultipleViewsContent(views, view);
  const top = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each view begins at its top
  useLayoutEffect(() => {
    // A layout effect runs before the browser paints, so the new view is not first seen halfway
    // down. The empty div is rendered with every view, so the ref is set by then.
    firstScrollableParent(top.current!).scrollTop = 0;
  }, [view]);
  return (
    <MainPage
      className="changing-lists"
      appbarProps={{
        title: t('trackReactions'),
        contentRight: (
          <MultipleViewsHeaderRadioButtons queryParameter={VIEW} selectedViewName={view} views={views} />
        ),
      }}
    >
      <div ref={top} />
      {content}
    </MainPage>
  );
};
