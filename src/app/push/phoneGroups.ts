import { SharedLogin } from '@/app/session/sharedLogin';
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
const rememberGroups = async (
  { getState }: AppStore,
  externalId: string,
  groups: Groups,
  isSameLogin: () => boolean,
) => {
  // The service may have answered after that, or in the next login.
  if (!isSameLogin() || !getState().user.token) return;
  await SecureStorageService.set(keyOf(externalId), groups).catch(console.error);
};

/**
 * The message groups of this phone. Under a push token that is new to the service it goes on with those that its
 * user had before. Nothing when these or the service can't be asked.
 */
export const readGroups = async (
  store: AppStore,
  device: DeviceQuery,
  forceRefetch = false,
  isSameLogin = SharedLogin.mark(),
) => {
  const { externalId } = device;
  let answer = await askDevice(store, device, forceRefetch);
  if (isUnknownDevice(answer)) {
    const key = keyOf(externalId);
    const remembered = await SecureStorageService.tryGet<Groups>(key);
    // The phone can't read them at the moment.
    if (!remembered && (await SecureStorageService.holds(key))) return undefined;
    await setGroups(store, device, remembered ?? []);
    answer = await askDevice(store, device, true);
  }
  const groups = answer.isSuccess ? answer.data?.subscribedNotificationGroups : undefined;
  if (groups) await rememberGroups(store, externalId, groups, isSameLogin);
  return groups;
};

/** Gives whether the service has stored them. */
export const storeGroups = async (store: AppStore, device: DeviceQuery, groups: Groups) => {
  const isSameLogin = SharedLogin.mark();
  const { error } = await setGroups(store, device, groups);
  // The answer may have been lost on its way back.
  const stored = error ? await readGroups(store, device, true, isSameLogin) : groups;
  const isStored = stored?.length === groups.length && groups.every((group) => stored.includes(group));
  if (isStored) await rememberGroups(store, device.externalId, groups, isSameLogin);
  return isStored;
};

/**
 * Former versions registered an iPhone under Apple's own token. What was chosen there comes along, and ends there: it
 * would be sent twice. Gives whether that is done.
 */
export const takeOverGroups = async (store: AppStore, device: DeviceQuery, appleToken: string) => {
  const doneKey = `${keyOf(device.externalId)}_takenOver`;
  if (await SecureStorageService.has(doneKey)) return true;
  const former = { ...device, deviceToken: appleToken };
  const answer = await askDevice(store, former, true);
  const chosen = isUnknownDevice(answer) ? [] : answer.data?.subscribedNotificationGroups;
  if (!chosen) return false;
  if (chosen.length > 0) {
    const current = await readGroups(store, device);
    if (!current || !(await storeGroups(store, device, [...new Set([...current, ...chosen])]))) return false;
    if ((await setGroups(store, former, [])).error) return false;
  }
  await SecureStorageService.set(doneKey, true);
  return true;
};
