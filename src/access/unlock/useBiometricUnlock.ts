/*
 * Gives a function that opens the biometric prompt and, on success, calls activate. Two refs
 * outlive the renders: one blocks new prompts after an error was shown, the other marks a prompt
 * that is still open. A failure is either a cancel, which stays silent, or a real one, which sets
 * the block and shows a text for the chosen type.
 */
import { useRef } from 'react';
import { LoggingService, LogLevel } from '@/app/logging/loggingService';
import { historyRef } from '@/app/navigation/historyRef';
import {
  BiometricAllowedErrorMessages,
  BiometricAuthenticationErrorCode,
  BiometricAuthenticationService,
  BiometricType,
} from '@/app/session/biometricAuthenticationService';
import { useErrorToast } from '../useErrorToast';
import { activatePageExecuteWithDelay } from './activatePageExecuteWithDelay';

const failureTexts = {
  [BiometricType.FINGER]: 'login.biometric.finger.failure',
  [BiometricType.FACE]: 'login.biometric.face.failure',
  [BiometricType.BIOMETRIC]: 'login.biometric.biometric.failure',
  [BiometricType.NONE]: 'login.biometric.biometric.failure',
};

const debug = (message: string) => LoggingService.log(LogLevel.DEBUG, message);

/** Opens the app by finger or face. After one real failure only the access code counts, until the user comes back. */
export const useBiometricUnlock = (activate: () => Promise<void>, onFailure: () => void) => {
  const hasShownError = useRef(false);
  const isPrompting = useRef(false);
  const showError = useErrorToast(6000);

  const handleFailure = async (failure?: { code?: number; message?: string }) => {
    LoggingService.error('Biometric login failed', { error: JSON.stringify(failure) });
    const { code, message = '' } = failure ?? {};
    // The unknown error counts as a cancel only together with one of the listed messages; with
    // another message it is a real failure.
    const isCancel =
      code === BiometricAuthenticationErrorCode.UNKNOWN_ERROR &&
      BiometricAllowedErrorMessages.includes(message);
    if (isCancel) {
      debug(`Unknown biometric error: ${code}`);
      return;
    }
    if (code === BiometricAuthenticationErrorCode.CANCELLED) return;
    LoggingService.error(`displayBiometricError, showing error message: ${code}`);
    // Set before the await, so that a prompt asked for while the type is being read is already
    // refused.
    hasShownError.current = true;
    const type = await BiometricAuthenticationService.getChosenBiometricType();
    activatePageExecuteWithDelay(() => {
      LoggingService.error('Displaying biometric error message');
      showError(failureTexts[type]);
      onFailure();
    });
  };

  return async ({ isArrival = false, isTapped = false } = {}) => {
    // Who left the app in front of the prompt may find it still there.
    if (!isTapped && isPrompting.current) return;
    // Must come before the next check, or an earlier error would block the prompt on arrival too.
    if (isArrival) hasShownError.current = false;
    if (hasShownError.current) return;
    debug('Starting biometric authentication');
    isPrompting.current = true;
    try {
      await BiometricAuthenticationService.authenticate();
    } catch (failure) {
      await handleFailure(failure as { code?: number; message?: string } | undefined);
      return;
    } finally {
      // Runs after handleFailure has finished, since the catch block waits for it.
      isPrompting.current = false;
    }
    // The user may have been led elsewhere during the prompt. Standing outside the try, an error
    // of activate is not taken for a biometric failure.
    if (historyRef.current.location.pathname === '/activate') await activate();
  };
};
