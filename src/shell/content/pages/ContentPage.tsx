/*
 * Shows the content item whose id is in the address and reports its title as the screen name. When
 * a footer item has exactly the matched address, the page is a root and gets MainPage; otherwise
 * it gets DefaultPage with a back button. The caller's app bar props are spread last in both, so
 * they can replace the title or that button.
 */
import { memo, useEffect } from 'react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { useContentItemById } from '@/app/content/useContentItem';
import type { NavItem } from '@/app/content/useFooterMenuNavItems';
import { DefaultPage } from '@/shell/pages/DefaultPage';
import { MainPage } from '@/shell/pages/MainPage';
import type { AppBarProps } from '@/shell/pages/PageAppBar';
import type { RouteProps } from '@/shell/routing/routeTable';
import { GoBackButton } from '@/shell/ui/GoBackButton';
import { DynamicContent } from '../DynamicContent';

interface ContentPageProps extends RouteProps {
  /** The footer's items: their pages are roots, without a way back. */
  navItems?: NavItem[];
  appbarProps?: AppBarProps;
}

/** The page of a content item, by the id in its address. */
export const ContentPage = memo(({ match, navItems, appbarProps = {} }: ContentPageProps) => {
  const contentItem = useContentItemById(Number.parseInt(match.params.id ?? '', 10));
  const { title } = contentItem;
  useEffect(() => FirebaseAnalyticsService.setScreenName(title, 'ContentPage'), [title]);

  // Without footer items this is undefined, which counts as not being a root.
  const isRoot = navItems?.some(({ path }) => path === match.url);
  const content = <DynamicContent contentItem={contentItem} />;
  return isRoot ? (
    <MainPage appbarProps={{ title, ...appbarProps }}>{content}</MainPage>
  ) : (
    <DefaultPage appbarProps={{ title, contentLeft: <GoBackButton />, ...appbarProps }}>
      {content}
    </DefaultPage>
  );
});
