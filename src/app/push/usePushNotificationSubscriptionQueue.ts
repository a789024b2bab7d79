import { useEffect, useMemo, useState } from 'react';
import { push } from '@/app/platform/push';
import { Translatable } from '@/app/request/translatable';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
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

const isSame = (groups: Groups, others: Groups) =>
  groups.length === others.length && groups.every((group) => others.includes(group));

/** Changes the groups of messages that this phone receives, one change after the other. */
export const usePushNotificationSubscriptionQueue = (externalId: string | undefined, useTopics = false) => {
  const deviceToken = useAppSelector(({ pushnotifications }) => pushnotifications.token);
  const dispatch = useAppDispatch();
  const { currentData: device, isFetching, isError, refetch } = usePushNotificationDevice(externalId);
  const [register] = useRegisterMutation();
  const [changes, setChanges] = useState<GroupChange[]>([]);
  const [isRegistering, setRegistering] = useState(false);
  const isLoading = isFetching || isRegistering;

  useEffect(() => {
    const [change] = changes;
    if (!change || isLoading || !device || !deviceToken || !externalId) return;

    /** The groups that the service has now; nothing when it can't be asked. */
    const readGroups = async () => {
      const answer = await refetch();
      return answer.isSuccess ? answer.data?.subscribedNotificationGroups : undefined;
    };
    /** Gives whether the service has stored the change. */
    const store = async () => {
      // Each registration replaces all groups: it must not build on what may be out of date.
      const current = isError ? await readGroups() : device.subscribedNotificationGroups;
      if (!current) return false;
      const result = change(current);
      if (useTopics) followTopics(result);
      const subscriptions = [...new Set(result.groups)];
      const { error } = await register({ externalId, deviceToken, subscriptions });
      // The answer may have been lost on its way back.
      return !error || isSame((await readGroups()) ?? [], subscriptions);
    };

    setRegistering(true);
    store()
      .then((isStored) => {
        if (isStored) return;
        const message = new Translatable('notificationPreferences.notStored');
        dispatch(toastSetMessage({ message, type: ToastType.ERROR, duration: 4000 }));
      })
      .finally(() => {
        setChanges(([, ...rest]) => rest);
        setRegistering(false);
      });
  }, [changes, isLoading, device, isError, deviceToken, externalId, useTopics, register, refetch, dispatch]);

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
