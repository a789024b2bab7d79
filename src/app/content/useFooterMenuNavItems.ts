/*
 * Builds the footer's entries from the direct children of the portal's footer-menu item, in the
 * current language. Each child goes through the callback of useCreateNavItem. Defaults and routes
 * should keep their identity between renders, or the memoised list is made anew.
 */
import { useCallback, useMemo } from 'react';
import { useUnreadCount } from '@/app/chat/useUnreadCount';
import type { ContentItem } from './contentItem';
import type { IconDescriptor } from './menu';
import { findSlugRoute, type SlugRoutes } from './slugRoutes';
import { useContentItemBySlug } from './useContentItem';

/** An item of the footer's navigation. */
export interface NavItem {
  title: string;
  icon: IconDescriptor;
  path: string;
  showBadge: boolean;
  badgeColor?: 'danger' | 'warning';
}

/**
 * The callback changes only when unread messages go from none to some or back, not with each new
 * count.
 */
export const useCreateNavItem = () => {
  const hasUnreadMessages = useUnreadCount() > 0;
  return useCallback(
    ({ id, shortcut, title, slug, params }: ContentItem, routes: SlugRoutes): NavItem => ({
      title,
      icon: {
        type: 'vox',
        name: params?.iconName ?? '',
        library: params?.iconLibrary ?? '',
        voxProps: { size: 5 },
      },
      path: findSlugRoute(routes, slug)?.path ?? `/content/${shortcut || id}`,
      showBadge: slug === 'contact' && hasUnreadMessages,
    }),
    [hasUnreadMessages],
  );
};

/** The footer as the customer arranged it in the portal, else the app's own. */
export const useFooterMenuNavItems = (defaults: NavItem[], routes: SlugRoutes): NavItem[] => {
  // A missing footer gives a placeholder without items, so it ends in the defaults just as an
  // empty one does.
  const { items } = useContentItemBySlug('footer-menu');
  const createNavItem = useCreateNavItem();
  return useMemo(
    () => (items.length ? items.map((item) => createNavItem(item, routes)) : defaults),
    [items, defaults, routes, createNavItem],
  );
};
