/*
 * Waits for the outcome of a login and asks for a second proof if the store holds a token for
 * that. Without one it shows a spinner. In both cases the arrival of the login token, while the
 * step is active, moves the wizard on.
 */
import { lazy, Suspense, useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { untilLoaded } from 'vox-design-system';
import { VoxSpinner } from 'vox-design-system/react';
import { useIsShowingKeyboard } from '@/app/hooks/keyboard';
import { useAppSelector } from '@/app/store/hooks';
import { useAppTheme } from '@/app/theme/themeContext';
import { WizardPage } from '@/shell/pages/WizardPage';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { Paper } from '@/shell/ui/Paper';
import './login.css';

/**
 * React's lazy needs a module with a default export, so the named one is wrapped. The import
 * starts when the challenge first renders, which takes an mfaToken and an active step.
 */
const LoginChallenge = lazy(async () => ({
  default: (await untilLoaded(() => import('./TwoFactorLoginChallenge'))).TwoFactorLoginChallenge,
}));

/**
 * Serves three moments: no second proof asked for, the step not active, and the challenge still
 * loading.
 */
const Waiting = () => {
  const { appBackgroundContrast } = useAppTheme().palette;
  return (
    <div className="login-centred">
      <VoxSpinner indeterminate style={{ '--vox-spinner-color': appBackgroundContrast }} />
    </div>
  );
};

/** Asks for a second proof where the login needs one; other logins pass through. */
export const TwoFactorAuthenticationStep = ({ reset, ...step }: WizardStepProps & { reset: () => void }) => {
  const { t } = useTranslation();
  const isShowingKeyboard = useIsShowingKeyboard({ delayShow: 200 });
  const { token, otpCredentials } = useAppSelector(({ user }) => user);
  const mfaToken = otpCredentials?.mfaToken;
  // A token that arrives while the step is inactive does nothing yet; isDone turns true once the
  // step becomes active.
  const isDone = Boolean(step.isActive && token);

  // Calls the nextStep of the latest render without being a dependency, so a new function on a
  // later render does not move the wizard a second time.
  const moveOn = useEffectEvent(() => step.nextStep?.());
  useEffect(() => {
    if (isDone) moveOn();
  }, [isDone]);

  // Comes after the hooks, which must run on each render, so the effect above can still move on a
  // login that never gets an mfaToken.
  if (typeof mfaToken !== 'string') return <Waiting />;
  return (
    <WizardPage
      {...step}
      id="two-factor-authentication-step"
      secondaryTitle={t('onboarding.twoFactor')}
      toggleSecondaryTitle={isShowingKeyboard}
    >
      <Paper className="vox-margin-top-4">
        {step.isActive ? (
          <Suspense fallback={<Waiting />}>
            <LoginChallenge mfaToken={mfaToken} reset={reset} />
          </Suspense>
        ) : (
          <Waiting />
        )}
      </Paper>
    </WizardPage>
  );
};
