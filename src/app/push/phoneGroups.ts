import { push } from '@/app/platform/push';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import type { AppStore } from '@/app/store/store';
import { type DeviceQuery, isUnknownDevice, notificationApiSlice } from './notificationApiSlice';

export type Groups = readonly string[];

const { getDevice, register } = notificationApiSlice.endpoints;

const askDevice = ({ dispatch }: AppStore, device: DeviceQuery, forceRefetch: boolean) =>
  dispatch(getDevice.initiate(device, { subscribe: false, forceRefetch }));

const setGroups = ({ dispatch }: AppStore, device: DeviceQuery, groups: Groups) =>
  dispatch(register.initiate({ ...device, subscriptions: [...groups] }, { track: false }));

const keyOf = (externalId: string) => `pushGroups_${externalId}`;

/** Keeps what the user has chosen on this phone for its next push token. It leaves with the logout. */
const rememberGroups = async ({ getState }: AppStore, externalId: string, groups: Groups) => {
  // The service may have answered after that.
  if (getState().user.token) await SecureStorageService.set(keyOf(externalId), groups).catch(console.error);
};

/** Former versions registered an iPhone under Apple's own token. What stays there would be sent as well. */
const takeOverGroups = async (store: AppStore, externalId: string) => {
  const deviceToken = await push.getAppleToken();
  if (!deviceToken) return [];
  const answer = await askDevice(store, { externalId, deviceToken }, true);
  if (isUnknownDevice(answer)) return [];
  const groups = answer.data?.subscribedNotificationGroups;
  if (groups) {
    await rememberGroups(store, externalId, groups);
    await setGroups(store, { externalId, deviceToken }, []);
  }
  return groups;
};

/**
 * The message groups of this phone. Under a push token that is new to the service it goes on with those that its
 * user had before. Nothing when the service can't be asked.
 */
export const readGroups = async (store: AppStore, device: DeviceQuery, forceRefetch = false) => {
  const { externalId } = device;
  let answer = await askDevice(store, device, forceRefetch);
  if (isUnknownDevice(answer)) {
    const remembered = await SecureStorageService.tryGet<Groups>(keyOf(externalId));
    const groups = remembered ?? (await takeOverGroups(store, externalId));
    if (!groups) return undefined;
    await setGroups(store, device, groups);
    answer = await askDevice(store, device, true);
  }
  const groups = answer.isSuccess ? answer.data?.subscribedNotificationGroups : undefined;
  if (groups) await rememberGroups(store, externalId, groups);
  return groups;
};

/** Gives whether the service has stored them. */
export const storeGroups = async (store: AppStore, device: DeviceQuery, groups: Groups) => {
  const { error } = await setGroups(store, device, groups);
  // The answer may have been lost on its way back.
  const stored = error ? await readGroups(store, device, true) : groups;
  const isStored = stored?.length === groups.length && groups.every((group) => stored.includes(group));
  if (isStored) await rememberGroups(store, device.externalId, groups);
  return isStored;
};
