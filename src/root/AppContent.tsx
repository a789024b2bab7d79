import { LogoutDrawer } from '@/access/unlock/LogoutDrawer';
import { useAppSelector } from '@/app/store/hooks';
import { useNavItems } from '@/housing/hooks/useNavItems';
import { useZoekendeForChat } from '@/housing/hooks/useZoekendeForChat';
import { PushNotifications } from '@/reactions/push/PushNotifications';
import { FooterMenu } from '@/shell/kit/FooterMenu';
import { lazyPage } from '@/shell/routing/lazyPage';
import { Routes } from './Routes';

const AppFooterMenu = () => <FooterMenu navItems={useNavItems()} />;

const ZoekendeForChat = () => {
  useZoekendeForChat();
  return null;
};

const SavedFilters = lazyPage(() => import('@/offers/filters/SavedFilters'), 'SavedFilters');

const OwnFilters = () => useAppSelector(({ user }) => Boolean(user.token)) && <SavedFilters />;

export const AppContent = () => (
  <>
    <Routes />
    <AppFooterMenu />
    <PushNotifications />
    <ZoekendeForChat />
    <OwnFilters />
    <LogoutDrawer />
  </>
);
