import { LogoutDrawer } from '@/access/unlock/LogoutDrawer';
import { useAppSelector } from '@/app/store/hooks';
import { useNavItems } from '@/housing/hooks/useNavItems';
import { useZoekendeForChat } from '@/housing/hooks/useZoekendeForChat';
import { FooterMenu } from '@/shell/kit/FooterMenu';
import { lazyPage } from '@/shell/routing/lazyPage';
import { Routes } from './Routes';

const PushNotificationDialog = lazyPage(
  () => import('@/shell/frame/PushNotificationDialog'),
  'PushNotificationDialog',
);

const SavedZoekprofielFilters = lazyPage(
  () => import('./SavedZoekprofielFilters'),
  'SavedZoekprofielFilters',
);

const AppFooterMenu = () => <FooterMenu navItems={useNavItems()} />;

const PushNotifications = () => {
  const hasMessage = useAppSelector(({ dialog }) => Boolean(dialog.title || dialog.content));
  return hasMessage && <PushNotificationDialog />;
};

const ZoekendeForChat = () => {
  useZoekendeForChat();
  return null;
};

export const AppContent = () => {
  const hasUser = useAppSelector(({ user }) => Boolean(user.token));
  return (
    <>
      <Routes />
      <AppFooterMenu />
      <PushNotifications />
      <ZoekendeForChat />
      {hasUser && <SavedZoekprofielFilters />}
      <LogoutDrawer />
    </>
  );
};
