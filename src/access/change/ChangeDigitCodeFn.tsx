import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { goBack } from '@/app/navigation/historyRef';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { StepGroup } from '@/shell/pages/StepGroup';
import { hasDigitCodeReachedLength, isValidPin } from '../protect/accessCode';
import { DigitCodeStep } from '../protect/DigitCodeStep';
import { useErrorToast } from '../useErrorToast';
import './changeDigitCode.css';

const NEW_CODE_STEP = 2;

/** Changes the access code: the current one first, then the new one twice. */
export const ChangeDigitCodeFn = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showError = useErrorToast();
  const [activeStep, setActiveStep] = useState(1);
  const [currentCode, setCurrentCode] = useState('');
  const [newCode, setNewCode] = useState('');
  const [confirmation, setConfirmation] = useState('');

  const checkCurrent = async (code: string) => {
    setCurrentCode(code);
    if (!hasDigitCodeReachedLength(code)) return;
    const stored = await DigitCodeService.getDigitCode().catch(() => undefined);
    if (code === stored) {
      setActiveStep(NEW_CODE_STEP);
      return;
    }
    setCurrentCode('');
    showError('login.digitCode.invalidCode');
  };

  const choose = (code: string) => {
    setNewCode(code);
    if (!hasDigitCodeReachedLength(code)) return;
    if (isValidPin(code)) {
      setActiveStep(NEW_CODE_STEP + 1);
      return;
    }
    setNewCode('');
    showError('onboarding.digitCodeStep.digitCodeInvalidMessage');
  };

  const store = async (code: string) => {
    if (!(await DigitCodeService.setDigitCode(code))) {
      setConfirmation('');
      showError('functionality.changeLoginMethod.error');
      return;
    }
    const message = t('functionality.changeDigitCode.changedCodeSuccessMessage');
    dispatch(toastSetMessage({ message, type: ToastType.SUCCESS, duration: 4000 }));
    goBack();
    FirebaseAnalyticsService.logEvent('ChangeDigitCode', { isSuccessFul: 'true' });
  };

  const confirm = (code: string) => {
    setConfirmation(code);
    if (!hasDigitCodeReachedLength(code)) return;
    if (code === newCode) {
      store(code);
      return;
    }
    FirebaseAnalyticsService.logEvent('ChangeDigitCode', { isSuccessFul: 'false' });
    setNewCode('');
    setConfirmation('');
    showError('onboarding.digitCodeStep.errorMessage');
    setActiveStep(NEW_CODE_STEP);
  };

  const caption = (name: string) => t(`functionality.changeDigitCode.${name}`);
  return (
    <div className="change-digit-code">
      <StepGroup activeStep={activeStep} onStepChange={setActiveStep}>
        <DigitCodeStep
          caption={caption('changeDigitCodeCaption')}
          digitCode={currentCode}
          onDigitCodeChange={checkCurrent}
        />
        <DigitCodeStep
          caption={caption('setNewDigitCodeCaption')}
          digitCode={newCode}
          onDigitCodeChange={choose}
        />
        <DigitCodeStep
          caption={caption('confirmNewDigitCodeCaption')}
          digitCode={confirmation}
          onDigitCodeChange={confirm}
        />
      </StepGroup>
    </div>
  );
};
