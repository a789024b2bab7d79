import type {
  ActionPerformed,
  PushNotificationSchema,
  PushNotificationsPlugin,
  RegistrationError,
  Token,
} from '@capacitor/push-notifications';
import type { FCMPlugin } from '@capacitor-community/fcm';
import { getPlatform, isNative, nativePlugin } from './shell';

export type PushMessage = PushNotificationSchema;
export type PushTap = ActionPerformed;

const plugin = nativePlugin<PushNotificationsPlugin>('PushNotifications');
const topics = nativePlugin<FCMPlugin>('FCM');

/** A browser has no push messages: never permitted, nothing sent, nothing heard. */
export const push = {
  isPermitted: async () =>
    isNative() && (await plugin.call((service) => service.checkPermissions())).receive === 'granted',
  requestPermission: () => plugin.tell((service) => service.requestPermissions()),
  /** Asks for the device's token, which arrives through `onToken`. */
  register: () => plugin.tell((service) => service.register()),
  unregister: () => plugin.tell((service) => service.unregister()),
  /** Takes a message that the user has read out of the phone's tray; the others still wait there. */
  removeDelivered: ({ id, title, body }: PushMessage) =>
    plugin.tell(async (service) => {
      const { notifications } = await service.getDeliveredNotifications();
      const read = notifications.find((other) =>
        // Android counts the messages in its tray anew.
        getPlatform() === 'ios' ? other.id === id : other.title === title && other.body === body,
      );
      if (read) await service.removeDeliveredNotifications({ notifications: [read] });
    }),
  clearTray: () => plugin.tell((service) => service.removeAllDeliveredNotifications()),

  onToken: (listener: (token: string) => void) =>
    plugin.listen<Token>('registration', ({ value }) => listener(value)),
  onRegistrationError: (listener: (error: RegistrationError) => void) =>
    plugin.listen('registrationError', listener),
  /** A message that arrives while the app runs. */
  onMessage: (listener: (message: PushMessage) => void) =>
    plugin.listen('pushNotificationReceived', listener),
  /** The user tapped a message in the tray. */
  onTap: (listener: (tap: PushTap) => void) => plugin.listen('pushNotificationActionPerformed', listener),

  subscribeToTopic: (topic: string) => topics.tell((service) => service.subscribeTo({ topic })),
  unsubscribeFromTopic: (topic: string) => topics.tell((service) => service.unsubscribeFrom({ topic })),
};
