import { findSlugRoute, useSlugRouteList } from '@/app/content/slugRoutes';
import { historyRef, type NavigationState, withoutEndSlash } from '@/app/navigation/historyRef';
import { isPathOfApp } from '@/shell/content/openAppPath';

/**
 * Opens the page that a push message names, by its path or by its slug in the portal. Messages come from
 * outside: they open the app's own pages only.
 */
export const useOpenMessagePage = () => {
  const slugRoutes = useSlugRouteList();
  return (path: string, state?: unknown) => {
    const history = historyRef.current;
    const page =
      findSlugRoute(slugRoutes, withoutEndSlash(path).slice(1))?.path ?? (isPathOfApp(path) ? path : '/');
    // Back must not lead to the lock that the user has just opened.
    const open = history.location.pathname === '/activate' ? history.replace : history.push;
    open(page, state as NavigationState | undefined);
  };
};
