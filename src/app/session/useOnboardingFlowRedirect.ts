import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { DigitCodeService } from './digitCodeService';
import { SessionService } from './sessionService';

/** Stored as true once the user has come through the wizard into the app. */
export const ONBOARDING_SHOWN = 'ONBOARDING_SHOWN';

/**
 * Sends a user who is completely logged in on into the app: at once when the wizard was finished before,
 * else when its last step calls the returned function.
 */
export const useOnboardingFlowRedirect = (options: { redirectPath: string; onReset: () => void }) => {
  const { redirectPath } = options;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isInView = usePageIsInView();
  const isLoading = useAppSelector(({ user }) => user.loading);
  const hasToken = useAppSelector(({ user }) => Boolean(user.token));
  const [isTriggered, setTriggered] = useState(false);
  const [isChecked, setChecked] = useState(false);

  const reject = useRef(() => {});
  useEffect(() => {
    reject.current = () => {
      options.onReset();
      dispatch(
        toastSetMessage({
          message: t('onboarding.loginErrorMessage'),
          type: ToastType.ERROR,
          duration: 4000,
          includeClose: true,
        }),
      );
    };
  });

  // Who comes back to the page may have logged in since.
  useEffect(() => {
    if (!isInView) setChecked(false);
  }, [isInView]);

  useEffect(() => {
    if (!isInView || !redirectPath || (isChecked && !isTriggered)) return;
    let isCurrent = true;

    const mayGoOn = async () =>
      (isTriggered || (await SecureStorageService.tryGet<boolean>(ONBOARDING_SHOWN)) === true) &&
      !isLoading &&
      hasToken &&
      (await SessionService.isValid()) &&
      (await DigitCodeService.hasDigitCode());

    const finish = async (path: string) => {
      await SecureStorageService.set(ONBOARDING_SHOWN, true).catch(console.error);
      setTriggered(false);
      historyRef.current.replace(path, { direction: 'forward' });
    };

    const check = async () => {
      const isElsewhere = historyRef.current.location.pathname !== redirectPath;
      const goesOn = isElsewhere && (await mayGoOn());
      if (!isCurrent) return;
      if (goesOn) {
        await finish(redirectPath);
      } else if (isTriggered && isElsewhere && (await SessionService.isLocked())) {
        // Who left the phone during the last steps has a login, and the code for it.
        await finish('/activate');
      } else if (isTriggered && isElsewhere) {
        setTriggered(false);
        reject.current();
      } else {
        setChecked(true);
      }
    };
    check();

    return () => {
      isCurrent = false;
    };
  }, [isInView, redirectPath, isTriggered, isChecked, isLoading, hasToken]);

  return useCallback(() => setTriggered(true), []);
};
