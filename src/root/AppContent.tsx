/*
 * Puts together what stands inside the app's providers: the routes, the footer menu and the
 * components that work beside them on whichever page is open. They all sit in ZoekendeProvider and
 * so share its context.
 */
import { useEffect } from 'react';
import { LogoutDrawer } from '@/access/unlock/LogoutDrawer';
import { useInAppBrowserMessageEventHandlers } from '@/app/browser/messageHandlers';
import { isNative } from '@/app/platform/shell';
import { useDownloadListener } from '@/housing/hooks/useDownloadListener';
import { toFooterPaths, useNavItems } from '@/housing/hooks/useNavItems';
import { ZoekendeProvider } from '@/housing/hooks/useZoekende';
import { useZoekendeForChat } from '@/housing/hooks/useZoekendeForChat';
import { StoredTranslation } from '@/shell/languages/StoredTranslation';
import { lazyPage } from '@/shell/routing/lazyPage';
import { FooterMenu } from '@/shell/ui/FooterMenu';
import { Routes } from './Routes';
import { useLoadAhead } from './useLoadAhead';

const AppFooterMenu = () => {
  const navItems = useNavItems();
  // Menu and paths come from the same items, so the two can't differ.
  return <FooterMenu navItems={navItems} paths={toFooterPaths(navItems)} />;
};

/** What the home seeker has on every page. */
const ZoekendeServices = () => {
  useZoekendeForChat();
  const [, addMessageHandler] = useInAppBrowserMessageEventHandlers();
  const downloadListener = useDownloadListener();
  // The registration's `remove` is handed back as the effect's cleanup: a changed listener takes
  // the place of the former one instead of being added to it.
  useEffect(() => addMessageHandler(downloadListener).remove, [addMessageHandler, downloadListener]);
  return null;
};

const PushNotifications = lazyPage(() => import('@/reactions/push/PushNotifications'), 'PushNotifications');

export const AppContent = () => {
  useLoadAhead();
  return (
    <ZoekendeProvider>
      <Routes />
      <AppFooterMenu />
      {isNative() && <PushNotifications />}
      <ZoekendeServices />
      <StoredTranslation />
      <LogoutDrawer />
    </ZoekendeProvider>
  );
};
