import { useCallback, useEffect, useState } from 'react';
import { useAppEvent } from '@/app/hooks/useAppEvent';
import { push } from '@/app/platform/push';

/** Whether the phone lets the app show messages, and the function that asks the user for it. */
export const usePushNotificationPermission = () => {
  const [isGranted, setGranted] = useState(false);
  const check = useCallback(() => {
    push.isPermitted().then(setGranted, console.error);
  }, []);
  const checkEverywhere = useAppEvent('pushNotificationPermissionUpdate', check);
  useEffect(check, [check]);

  const request = useCallback(async () => {
    await push.requestPermission();
    checkEverywhere();
  }, [checkEverywhere]);

  return [isGranted, request] as const;
};
