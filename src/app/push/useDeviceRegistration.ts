import { useEffect, useState } from 'react';
import { network } from '@/app/platform/network';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { isUnknownDevice, notificationApiSlice, useRegisterMutation } from './notificationApiSlice';
import { usePushNotificationDevice } from './usePushNotificationDevice';

const { getDevice } = notificationApiSlice.endpoints;

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** Grows each time the phone is back on the network. */
export const useNetworkReturns = () => {
  const [returns, setReturns] = useState(0);
  useEffect(() => network.onChange((connected) => connected && setReturns((count) => count + 1)), []);
  return returns;
};

/** Makes the phone known to the push service, without message groups, and keeps trying until it is. */
export const useDeviceRegistration = (externalId: string | undefined) => {
  const dispatch = useAppDispatch();
  const deviceToken = useAppSelector(({ pushnotifications }) => pushnotifications.token);
  const { isUninitialized } = usePushNotificationDevice(externalId);
  const [register] = useRegisterMutation();
  const networkReturns = useNetworkReturns();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a returning network starts the attempts anew
  useEffect(() => {
    if (isUninitialized || !externalId || !deviceToken) return;
    let isCurrent = true;
    const askDevice = (forceRefetch: boolean) =>
      dispatch(getDevice.initiate({ externalId, deviceToken }, { subscribe: false, forceRefetch }));

    const attempt = async () => {
      let answer = await askDevice(false);
      let pause = isUnknownDevice(answer) ? 0 : FIRST_PAUSE;
      while (isCurrent && !answer.data) {
        await wait(pause);
        if (!isCurrent) return;
        // An unreachable service may know the phone's groups well: registering would wipe them.
        if (isUnknownDevice(answer)) await register({ externalId, deviceToken, subscriptions: [] });
        answer = await askDevice(true);
        pause = Math.min(Math.max(pause * 2, FIRST_PAUSE), LONGEST_PAUSE);
      }
    };
    attempt().catch((error) => console.error('The push registration stopped', error));
    return () => {
      isCurrent = false;
    };
  }, [isUninitialized, externalId, deviceToken, networkReturns, dispatch, register]);
};
