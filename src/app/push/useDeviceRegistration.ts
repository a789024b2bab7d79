import { useEffect, useState } from 'react';
import { network } from '@/app/platform/network';
import { useAppSelector } from '@/app/store/hooks';
import { isUnknownDevice, useRegisterMutation } from './notificationApiSlice';
import { usePushNotificationDevice } from './usePushNotificationDevice';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** Grows each time the phone is back on the network. */
const useNetworkReturns = () => {
  const [returns, setReturns] = useState(0);
  useEffect(() => network.onChange((connected) => connected && setReturns((count) => count + 1)), []);
  return returns;
};

/** Makes the phone known to the push service, without message groups, and keeps trying until it is. */
export const useDeviceRegistration = (externalId: string | undefined) => {
  const deviceToken = useAppSelector(({ pushnotifications }) => pushnotifications.token);
  const device = usePushNotificationDevice(externalId);
  const [register] = useRegisterMutation();
  const networkReturns = useNetworkReturns();

  const { refetch } = device;
  const isMissing = !device.isUninitialized && !device.isLoading && !device.currentData;
  const startsUnknown = isMissing && isUnknownDevice({ error: device.error });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only these start the attempts anew
  useEffect(() => {
    if (!isMissing || !externalId || !deviceToken) return;
    let isCurrent = true;
    const attempt = async () => {
      let isUnknown = startsUnknown;
      let pause = isUnknown ? 0 : FIRST_PAUSE;
      for (;;) {
        await wait(pause);
        // An unreachable service may know the phone's groups well: registering would wipe them.
        if (isCurrent && isUnknown) await register({ externalId, deviceToken, subscriptions: [] });
        if (!isCurrent) return;
        const answer = await refetch();
        if (answer.data) return;
        isUnknown = isUnknownDevice(answer);
        pause = Math.min(Math.max(pause * 2, FIRST_PAUSE), LONGEST_PAUSE);
      }
    };
    attempt().catch((error) => console.error('The push registration stopped', error));
    return () => {
      isCurrent = false;
    };
  }, [isMissing, externalId, deviceToken, networkReturns]);
};
