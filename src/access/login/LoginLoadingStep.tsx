/*
 * Shows a waiting screen and, on becoming active, activates the session and logs the successful
 * login. It has no timer or button to move on: LoginPage decides when another step takes its
 * place.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { SessionService } from '@/app/session/sessionService';
import { useAppTheme } from '@/app/theme/themeContext';
import { FocusPage } from '@/shell/pages/FocusPage';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { Icon } from '@/shell/ui/Icon';
import { Paper } from '@/shell/ui/Paper';
import './login.css';

/** Shown from the login until the home seeker's records are there. */
export const LoginLoadingStep = ({ transitions: _, ...step }: WizardStepProps) => {
  const { t } = useTranslation();
  const { appBackgroundContrast } = useAppTheme().palette;
  // What is left in step no longer holds transitions, so spreading it onto FocusPage does not pass
  // that on.
  const { isActive } = step;

  // Tied to isActive and not to mounting: a step that is rendered but not active starts nothing,
  // and one that becomes active a second time activates the session and logs the event again.
  useEffect(() => {
    if (!isActive) return;
    SessionService.activateSession();
    FirebaseAnalyticsService.logEvent('UserLogin', { isSuccessFul: 'true' });
  }, [isActive]);

  return (
    <FocusPage {...step}>
      <Paper color="transparent">
        <div className="login-centred" role="status">
          <h1 className="vox-headline-md vox-color-inherit vox-margin-0">{t('onboarding.login')}</h1>
          <div className="login-vault">
            <Icon name="onboarding-vault" color={appBackgroundContrast} />
            <Icon
              name="onboarding-vault-pointer"
              color={appBackgroundContrast}
              className="login-vault__pointer"
            />
          </div>
          <span>{t('onboarding.getData')}</span>
        </div>
      </Paper>
    </FocusPage>
  );
};
