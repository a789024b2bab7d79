import { LogoutDrawer } from '@/access/unlock/LogoutDrawer';
import { useNavItems } from '@/housing/hooks/useNavItems';
import { useZoekendeForChat } from '@/housing/hooks/useZoekendeForChat';
import { PushNotificationDialog } from '@/shell/frame/PushNotificationDialog';
import { FooterMenu } from '@/shell/kit/FooterMenu';
import { Routes } from './Routes';

const AppFooterMenu = () => <FooterMenu navItems={useNavItems()} />;

const PushNotifications = () => <PushNotificationDialog />;

const ZoekendeForChat = () => {
  useZoekendeForChat();
  return null;
};

export const AppContent = () => (
  <>
    <Routes />
    <AppFooterMenu />
    <PushNotifications />
    <ZoekendeForChat />
    <LogoutDrawer />
  </>
);
