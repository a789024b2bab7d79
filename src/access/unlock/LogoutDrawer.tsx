/*
 * Asks for confirmation before a logout, steered by logoutDrawer.open in the store: undefined
 * keeps the drawer closed, and the value picks one of two texts. Confirming dispatches userLogout
 * and nothing more. The analytics event and the toast come from a callback that is registered with
 * the authentication provider while the drawer is open, so they follow the logout itself and not
 * the press of the button.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { useAuthentication } from '@/app/session/authenticationProvider';
import { userLogout } from '@/app/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { closeLogoutDrawer, LogoutDrawerType } from '@/app/store/sections/logoutDrawer';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { Drawer } from '@/shell/ui/Drawer';

interface LogoutContentProps {
  logoutAndGoToLogin: () => void;
  /**
   * Optional, because the text about a forgotten code has no cancel button; there the user leaves
   * through the drawer's own onClose.
   */
  onCancel?: () => void;
}

const LogoutContent = ({ logoutAndGoToLogin, onCancel }: LogoutContentProps) => {
  const { t } = useTranslation();
  return (
    <>
      <h2 className="vox-headline-xs vox-margin-top-0">{t('logout.areYouSure')}</h2>
      <p>{t('logout.areYouSure2')}</p>
      <div className="drawer-buttons">
        <VoxButton preset="danger" onVoxClick={logoutAndGoToLogin}>
          {t('logout.logout')}
        </VoxButton>
        <VoxButton preset="neutral" onVoxClick={onCancel}>
          {t('general.cancel')}
        </VoxButton>
      </div>
    </>
  );
};

const ForgotDigitCodeContent = ({ logoutAndGoToLogin }: LogoutContentProps) => {
  const { t } = useTranslation();
  return (
    <>
      <h2 className="vox-headline-xs vox-margin-top-0">{t('logout.forgotDigitCodeTitle')}</h2>
      <p>{t('logout.forgotDigitCodeContent')}</p>
      <div className="drawer-buttons">
        <VoxButton preset="danger" onVoxClick={logoutAndGoToLogin}>
          {t('logout.logout')}
        </VoxButton>
      </div>
    </>
  );
};

/** Asks whether the user really wants to log out, also as the way to a new access code. */
export const LogoutDrawer = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { registerAfterLogoutCallback } = useAuthentication();
  const open = useAppSelector(({ logoutDrawer }) => logoutDrawer.open);
  // Compared with undefined and not tested for truth, so that a drawer type with a falsy value
  // would count as open too.
  const isOpen = open !== undefined;

  useEffect(() => {
    if (!isOpen) return;
    const registration = registerAfterLogoutCallback(() => {
      FirebaseAnalyticsService.logEvent('Logout');
      const message = t('login.forgotDigitCodeMessage');
      dispatch(toastSetMessage({ message, type: ToastType.SUCCESS, duration: 6000, includeClose: true }));
    });
    // Without the removal, each opening would add another callback, and one logout would be logged
    // and told several times.
    return () => registration.remove();
  }, [isOpen, registerAfterLogoutCallback, dispatch, t]);

  const logoutAndGoToLogin = () => dispatch(userLogout());
  const close = () => dispatch(closeLogoutDrawer());

  // A closed drawer falls to LogoutContent as well, so there is a component to render at any time.
  const Content = open === LogoutDrawerType.FORGOT_DIGITCODE ? ForgotDigitCodeContent : LogoutContent;
  return (
    <Drawer open={isOpen} onClose={close} aria-label={t('logout.logout')}>
      <Content logoutAndGoToLogin={logoutAndGoToLogin} onCancel={close} />
    </Drawer>
  );
};
