/*
 * Registers the phone by reading its groups, since readGroups registers a token that the service
 * doesn't know. Attempts take their turn in the queue of group changes, so neither runs amid the
 * other. Groups under Apple's token follow after that.
 */
import { useEffect, useState } from 'react';
import { network } from '@/app/platform/network';
import { push } from '@/app/platform/push';
import { useAppSelector, useAppStore } from '@/app/store/hooks';
import { readGroups, takeOverGroups } from './phoneGroups';
import { takeTurn } from './subscriptionQueue';
import { usePushNotificationDevice } from './usePushNotificationDevice';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

/** Tries ever more slowly. */
const untilDone = async (attempt: () => Promise<unknown>) => {
  // Waits 1, 2, 4, 8, 16 and 32 seconds, then 60 each time. The pause lies outside the turn, so
  // queued changes can go on. An attempt that throws gives undefined and is repeated.
  for (let pause = FIRST_PAUSE; !(await takeTurn(attempt)); pause = Math.min(pause * 2, LONGEST_PAUSE)) {
    await wait(pause);
  }
};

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
    // The query is uninitialized while it is skipped, as without a valid session.
    if (isUninitialized || !externalId || !deviceToken) return;
    let isCurrent = true;
    const device = { externalId, deviceToken };
    const register = async () => {
      // An outdated run counts as done, which ends its loop. So does an empty list, which is
      // truthy.
      await untilDone(async () => !isCurrent || (await readGroups(store, device)));
      const appleToken = await push.getAppleToken();
      if (appleToken) {
        await untilDone(async () => !isCurrent || (await takeOverGroups(store, device, appleToken)));
      }
    };
    register();
    return () => {
      isCurrent = false;
    };
  }, [isUninitialized, externalId, deviceToken, networkReturns, store]);
};
