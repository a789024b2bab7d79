import { isUnknownDevice, useFindGroupsQuery } from '@/app/push/notificationApiSlice';
import { usePushNotificationDevice } from '@/app/push/usePushNotificationDevice';
import { usePushNotificationSubscriptionQueue } from '@/app/push/usePushNotificationSubscriptionQueue';
import { after } from '../hooks/after';
import { useZoekendeIdFromToken } from '../hooks/useZoekendeIdFromToken';

/** The groups of messages that the push service knows. */
export enum NOTIFICATION_GROUP {
  /** New adverts that fit the search profile. */
  TIPBERICHT = 'tipbericht',
  AANBIEDING = 'aanbieding-zoekende',
  INSCHRIJVING = 'inschrijving-zoekende',
}

export const getExternalId = (zoekendeId: string | undefined) =>
  zoekendeId ? `zoekende:${zoekendeId}` : undefined;

/** Under which name the push service knows the home seeker. */
export const useExternalId = () => getExternalId(useZoekendeIdFromToken());

export const useZoekendePushNotificationDevice = () => usePushNotificationDevice(useExternalId());

/** The groups that this phone can choose from. */
export const usePushNotificationPossibleSubscriptions = () => {
  const device = useZoekendePushNotificationDevice();
  const query = useFindGroupsQuery(undefined, { skip: !device.currentData });
  // A phone that the service doesn't know yet is being registered.
  const required = isUnknownDevice(device) ? [] : [device];
  return { ...after(required, query), data: query.currentData };
};

/** The groups that this phone has chosen. */
export const usePushNotificationSubscriptions = () => {
  const { currentData: device } = useZoekendePushNotificationDevice();
  const { data: possible } = usePushNotificationPossibleSubscriptions();
  return device?.subscribedNotificationGroups.filter((group) => possible?.includes(group)) ?? [];
};

export const usePushNotificationCanSubscribeToTipbericht = () =>
  usePushNotificationPossibleSubscriptions().data?.includes(NOTIFICATION_GROUP.TIPBERICHT) ?? false;

export const usePushNotificationIsSubscribedToTipbericht = () =>
  usePushNotificationSubscriptions().includes(NOTIFICATION_GROUP.TIPBERICHT);

export const usePushNotificationSubscriptionMutations = () =>
  usePushNotificationSubscriptionQueue(useExternalId());
