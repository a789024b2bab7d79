import { useSyncExternalStore } from 'react';
import { push } from '@/app/platform/push';
import { Translatable } from '@/app/request/translatable';
import { untilUnlocked } from '@/app/session/untilUnlocked';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import type { AppStore } from '@/app/store/store';
import { notificationApiSlice } from './notificationApiSlice';

export type Groups = readonly string[];

interface ChangedGroups {
  groups: Groups;
  /** Messaging topics that the phone leaves and joins. */
  leaves?: Groups;
  joins?: Groups;
}

export interface GroupChange {
  externalId: string;
  useTopics: boolean;
  apply: (current: Groups) => ChangedGroups;
}

const { getDevice, register } = notificationApiSlice.endpoints;

/** Kept outside the pages: who leaves one after a choice has chosen all the same. */
let waiting: readonly GroupChange[] = [];
let lastTurn: Promise<unknown> = Promise.resolve();
const observers = new Set<() => void>();

const setWaiting = (changes: readonly GroupChange[]) => {
  waiting = changes;
  for (const notify of observers) notify();
};

const observe = (notify: () => void) => {
  observers.add(notify);
  return () => {
    observers.delete(notify);
  };
};

export const useWaitingChanges = (externalId: string | undefined) =>
  useSyncExternalStore(observe, () => waiting).filter((change) => change.externalId === externalId);

const followTopics = ({ leaves = [], joins = [] }: ChangedGroups) => {
  const report = (done: Promise<void>, change: string) =>
    done.then(() => console.log(`FCM ${change}`), console.error);
  for (const topic of leaves) report(push.unsubscribeFromTopic(topic), `unsubscribed from topic ${topic}`);
  for (const topic of joins) report(push.subscribeToTopic(topic), `subscribed to topic ${topic}`);
};

const isSame = (groups: Groups | undefined, others: Groups) =>
  groups?.length === others.length && groups.every((group) => others.includes(group));

/** Gives whether the service has stored the change. */
const makeChange = async (
  { dispatch, getState }: AppStore,
  { externalId, useTopics, apply }: GroupChange,
) => {
  const device = { externalId, deviceToken: getState().pushnotifications.token ?? '' };
  /** Nothing when the service can't be asked. */
  const readGroups = async (forceRefetch: boolean) => {
    const answer = await dispatch(getDevice.initiate(device, { subscribe: false, forceRefetch }));
    return answer.isSuccess ? answer.data?.subscribedNotificationGroups : undefined;
  };
  // Each registration replaces all groups: it must not build on what may be out of date.
  const current = (await readGroups(false)) ?? (await readGroups(true));
  if (!current) return false;
  const result = apply(current);
  if (useTopics) followTopics(result);
  const subscriptions = [...new Set(result.groups)];
  const { error } = await dispatch(register.initiate({ ...device, subscriptions }, { track: false }));
  // The answer may have been lost on its way back.
  return !error || isSame(await readGroups(true), subscriptions);
};

/** Has a change made after those that wait already, once the app is open. It is dropped when its user logs out. */
export const queueChange = (store: AppStore, change: GroupChange) => {
  const isOpenForUser = untilUnlocked(store);
  const takeTurn = async () => {
    const isWanted = await isOpenForUser(({ pushnotifications }) => Boolean(pushnotifications.token));
    if (!isWanted || (await makeChange(store, change)) || !(await isOpenForUser())) return;
    const message = new Translatable('notificationPreferences.notStored');
    store.dispatch(toastSetMessage({ message, type: ToastType.ERROR, duration: 4000 }));
  };
  setWaiting([...waiting, change]);
  lastTurn = lastTurn
    .then(takeTurn)
    .catch(console.error)
    .then(() => setWaiting(waiting.filter((other) => other !== change)));
};
