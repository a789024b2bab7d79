/*
 * Builds the five standard footer items and passes them, with the list of slug routes, to the hook
 * that gives the final menu. Three conditions of the home seeker and the count of unread chat
 * messages decide which items carry a badge. `toFooterPaths` turns a menu into the paths that show
 * the footer.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useUnreadCount } from '@/app/chat/useUnreadCount';
import { useSlugRouteList } from '@/app/content/slugRoutes';
import { type NavItem, useFooterMenuNavItems } from '@/app/content/useFooterMenuNavItems';
import {
  useBlockedByAllCorporations,
  useIsAanbiedingenActieVereist,
  useVerlengActionNeeded,
} from './useZoekendeRules';

/** The items of the footer, with a badge where something waits for the home seeker. */
export const useNavItems = (): NavItem[] => {
  const { t } = useTranslation();
  const { result: mustAnswer } = useIsAanbiedingenActieVereist();
  const hasUnreadMessages = useUnreadCount() > 0;
  const { result: isBlocked } = useBlockedByAllCorporations();
  const { result: mustRenew } = useVerlengActionNeeded();

  const items = useMemo(() => {
    const item = (name: string, icon: string, path: string, showBadge = false): NavItem => ({
      title: t(`footerMenu.${name}`),
      icon: { type: 'svg', name: icon },
      path,
      showBadge,
    });
    // Being blocked outranks a due renewal: with both, the profile badge is 'danger'. The colour
    // is also set when no badge shows, and then `showBadge` is false.
    return [
      item('offers', 'home', '/offers'),
      item('reactions', 'reactions', '/track-reactions', mustAnswer),
      item('contact', 'contact', '/app/contact', hasUnreadMessages),
      {
        ...item('profile', 'profile', '/profile', isBlocked || mustRenew),
        badgeColor: isBlocked ? 'danger' : 'warning',
      } as const,
      item('more', 'more', '/more-menu'),
    ];
  }, [t, mustAnswer, hasUnreadMessages, isBlocked, mustRenew]);

  return useFooterMenuNavItems(items, useSlugRouteList());
};

/**
 * Repeats the paths of the items above, so a change there is needed here too. Paths in both lists
 * appear twice in the result.
 */
const MAIN_PATHS = ['/offers', '/track-reactions', '/app/contact', '/profile', '/more-menu'];

/** Pages without a way back: they all show the footer, also those that the customer's own doesn't lead to. */
export const toFooterPaths = (navItems: NavItem[]) => [...navItems.map(({ path }) => path), ...MAIN_PATHS];
