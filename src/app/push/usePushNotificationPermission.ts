import { useCallback, useEffect, useState } from 'react';
import { useAppEvent } from '@/app/hooks/useAppEvent';
import { app } from '@/app/platform/app';
import { push } from '@/app/platform/push';

/** Whether the phone lets the app show messages, once that is known, and the function that asks the user for it. */
export const usePushNotificationPermission = () => {
  const [isGranted, setGranted] = useState<boolean>();
  const check = useCallback(() => {
    push.isPermitted().then(setGranted, console.error);
  }, []);
  const checkEverywhere = useAppEvent('pushNotificationPermissionUpdate', check);
  useEffect(() => {
    check();
    // The user may come back from the phone's settings.
    return app.onActiveChange((isActive) => isActive && check());
  }, [check]);

  const request = useCallback(async () => {
    await push.requestPermission();
    checkEverywhere();
  }, [checkEverywhere]);

  return [isGranted, request] as const;
};
