import { useNavItems } from '@/housing/hooks/useNavItems';
import { ContentPage } from '@/shell/content/pages/ContentPage';
import type { RouteProps } from '@/shell/routing/routeTable';

export const AppContentPage = ({ match }: RouteProps) => (
  <ContentPage match={match} navItems={useNavItems()} />
);
