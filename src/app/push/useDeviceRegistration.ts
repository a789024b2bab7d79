import { useEffect, useState } from 'react';
import { network } from '@/app/platform/network';
import { useAppSelector, useAppStore } from '@/app/store/hooks';
import { readGroups } from './phoneGroups';
import { takeTurn } from './subscriptionQueue';
import { usePushNotificationDevice } from './usePushNotificationDevice';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** Grows each time the phone is back on the network. */
export const useNetworkReturns = () => {
  const [returns, setReturns] = useState(0);
  useEffect(() => network.onChange((connected) => connected && setReturns((count) => count + 1)), []);
  return returns;
};

/** Makes the phone known to the push service, and keeps trying until it is. */
export const useDeviceRegistration = (externalId: string | undefined) => {
  const store = useAppStore();
  const deviceToken = useAppSelector(({ pushnotifications }) => pushnotifications.token);
  const { isUninitialized } = usePushNotificationDevice(externalId);
  const networkReturns = useNetworkReturns();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a returning network starts the attempts anew
  useEffect(() => {
    if (isUninitialized || !externalId || !deviceToken) return;
    let isCurrent = true;
    const isDone = async () => !isCurrent || (await readGroups(store, { externalId, deviceToken }));
    const attempt = async () => {
      for (let pause = FIRST_PAUSE; !(await takeTurn(isDone)); pause = Math.min(pause * 2, LONGEST_PAUSE)) {
        await wait(pause);
      }
    };
    attempt();
    return () => {
      isCurrent = false;
    };
  }, [isUninitialized, externalId, deviceToken, networkReturns, store]);
};
