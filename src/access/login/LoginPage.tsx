import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { useContentItemForSearch } from '@/app/content/useContentItem';
import { LoggingService } from '@/app/logging/loggingService';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppLocation, usePageIsInView } from '@/app/navigation/pageLocation';
import { Translatable } from '@/app/request/translatable';
import { JwtService } from '@/app/session/jwtService';
import { ONBOARDING_SHOWN, useOnboardingFlowRedirect } from '@/app/session/useOnboardingFlowRedirect';
import { userLogout, userSaveTokens, userSetError, userSetLoginError } from '@/app/session/userSlice';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { apiSlice } from '@/housing/client/apiSlice';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { SelectLanguageAppBarButton } from '@/shell/languages/SelectLanguageAppBarButton';
import { PageStepper, type StepWizard } from '@/shell/pages/PageStepper';
import { ProtectStepGroup } from '../protect/ProtectStepGroup';
import { useActivateRedirectUrl } from '../unlock/useActivateRedirectUrl';
import { CredentialsStepGroup, PASSWORD_STEP } from './CredentialsStepGroup';
import { AnalyticsCheckStep, NotificationStep, OnboardingDoneStep, PersonNamesGrid } from './finalSteps';
import { LoginDoneStep } from './LoginDoneStep';
import { LoginErrorDrawer, useLoginErrorText } from './LoginErrorDrawer';
import { LoginLoadingStep } from './LoginLoadingStep';
import { PasswordStep } from './PasswordStep';
import { TwoFactorAuthenticationStep } from './TwoFactorAuthenticationStep';
import { UsernameStep } from './UsernameStep';

const ENDED_PATH = '/inschrijving-verlopen';

const EmptyStep = () => null;

/** What the login page does about the home seeker's records: ended registrations have a page of their own. */
const useEndedRegistration = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isInView = usePageIsInView();
  const { data, isFetching, error } = useZoekende();
  const hasLoginError = useAppSelector(({ user }) => Boolean(user.loginError));
  const hasEnded = !isFetching && Boolean(data?.inschrijfgegevens?.uitschrijfReden);
  const isRefusedAsEnded = useLoginErrorText() === t('error_ins-inlog-uitg');

  const reportFailure = useEffectEvent((failure: unknown) => {
    const details = { error: LoggingService.formatError(failure) };
    LoggingService.error('FetchZoekendeError', details);
    FirebaseAnalyticsService.logEvent('FetchZoekendeError', { error: String(details.error.message) });
    if (hasLoginError) return;
    dispatch(userSetLoginError(new Translatable('login.errorMessage')));
    dispatch(userSaveTokens(undefined, undefined)).catch(console.error);
    // Else the next login of this user would find the failure again.
    dispatch(apiSlice.util.resetApiState());
  });
  useEffect(() => {
    if (error) reportFailure(error);
  }, [error]);

  useEffect(() => {
    if (isInView && hasEnded) historyRef.current.push(ENDED_PATH);
  }, [isInView, hasEnded]);

  useEffect(() => {
    if (!isInView || !isRefusedAsEnded) return;
    historyRef.current.push(ENDED_PATH);
    dispatch(userSetError(undefined));
    dispatch(userSetLoginError(undefined));
  }, [isInView, isRefusedAsEnded, dispatch]);

  return { isLoaded: Boolean(data) && !isFetching, hasEnded, isRefusedAsEnded };
};

/** From a user name to an app that is ready and locked with the user's own code. */
export const LoginPage = () => {
  const dispatch = useAppDispatch();
  const wizard = useRef<StepWizard>(null);
  const [credentialsStep, setCredentialsStep] = useState(1);
  const [outerStep, setOuterStep] = useState(1);
  const token = useAppSelector(({ user }) => user.token);
  const { isLoaded, hasEnded, isRefusedAsEnded } = useEndedRegistration();
  const redirectPath = useActivateRedirectUrl() ?? '';
  const consent = useContentItemForSearch({
    type: 'functionality',
    data: { key: 'analytics-data-message' },
  })?.item;

  const reset = () => {
    setCredentialsStep(1);
    wizard.current?.firstStep();
    dispatch(userLogout());
  };
  const start = useOnboardingFlowRedirect({ redirectPath, onReset: reset });

  // The records may also fail to load in a later step, where nobody is logged in any more.
  const hasLoginError = useAppSelector(({ user }) => Boolean(user.loginError));
  useEffect(() => {
    if (hasLoginError) wizard.current?.firstStep();
  }, [hasLoginError]);

  // Who comes back here after a logout may log in as somebody else.
  const { key, search } = useAppLocation();
  const restart = useEffectEvent(() => {
    if (token && !new URLSearchParams(search).has('restart')) return;
    setCredentialsStep(1);
    wizard.current?.firstStep();
  });
  useEffect(() => {
    if (key) restart();
  }, [key]);

  const onLogin = () => {
    const id = JwtService.decode(token)?.id;
    if (!id) return;
    LoggingService.setUserId(String(id));
    FirebaseAnalyticsService.setUserId(String(id));
  };

  const getLoginStep = (isLoggedIn: boolean) => {
    if (!isLoggedIn || !isLoaded) return <LoginLoadingStep />;
    return hasEnded ? <EmptyStep /> : <LoginDoneStep infoGrid={<PersonNamesGrid />} />;
  };

  const back = async () => {
    if (outerStep > 1 || credentialsStep > PASSWORD_STEP) return;
    if (credentialsStep === PASSWORD_STEP) {
      setCredentialsStep(1);
      return;
    }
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

function readPrivacyPolicyUrl(element: { data?: unknown }) {
  const { options } = (element.data ?? {}) as { options?: { privacyPolicyUrl?: string } };
  return options?.privacyPolicyUrl;
}
