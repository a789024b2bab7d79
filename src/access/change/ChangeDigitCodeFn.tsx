/*
 * Lets a user replace the access code in three steps on one keypad. No step number is kept:
 * getStep derives the step from isKnown and from whether the new code is complete, so clearing a
 * field is what moves the user back. Each handler receives the whole code so far and acts once it
 * has its full length. Only a confirmation equal to the new code is stored.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { goBack } from '@/app/navigation/historyRef';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { hasDigitCodeReachedLength, isValidPin } from '../protect/accessCode';
import { DigitCodeStep } from '../protect/DigitCodeStep';
import { useErrorToast } from '../useErrorToast';
import './changeDigitCode.css';

/** Changes the access code: the current one first, then the new one twice, all on one keypad. */
export const ChangeDigitCodeFn = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showError = useErrorToast();
  const [currentCode, setCurrentCode] = useState('');
  const [isKnown, setIsKnown] = useState(false);
  const [newCode, setNewCode] = useState('');
  const [confirmation, setConfirmation] = useState('');

  const checkCurrent = async (code: string) => {
    setCurrentCode(code);
    if (!hasDigitCodeReachedLength(code)) return;
    // A failed read gives undefined, which equals no entered code, so it ends like a wrong code
    // and the user stays at this step.
    const stored = await DigitCodeService.getDigitCode().catch(() => undefined);
    setIsKnown(code === stored);
    if (code === stored) return;
    setCurrentCode('');
    showError('login.digitCode.invalidCode');
  };

  // An accepted code simply stays in place: its full length makes getStep move on to the
  // confirmation. A refused one is emptied, which keeps this step open.
  const choose = (code: string) => {
    setNewCode(code);
    if (!hasDigitCodeReachedLength(code) || isValidPin(code)) return;
    setNewCode('');
    showError('onboarding.digitCodeStep.digitCodeInvalidMessage');
  };

  const store = async (code: string) => {
    if (!(await DigitCodeService.setDigitCode(code))) {
      // Only the confirmation is emptied, so the new code stands and repeating it once tries the
      // storing again.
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
    // Emptying the new code as well leads back to choosing it, since either entry may hold the
    // typing error. The current code stays known and is not asked again.
    setNewCode('');
    setConfirmation('');
    showError('onboarding.digitCodeStep.errorMessage');
  };

  const caption = (name: string) => t(`functionality.changeDigitCode.${name}`);
  const getStep = () => {
    if (!isKnown) {
      return {
        caption: caption('changeDigitCodeCaption'),
        digitCode: currentCode,
        onDigitCodeChange: checkCurrent,
      };
    }
    return hasDigitCodeReachedLength(newCode)
      ? {
          caption: caption('confirmNewDigitCodeCaption'),
          digitCode: confirmation,
          onDigitCodeChange: confirm,
        }
      : { caption: caption('setNewDigitCodeCaption'), digitCode: newCode, onDigitCodeChange: choose };
  };
  return (
    <div className="change-digit-code">
      <DigitCodeStep {...getStep()} />
    </div>
  );
};
