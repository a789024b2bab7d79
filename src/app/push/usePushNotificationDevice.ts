import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { useGetDeviceQuery } from './notificationApiSlice';

/** What the push service knows of this phone. */
export const usePushNotificationDevice = (externalId: string | undefined) => {
  const deviceToken = useAppSelector(({ pushnotifications }) => pushnotifications.token);
  const sessionIsValid = useSessionIsValid();
  return useGetDeviceQuery(
    { externalId: externalId ?? '', deviceToken: deviceToken ?? '' },
    // An older answer may lack a change whose own answer was lost.
    { skip: !externalId || !deviceToken || !sessionIsValid, refetchOnReconnect: true },
  );
};
