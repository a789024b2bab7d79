/*
 * Shows the access code as a fixed login method, with the biometric method of the device as an
 * optional one beside it. On mount it reads what the device offers and what was chosen before, and
 * shows a placeholder until both are in. Switching on goes through a fresh availability check,
 * then authentication, then storage; switching off only stores NONE. The checkbox is put back when
 * any of this fails.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxCheckbox, VoxSkeletonRectangle } from 'vox-design-system/react';
import {
  BiometricAuthenticationService,
  BiometricAvailabilityErrorCode,
  BiometricType,
} from '@/app/session/biometricAuthenticationService';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useErrorToast } from '../useErrorToast';

const codeOf = (failure: unknown) => (failure as { code?: number } | undefined)?.code;

/** Lets the app be opened by finger or face besides the access code. */
export const ChangeLoginMethodFn = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showError = useErrorToast();
  const [deviceType, setDeviceType] = useState(BiometricType.NONE);
  const [chosenType, setChosenType] = useState(BiometricType.NONE);
  const [isLoading, setLoading] = useState(true);
  const isAvailable = deviceType !== BiometricType.NONE;

  useEffect(() => {
    // The reads may finish after the component is gone; the cleanup clears this flag so that their
    // results are then dropped.
    let isShown = true;
    const read = async () => {
      const type = await BiometricAuthenticationService.getAvailableBiometricType().catch((failure) => {
        // A device without biometrics is an expected outcome and is not logged. Every failure ends
        // as NONE, which draws the disabled checkbox with the warning.
        if (codeOf(failure) !== BiometricAvailabilityErrorCode.UNAVAILABLE) console.debug(failure);
        return BiometricType.NONE;
      });
      const chosen = await BiometricAuthenticationService.getChosenBiometricType();
      if (!isShown) return;
      setDeviceType(type);
      setChosenType(chosen);
      setLoading(false);
    };
    read();
    return () => {
      isShown = false;
    };
  }, []);

  // The result tells `toggle` whether the checkbox may keep its new position. The chosen type
  // changes only after storage has succeeded.
  const store = async (type: BiometricType) => {
    if (!(await BiometricAuthenticationService.setChosenBiometricType(type))) {
      showError('functionality.changeLoginMethod.error');
      return false;
    }
    setChosenType(type);
    const message = t('functionality.changeLoginMethod.success');
    dispatch(toastSetMessage({ message, type: ToastType.SUCCESS, duration: 4000, includeClose: true }));
    return true;
  };

  // Availability is asked again because it may have changed since the page opened. Only a missing
  // enrolment shows an error; other failures, and a rejected authentication, just give false.
  const switchOn = async () => {
    try {
      await BiometricAuthenticationService.getAvailableBiometricType();
    } catch (failure) {
      if (codeOf(failure) === BiometricAvailabilityErrorCode.NOT_ENROLLED) {
        showError('functionality.changeLoginMethod.error');
      }
      return false;
    }
    return BiometricAuthenticationService.authenticate().then(
      () => true,
      () => false,
    );
  };

  const toggle = async (event: Event) => {
    const checkbox = event.target as HTMLElement & { checked: boolean };
    // The checkbox has already changed when this runs, so `checked` is the wanted position. A
    // failed switchOn skips the storing.
    const isStored = checkbox.checked
      ? (await switchOn()) && (await store(deviceType))
      : await store(BiometricType.NONE);
    // After a failure chosenType is unchanged, so React sees the same `checked` value and would
    // not restore the element by itself.
    if (!isStored) checkbox.checked = !checkbox.checked;
  };

  return (
    <div className="vox-flex vox-flex-col vox-gap-2">
      {isAvailable && <HtmlTranslation code="functionality.changeLoginMethod.extraBiometricExplanation" />}
      {isLoading ? (
        <VoxSkeletonRectangle width="75%" height="40px" />
      ) : (
        <>
          <VoxCheckbox checked disabled name={BiometricType.NONE}>
            {t('login.types.passcode')}
          </VoxCheckbox>
          {isAvailable ? (
            <VoxCheckbox name={deviceType} checked={chosenType === deviceType} onVoxChange={toggle}>
              {t(`login.types.${deviceType}`)}
            </VoxCheckbox>
          ) : (
            <VoxCheckbox disabled name="not-available">
              {t('functionality.changeLoginMethod.warning')}
            </VoxCheckbox>
          )}
        </>
      )}
    </div>
  );
};
