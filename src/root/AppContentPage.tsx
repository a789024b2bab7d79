/*
 * Joins the route's match with the current navigation items for the content page, whose code is
 * imported on demand.
 */
import { useNavItems } from '@/housing/hooks/useNavItems';
import { lazyPage } from '@/shell/routing/lazyPage';
import type { RouteProps } from '@/shell/routing/routeTable';

const ContentPage = lazyPage(() => import('@/shell/content/pages/ContentPage'), 'ContentPage');

export const AppContentPage = ({ match }: RouteProps) => (
  <ContentPage match={match} navItems={useNavItems()} />
);
