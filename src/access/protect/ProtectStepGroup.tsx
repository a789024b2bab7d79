/*
 * Leads the user through choosing a code, confirming it and, on a phone with biometrics, turning
 * those on. One code step serves both entries: as long as chosenCode is incomplete, keys go to
 * `choose`, and after that to `confirm`. A matching confirmation starts `protect`, which saves
 * through `store` and moves on only if that worked.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { isNative } from '@/app/platform/shell';
import { clearStoredLogin } from '@/app/session/acceptLogin';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { SessionService } from '@/app/session/sessionService';
import { useBiometricAuthentication } from '@/app/session/useBiometricAuthentication';
import { userSaveTokens } from '@/app/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { StepGroup } from '@/shell/pages/StepGroup';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { useErrorToast } from '../useErrorToast';
import { hasDigitCodeReachedLength, isValidPin } from './accessCode';
import { BiometricAuthStep } from './BiometricAuthStep';
import { DigitCodeStep } from './DigitCodeStep';
import { OnboardingTextPage } from './OnboardingTextPage';

const IntroProtectStep = (step: WizardStepProps) => {
  const { t } = useTranslation();
  const FooterContent = useFooterContentButton({ title: t('onboarding.nextStep') });
  return (
    <OnboardingTextPage
      {...step}
      header={t('onboarding.introProtectStep.header')}
      text={[t('onboarding.introProtectStep.description'), t('onboarding.introProtectStep.text')]}
      FooterContent={FooterContent}
    />
  );
};

/** Locks the app with a code of the user's own; only then does the login reach the phone's storage. */
export const ProtectStepGroup = ({ isActive = true, nextStep, appbarProps }: WizardStepProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showError = useErrorToast();
  const { token, refreshToken } = useAppSelector(({ user }) => user);
  const { biometricAuthAvailable } = useBiometricAuthentication();
  const onPhone = isNative();

  const [activeStep, setActiveStep] = useState(1);
  const [chosenCode, setChosenCode] = useState('');
  const [confirmation, setConfirmation] = useState('');
  // Derived, not stored: emptying chosenCode is enough to return to the first entry, caption
  // included.
  const isChosen = hasDigitCodeReachedLength(chosenCode);

  // A group that is left forgets both codes, so whoever comes back starts at the first step.
  useEffect(() => {
    if (isActive) return;
    setChosenCode('');
    setConfirmation('');
    setActiveStep(1);
  }, [isActive]);

  const choose = (code: string) => {
    setChosenCode(code);
    // An incomplete code just waits for more digits. In production '11111' is complete but
    // refused, so it is emptied before isChosen can lead on to the confirmation.
    if (!hasDigitCodeReachedLength(code) || isValidPin(code)) return;
    setChosenCode('');
    showError('onboarding.digitCodeStep.digitCodeInvalidMessage');
  };

  // The order matters: old login data goes first, then the code is set, and the tokens are saved
  // last. If the code can't be stored, the tokens are not written.
  const store = async (code: string) => {
    // Somebody may have logged in in another window meanwhile.
    await dispatch(clearStoredLogin());
    if (!(await DigitCodeService.setDigitCode(code))) return false;
    try {
      await SessionService.activateSession();
      await dispatch(userSaveTokens(token, refreshToken));
      return true;
    } catch (error) {
      console.error('Storing the login failed', error);
      return false;
    }
  };

  const protect = async (code: string) => {
    if (!(await store(code))) {
      // chosenCode is kept, so the user repeats only the confirmation to try again.
      setConfirmation('');
      showError('functionality.changeLoginMethod.error');
      return;
    }
    // On a phone the introduction is step 1 and the code step 2, so this leads to step 3, the
    // biometrics.
    if (onPhone && biometricAuthAvailable) setActiveStep(activeStep + 1);
    else nextStep?.();
  };

  const confirm = (code: string) => {
    setConfirmation(code);
    if (!hasDigitCodeReachedLength(code)) return;
    const isSuccessFul = code === chosenCode && isValidPin(code);
    FirebaseAnalyticsService.logEvent('ConfirmDigitCode', { isSuccessFul: String(isSuccessFul) });
    if (isSuccessFul) {
      protect(code);
      return;
    }
    showError('onboarding.digitCodeStep.errorMessage');
    // After a mismatch both entries are emptied, since the typing error may have been in the
    // first.
    setChosenCode('');
    setConfirmation('');
  };

  return (
    <StepGroup
      activeStep={activeStep}
      onStepChange={setActiveStep}
      isActive={isActive}
      nextStep={nextStep}
      appbarProps={appbarProps}
    >
      {onPhone && <IntroProtectStep />}
      {/* One step for both: who types the code a second time finds the keypad where it was. */}
      <DigitCodeStep
        caption={t(
          isChosen
            ? 'onboarding.digitCodeStep.confirmingDigitCodeCaption'
            : 'onboarding.digitCodeStep.digitCodeCaption',
        )}
        digitCode={isChosen ? confirmation : chosenCode}
        onDigitCodeChange={isChosen ? confirm : choose}
      />
      {biometricAuthAvailable && <BiometricAuthStep />}
    </StepGroup>
  );
};
