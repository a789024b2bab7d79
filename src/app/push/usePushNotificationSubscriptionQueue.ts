import { useEffect, useMemo, useState } from 'react';
import { push } from '@/app/platform/push';
import { useAppSelector } from '@/app/store/hooks';
import { useRegisterMutation } from './notificationApiSlice';
import { usePushNotificationDevice } from './usePushNotificationDevice';

type Groups = readonly string[];

/** Makes the new groups from the current ones, and says which topics the phone leaves and joins. */
type GroupChange = (current: Groups) => { groups: Groups; leaves?: Groups; joins?: Groups };

const followTopics = ({ leaves = [], joins = [] }: ReturnType<GroupChange>) => {
  const report = (done: Promise<void>, change: string) =>
    done.then(() => console.log(`FCM ${change}`), console.error);
  for (const topic of leaves) report(push.unsubscribeFromTopic(topic), `unsubscribed from topic ${topic}`);
  for (const topic of joins) report(push.subscribeToTopic(topic), `subscribed to topic ${topic}`);
};

/** Changes the groups of messages that this phone receives, one change after the other. */
export const usePushNotificationSubscriptionQueue = (externalId: string | undefined, useTopics = false) => {
  const deviceToken = useAppSelector(({ pushnotifications }) => pushnotifications.token);
  const { currentData: device, isFetching } = usePushNotificationDevice(externalId);
  const [register] = useRegisterMutation();
  const [changes, setChanges] = useState<GroupChange[]>([]);
  const [isRegistering, setRegistering] = useState(false);
  const isLoading = isFetching || isRegistering;

  useEffect(() => {
    const [change] = changes;
    if (!change || isLoading || !device || !deviceToken || !externalId) return;
    const result = change(device.subscribedNotificationGroups);
    if (useTopics) followTopics(result);
    setRegistering(true);
    register({ externalId, deviceToken, subscriptions: [...new Set(result.groups)] }).finally(() => {
      setChanges(([, ...rest]) => rest);
      setRegistering(false);
    });
  }, [changes, isLoading, device, deviceToken, externalId, useTopics, register]);

  const actions = useMemo(() => {
    const add = (change: GroupChange) => setChanges((waiting) => [...waiting, change]);
    return {
      subscribe: (group: string) => add((current) => ({ groups: [...current, group], joins: [group] })),
      unsubscribe: (group: string) =>
        add((current) => ({ groups: current.filter((other) => other !== group), leaves: [group] })),
      reset: (next: Groups | ((current: Groups) => Groups)) =>
        add((current) => {
          const groups = [...new Set(typeof next === 'function' ? next(current) : next)];
          return { groups, leaves: current, joins: groups };
        }),
    };
  }, []);

  return {
    ...actions,
    result: {
      isLoading: isLoading || changes.length > 0,
      isPossible: Boolean(device && deviceToken && externalId),
    },
  };
};
