import { IonApp } from '@ionic/react';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { AppVersionService } from '@/app/device/appVersionService';
import { LoggingService } from '@/app/logging/loggingService';
import { splashScreen } from '@/app/platform/screen';
import { isNative } from '@/app/platform/shell';
import { useAppTheme } from '@/app/theme/themeContext';
import { FocusPage, type FocusPageProps } from '@/shell/pages/FocusPage';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import { Icon } from '@/shell/ui/Icon';
import './errorPages.css';

const openStore = () => {
  AppVersionService.openAppStore().catch((error) =>
    LoggingService.error('Failed to open store page', { error: LoggingService.formatError(error) }),
  );
};

/** In place of the whole app when it has to be updated first. */
export const NewVersionPage = (page: FocusPageProps) => {
  const { t } = useTranslation();
  const { palette } = useAppTheme();
  const [canUpdate] = useState(isNative);
  const FooterContent = useFooterContentButton({
    title: t('versionPage.button'),
    disabled: !canUpdate,
    onClick: openStore,
  });

  useEffect(() => {
    FirebaseAnalyticsService.setScreenName('Update App', 'DynamicContentPage');
    splashScreen.hide().catch(console.error);
  }, []);

  return (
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
  );
};
