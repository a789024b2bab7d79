import { useFindGroupsQuery } from '@/app/push/notificationApiSlice';
import { usePushNotificationDevice } from '@/app/push/usePushNotificationDevice';
import { usePushNotificationSubscriptionQueue } from '@/app/push/usePushNotificationSubscriptionQueue';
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
  const { currentData: device } = useZoekendePushNotificationDevice();
  const { currentData: data, isLoading } = useFindGroupsQuery(undefined, { skip: !device });
  return { data, isLoading };
};

/** The groups that this phone has chosen. */
export const usePushNotificationSubscriptions = () => {
  const device = useZoekendePushNotificationDevice();
  const possible = usePushNotificationPossibleSubscriptions();
  const chosen = device.currentData?.subscribedNotificationGroups ?? [];
  return {
    data: chosen.filter((group) => possible.data?.includes(group)),
    isLoading: device.isLoading || possible.isLoading,
  };
};

export const usePushNotificationCanSubscribeToTipbericht = () =>
  usePushNotificationPossibleSubscriptions().data?.includes(NOTIFICATION_GROUP.TIPBERICHT) ?? false;

export const usePushNotificationIsSubscribedToTipbericht = () =>
  usePushNotificationSubscriptions().data.includes(NOTIFICATION_GROUP.TIPBERICHT);

export const usePushNotificationSubscriptionMutations = () =>
  usePushNotificationSubscriptionQueue(useExternalId());
