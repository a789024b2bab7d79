/*
 * Draws the page that asks for an update, with one footer button that opens the app store. A
 * failure to open it is logged and then goes through the store's toast section to the host that
 * ToastProvider loads, which is why this page brings its own provider. On mount it reports its
 * screen name and hides the splash screen.
 */
import { IonApp } from '@ionic/react';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { AppVersionService } from '@/app/device/appVersionService';
import { LoggingService } from '@/app/logging/loggingService';
import { useExitAppOnBackButton } from '@/app/navigation/hardwareBackButton';
import { splashScreen } from '@/app/platform/screen';
import { isNative } from '@/app/platform/shell';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useAppTheme } from '@/app/theme/themeContext';
import { FocusPage, type FocusPageProps } from '@/shell/pages/FocusPage';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import { Icon } from '@/shell/ui/Icon';
import { ToastProvider } from './ToastProvider';
import './errorPages.css';

/** In place of the whole app when it has to be updated first. */
export const NewVersionPage = (page: FocusPageProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { palette } = useAppTheme();
  // isNative is handed over uncalled, so React asks it for the first value and keeps the answer
  // for as long as the page is mounted. In a browser the button is therefore disabled.
  const [canUpdate] = useState(isNative);
  // There is no page to go back to from here, so Back leaves the app.
  useExitAppOnBackButton();

  const openStore = () =>
    AppVersionService.openAppStore().catch((error) => {
      // The log gets the error itself, the user only a general message. As the rejection ends
      // here, the button can be pressed again.
      LoggingService.error('Failed to open store page', { error: LoggingService.formatError(error) });
      const message = t('error.generic.somethingWentWrong');
      dispatch(toastSetMessage({ message, type: ToastType.ERROR }));
    });
  const FooterContent = useFooterContentButton({
    title: t('versionPage.button'),
    disabled: !canUpdate,
    onClick: openStore,
  });

  useEffect(() => {
    FirebaseAnalyticsService.setScreenName('Update App', 'DynamicContentPage');
    // A splash screen that can't be hidden only leaves a line in the console; the page goes on.
    splashScreen.hide().catch(console.error);
  }, []);

  return (
    <ToastProvider>
      <IonApp
        className="vox-body new-version"
        style={{ '--app-background': 'var(--vox-color-white)', color: palette.primary.main }}
      >
        <div className="ion-page">
          <FocusPage {...page} FooterContent={FooterContent}>
            <div className="new-version__content">
              <Icon name="customer-logo" />
              <h1 className="vox-headline-lg vox-color-primary">{t('versionPage.title')}</h1>
              <p>{t('versionPage.description')}</p>
            </div>
          </FocusPage>
        </div>
      </IonApp>
    </ToastProvider>
  );
};
