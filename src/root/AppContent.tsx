import { LogoutDrawer } from '@/access/unlock/LogoutDrawer';
import { isNative } from '@/app/platform/shell';
import { useAppSelector } from '@/app/store/hooks';
import { useNavItems } from '@/housing/hooks/useNavItems';
import { useZoekendeForChat } from '@/housing/hooks/useZoekendeForChat';
import { lazyPage } from '@/shell/routing/lazyPage';
import { FooterMenu } from '@/shell/ui/FooterMenu';
import { Routes } from './Routes';
import { useLoadAhead } from './useLoadAhead';

const AppFooterMenu = () => <FooterMenu navItems={useNavItems()} />;

const ZoekendeForChat = () => {
  useZoekendeForChat();
  return null;
};

const PushNotifications = lazyPage(() => import('@/reactions/push/PushNotifications'), 'PushNotifications');

const SavedFilters = lazyPage(() => import('@/offers/filters/SavedFilters'), 'SavedFilters');

const OwnFilters = () => useAppSelector(({ user }) => Boolean(user.token)) && <SavedFilters />;

export const AppContent = () => {
  useLoadAhead();
  return (
    <>
      <Routes />
      <AppFooterMenu />
      {isNative() && <PushNotifications />}
      <ZoekendeForChat />
      <OwnFilters />
      <LogoutDrawer />
    </>
  );
};
