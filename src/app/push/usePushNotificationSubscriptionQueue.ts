/*
 * Gives a page the notification groups of this phone together with the functions that change them.
 * A change is not sent from here: it goes into the shared queue as a function of the groups that
 * hold at its turn. The groups shown are the stored ones with all waiting changes applied on top.
 */
import { useMemo } from 'react';
import { useAppSelector, useAppStore } from '@/app/store/hooks';
import type { Groups } from './phoneGroups';
import { type GroupChange, queueChange, useWaitingChanges } from './subscriptionQueue';
import { usePushNotificationDevice } from './usePushNotificationDevice';

/** Changes the groups of messages that this phone receives, one change after the other. */
export const usePushNotificationSubscriptionQueue = (externalId: string | undefined, useTopics = false) => {
  const store = useAppStore();
  const deviceToken = useAppSelector(({ pushnotifications }) => pushnotifications.token);
  const { currentData: device, isFetching } = usePushNotificationDevice(externalId);
  const waiting = useWaitingChanges(externalId);

  const actions = useMemo(() => {
    // The change gets the current groups handed in when it is applied, so one queued behind others
    // builds on their outcome. Without an external id nothing is queued.
    const add = (apply: GroupChange['apply']) => {
      if (externalId) queueChange(store, { externalId, useTopics, apply });
    };
    return {
      subscribe: (group: string) => add((current) => ({ groups: [...current, group], joins: [group] })),
      unsubscribe: (group: string) =>
        add((current) => ({ groups: current.filter((other) => other !== group), leaves: [group] })),
      reset: (next: Groups | ((current: Groups) => Groups)) =>
        add((current) => {
          const groups = [...new Set(typeof next === 'function' ? next(current) : next)];
          // Leaves all groups from before and joins all new ones, also those in both: from a, b to
          // b, c it leaves a, b and joins b, c.
          return { groups, leaves: current, joins: groups };
        }),
    };
  }, [store, externalId, useTopics]);

  // Base for the waiting changes, and empty until the device is known. With a stored, subscribing
  // to b and then unsubscribing from a gives first a, b and then b.
  const stored: Groups = device?.subscribedNotificationGroups ?? [];
  return {
    ...actions,
    /** As the user has chosen them, until the service has had its say. */
    groups: waiting.reduce((current, { apply }) => apply(current).groups, stored),
    result: {
      isLoading: isFetching || waiting.length > 0,
      isPossible: Boolean(device && deviceToken && externalId),
    },
  };
};
