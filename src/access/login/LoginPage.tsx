/*
 * Strings the whole login together: credentials, access code, notifications, an optional analytics
 * question and the closing page. Two counters hold the position, one for the outer stepper and one
 * for the steps inside the credentials group, and the back button depends on both. The outcome of
 * the login comes from the store and from useEndedRegistration, which together choose what the
 * login step shows. A login error from whatever step brings the stepper back to its first one and
 * opens the error drawer, unless the error means that the registration has ended.
 */
import { useEffect, useRef, useState } from 'react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { useFindContentItem } from '@/app/content/useContentItem';
import { LoggingService } from '@/app/logging/loggingService';
import { historyRef } from '@/app/navigation/historyRef';
import { JwtService } from '@/app/session/jwtService';
import { ONBOARDING_SHOWN, useOnboardingFlowRedirect } from '@/app/session/useOnboardingFlowRedirect';
import { userLogout } from '@/app/session/userSlice';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { SelectLanguageAppBarButton } from '@/shell/languages/SelectLanguageAppBarButton';
import { PageStepper, type StepWizard } from '@/shell/pages/PageStepper';
import { ProtectStepGroup } from '../protect/ProtectStepGroup';
import { useActivateRedirectUrl } from '../unlock/useActivateRedirectUrl';
import { AnalyticsCheckStep } from './AnalyticsCheckStep';
import { CredentialsStepGroup, PASSWORD_STEP } from './CredentialsStepGroup';
import { LoginDoneStep } from './LoginDoneStep';
import { LoginErrorDrawer } from './LoginErrorDrawer';
import { LoginLoadingStep } from './LoginLoadingStep';
import { NotificationStep } from './NotificationStep';
import { OnboardingDoneStep } from './OnboardingDoneStep';
import { PasswordStep } from './PasswordStep';
import { PersonNamesGrid } from './PersonNamesGrid';
import { TwoFactorAuthenticationStep } from './TwoFactorAuthenticationStep';
import { UsernameStep } from './UsernameStep';
import { useEndedRegistration } from './useEndedRegistration';

/**
 * Fills the login step once the registration turns out to have ended, as useEndedRegistration then
 * leaves for another page.
 */
const EmptyStep = () => null;

/**
 * The data of a content item is untyped and the cast checks nothing at run time. Missing data or
 * options give undefined, and the analytics step accepts that.
 */
const readPrivacyPolicyUrl = (element: { data?: unknown }) => {
  const { options } = (element.data ?? {}) as { options?: { privacyPolicyUrl?: string } };
  return options?.privacyPolicyUrl;
};

/** From a user name to an app that is ready and locked with the user's own code. */
export const LoginPage = () => {
  const dispatch = useAppDispatch();
  const wizard = useRef<StepWizard>(null);
  // Counts from 1, like outerStep, and is held here because the back button needs it as well as
  // the group.
  const [credentialsStep, setCredentialsStep] = useState(1);
  const [outerStep, setOuterStep] = useState(1);
  const token = useAppSelector(({ user }) => user.token);
  const { isLoaded, hasEnded, isRefusedAsEnded } = useEndedRegistration();
  const redirectPath = useActivateRedirectUrl() ?? '';
  const consent = useFindContentItem({ type: 'functionality', data: { key: 'analytics-data-message' } });

  const start = useOnboardingFlowRedirect({ redirectPath, onReset: () => dispatch(userLogout()) });

  // The records may also fail to load in a later step, where nobody is logged in any more.
  const hasLoginError = useAppSelector(({ user }) => Boolean(user.loginError));
  // Works on a boolean, so a second error that replaces the first without a clear in between does
  // not run it again.
  useEffect(() => {
    if (hasLoginError) wizard.current?.firstStep();
  }, [hasLoginError]);

  // Ties logs and analytics to the user. A token that yields no id leaves both services without a
  // user id.
  const onLogin = () => {
    const id = JwtService.decode(token)?.id;
    if (!id) return;
    LoggingService.setUserId(String(id));
    FirebaseAnalyticsService.setUserId(String(id));
  };

  // The order matters: loading comes first, so the ended check counts only once there are records.
  // Where just an error tells that the registration has ended and there is no data, the loading
  // step stays.
  const getLoginStep = (isLoggedIn: boolean) => {
    if (!isLoggedIn || !isLoaded) return <LoginLoadingStep />;
    return hasEnded ? <EmptyStep /> : <LoginDoneStep infoGrid={<PersonNamesGrid />} />;
  };

  const back = async () => {
    // Mirrors backButtonVisible, so a call that does not come from the visible button has no
    // effect beyond the password step either.
    if (outerStep > 1 || credentialsStep > PASSWORD_STEP) return;
    if (credentialsStep === PASSWORD_STEP) {
      setCredentialsStep(1);
      return;
    }
    // Awaited so that the flag is written before the page changes. A failed write is only logged,
    // and the user still goes back.
    await SecureStorageService.set(ONBOARDING_SHOWN, false).catch(console.error);
    historyRef.current.replace('/onboarding', { direction: 'back' });
  };

  return (
    <>
      <PageStepper
        refCallback={wizard}
        onStepChange={setOuterStep}
        appbarProps={{ contentRight: <SelectLanguageAppBarButton /> }}
        backButtonVisible={(step) => step === 1 && credentialsStep <= PASSWORD_STEP}
        onBackButtonPressed={back}
      >
        <CredentialsStepGroup
          activeStep={credentialsStep}
          onStepChange={setCredentialsStep}
          LoginIdStep={UsernameStep}
          LoginPasswordStep={PasswordStep}
          TwoFactorStep={TwoFactorAuthenticationStep}
          getLoginStep={getLoginStep}
          onLogin={onLogin}
        />
        <ProtectStepGroup />
        <NotificationStep />
        {consent && <AnalyticsCheckStep privacyPolicyUrl={readPrivacyPolicyUrl(consent)} />}
        <OnboardingDoneStep onStart={start} />
      </PageStepper>
      {!isRefusedAsEnded && <LoginErrorDrawer />}
    </>
  );
};
