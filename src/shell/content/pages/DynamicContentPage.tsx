/*
 * Shows the content item with a given slug and reports its title as the screen name. Two flags
 * choose the frame around it: MainPage when both are off, DefaultPage when at least one is on.
 */
import { memo, useEffect } from 'react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { useContentItemBySlug } from '@/app/content/useContentItem';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { MainPage } from '@/shell/pages/MainPage';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { DynamicContent } from '../DynamicContent';

interface DynamicContentPageProps {
  slug: string;
  showPaper?: boolean;
  /** A centred title, without a way back. */
  smallTitle?: boolean;
  backButton?: boolean;
}

/** The page of a content item with a path of its own in the app. */
export const DynamicContentPage = memo(
  ({ slug, showPaper = false, smallTitle = false, backButton = false }: DynamicContentPageProps) => {
    const contentItem = useContentItemBySlug(slug);
    const { title } = contentItem;
    useEffect(() => FirebaseAnalyticsService.setScreenName(title, 'DynamicContentPage'), [title]);

    const content = <DynamicContent contentItem={contentItem} showPaper={showPaper} />;
    // With only smallTitle on, the page below gets false as its left content, so it has the other
    // frame but no back button. With backButton on, smallTitle makes no difference.
    if (!backButton && !smallTitle) return <MainPage appbarProps={{ title }}>{content}</MainPage>;
    return (
      <DefaultPage appbarProps={{ title, contentLeft: backButton && <GoBackButton /> }}>
        {content}
      </DefaultPage>
    );
  },
);
