/*
 * Turns a content item into a menu whose entries have icons, subtitles and actions. Entries that
 * do not suit the device are dropped first; the rest get what follows from their type and, over
 * that, what follows from their slug. A second hook can then point pages and internal links at the
 * app's own routes. The order matters, as a later step overwrites the onClick of an earlier one.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { OpenSettingService } from '@/app/device/openSettingService';
import { historyRef } from '@/app/navigation/historyRef';
import { isNative } from '@/app/platform/shell';
import { BiometricType } from '@/app/session/biometricAuthenticationService';
import { Command, CommandService } from '@/app/session/commandService';
import { useBiometricAuthentication } from '@/app/session/useBiometricAuthentication';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { openLogoutDrawer } from '@/app/store/sections/logoutDrawer';
import type { ContentItem } from './contentItem';
import { ContentItemType } from './contentTypes';
import { getContentItemById } from './findContent';
import { filterMenu, type IconDescriptor, type MenuItem, mapMenu } from './menu';
import { findSlugRoute, useSlugRouteList } from './slugRoutes';
import { useContentItemById } from './useContentItem';

/**
 * An icon chosen in the portal wins; otherwise the slug doubles as the name of the picture, as
 * logout does.
 */
const getLeftIcon = ({ params, slug }: ContentItem): IconDescriptor | undefined => {
  if (params?.iconName) return { type: 'vox', name: params.iconName, library: params.iconLibrary };
  return slug ? { type: 'svg', name: slug } : undefined;
};

/**
 * The history is read at the tap, not when the menu is built, so a memoised entry uses the current
 * one.
 */
const openPage = (id: number | undefined) => () =>
  historyRef.current.push(`/content/${id}`, { direction: 'forward' });

/** A browser gets no push messages, and has no settings for them. */
const isForPhones = ({ slug, elements }: ContentItem) =>
  slug === 'notification-settings' ||
  elements?.some(({ data }) => data?.key === 'push-notification-preferences');

/** What entries of the portal's menus do; an entry with one of the app's own slugs does that instead. */
export const useMenu = (menu: ContentItem): MenuItem => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const openLink = useOnExternalLinkClick();
  const language = useAppSelector((state) => state.language.language);
  const { biometricAuthAvailable, chosenBiometricType } = useBiometricAuthentication();

  return useMemo(() => {
    const byType = (item: ContentItem): Partial<MenuItem> => {
      switch (item.type) {
        case ContentItemType.PAGE:
          return { rightIconName: 'arrowToRight', onClick: openPage(item.id) };
        case ContentItemType.INTERNAL_LINK:
          // The link opens the item it points to, not itself: with id 3 and shortcut 2 it goes to
          // /content/2.
          return { rightIconName: 'arrowToRight', onClick: openPage(item.shortcut) };
        case ContentItemType.SATELLITE_LINK:
        case ContentItemType.EXTERNAL_LINK:
          return {
            rightIconName: item.type === ContentItemType.SATELLITE_LINK ? 'arrowToRight' : 'externalLink',
            onClick: (event) =>
              openLink({
                showInAppBrowser: item.isSatelliteLink,
                url: item.url ?? '',
                login: item.loginRequired,
                from: item.title,
                event,
              }),
          };
        default:
          return {};
      }
    };

    // Only the fields returned here replace those of the type. The language switch gives just a
    // subtitle, so it keeps the onClick of its type.
    const bySlug = (slug: string | undefined): Partial<MenuItem> => {
      switch (slug) {
        case 'deactivate-session':
          return { onClick: () => CommandService.runCommand(Command.CLEAR_SESSION) };
        case 'logout':
          return { onClick: () => dispatch(openLogoutDrawer()) };
        case 'language-switch':
          return { subtitle: t(`language.name.${language}`) };
        case 'notification-settings':
          return { onClick: OpenSettingService.openNotificationSettings };
        case 'change-login-method': {
          if (!chosenBiometricType) return {};
          // Having chosen no biometric type means a passcode, so NONE reads login.types.passcode.
          const type = chosenBiometricType === BiometricType.NONE ? 'passcode' : chosenBiometricType;
          return { subtitle: t(`login.types.${type}`) };
        }
        default:
          return {};
      }
    };

    // Dropping an entry takes its children along, whatever they are.
    const offered = filterMenu(
      menu,
      (item) =>
        (item.slug !== 'change-login-method' || biometricAuthAvailable) && (isNative() || !isForPhones(item)),
    );
    // Later spreads win. An entry of type page with the slug logout keeps the arrow of a page but
    // opens the drawer.
    return mapMenu(offered, (item) => ({
      ...item,
      leftIcon: getLeftIcon(item),
      ...byType(item),
      ...bySlug(item.slug),
    }));
  }, [menu, t, dispatch, openLink, language, biometricAuthAvailable, chosenBiometricType]);
};

export const useMenuById = (id: number) => useMenu(useContentItemById(id));

/** Sends pages that have a path of their own in the app there. */
export const useMenuWithSlugRoutes = (menu: MenuItem): MenuItem => {
  const routes = useSlugRouteList();
  const content = useAppSelector((state) => state.content.content);
  const language = useAppSelector((state) => state.language.language);

  return useMemo(
    () =>
      mapMenu(menu, (item) => {
        if (item.type !== ContentItemType.PAGE && item.type !== ContentItemType.INTERNAL_LINK) return item;
        // A shortcut is judged by the slug of its target. If that target does not exist, the
        // placeholder has no slug and the entry keeps its action.
        const { slug } = item.shortcut ? getContentItemById(content, language, item.shortcut) : item;
        const route = findSlugRoute(routes, slug);
        // A route also replaces an action that the slug gave in useMenu.
        return route ? { ...item, onClick: () => historyRef.current.push(route.path) } : item;
      }),
    [menu, routes, content, language],
  );
};

export const useMenuByIdQY = (id: number) => useMenuWithSlugRoutes(useMenuById(id));
