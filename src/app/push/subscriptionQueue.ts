import { useSyncExternalStore } from 'react';
import { push } from '@/app/platform/push';
import { Translatable } from '@/app/request/translatable';
import { SharedLogin } from '@/app/session/sharedLogin';
import { untilUnlocked } from '@/app/session/untilUnlocked';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import type { AppStore, RootState } from '@/app/store/store';
import { type Groups, readGroups, storeGroups } from './phoneGroups';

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

/** Gives whether the service has stored the change. */
const makeChange = async (
  store: AppStore,
  { externalId, useTopics, apply }: GroupChange,
  isSameLogin: () => boolean,
) => {
  const device = { externalId, deviceToken: store.getState().pushnotifications.token ?? '' };
  // Each registration replaces all groups: it must not build on what may be out of date.
  const current = (await readGroups(store, device)) ?? (await readGroups(store, device, true));
  if (!current || !isSameLogin()) return false;
  const result = apply(current);
  if (useTopics) followTopics(result);
  return storeGroups(store, device, [...new Set(result.groups)]);
};

/** Has the phone's groups read and changed by one task at a time. Nothing comes of one that fails. */
export const takeTurn = <Result>(task: () => Promise<Result>) => {
  const turn = lastTurn.then(task).catch(console.error);
  lastTurn = turn;
  return turn;
};

/** Has a change made after those that wait already, once the app is open. It is dropped when its user logs out. */
export const queueChange = (store: AppStore, change: GroupChange) => {
  const isOpenForUser = untilUnlocked(store);
  const isSameLogin = SharedLogin.mark();
  const isWanted = async (isReady?: (state: RootState) => boolean) =>
    (await isOpenForUser(isReady)) && isSameLogin();
  const run = async () => {
    if (!(await isWanted(({ pushnotifications }) => Boolean(pushnotifications.token)))) return;
    if ((await makeChange(store, change, isSameLogin)) || !(await isWanted())) return;
    const message = new Translatable('notificationPreferences.notStored');
    store.dispatch(toastSetMessage({ message, type: ToastType.ERROR, duration: 4000 }));
  };
  setWaiting([...waiting, change]);
  takeTurn(run).then(() => setWaiting(waiting.filter((other) => other !== change)));
};
