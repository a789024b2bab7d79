import type {
  FirebaseMessagingPlugin,
  Notification,
  NotificationActionPerformedEvent,
  NotificationReceivedEvent,
  TokenReceivedEvent,
} from '@capacitor-firebase/messaging';
import { getPlatform, isNative, nativePlugin } from './shell';

export type PushMessage = Notification;
export type PushTap = NotificationActionPerformedEvent;

// Only the types of the package: its code would bring a web kit into the bundle.
const plugin = nativePlugin<FirebaseMessagingPlugin>('FirebaseMessaging');

/** The plugin tells it once in a run. */
let appleToken: Promise<string> | undefined;

/** A browser has no push messages: never permitted, nothing sent, nothing heard. */
export const push = {
  isPermitted: async () =>
    isNative() && (await plugin.call((service) => service.checkPermissions())).receive === 'granted',
  requestPermission: () => plugin.tell((service) => service.requestPermissions()),
  /** Firebase's own token on every phone, an iPhone too. */
  getToken: async () => (await plugin.call((service) => service.getToken())).token,
  /** An iPhone's other token, under which Apple knows it. It may come late, or never. */
  getAppleToken: async () => {
    if (getPlatform() !== 'ios') return undefined;
    appleToken ??= new Promise((resolve) =>
      plugin.listen<TokenReceivedEvent>('apnsTokenReceived', ({ token }) => resolve(token)),
    );
    return appleToken;
  },
  /** Messages for the former token no longer reach the phone. */
  deleteToken: () => plugin.tell((service) => service.deleteToken()),
  /** Takes a message that the user has read here out of an iPhone's tray; Android hasn't put it there. */
  removeDelivered: (message: PushMessage) =>
    plugin.tell((service) => service.removeDeliveredNotifications({ notifications: [message] })),
  clearTray: () => plugin.tell((service) => service.removeAllDeliveredNotifications()),

  /** The phone may get a new token at any time, and its first one late. */
  onToken: (listener: (token: string) => void) =>
    plugin.listen<TokenReceivedEvent>('tokenReceived', ({ token }) => listener(token)),
  /** A message that arrives while the app runs. */
  onMessage: (listener: (message: PushMessage) => void) =>
    plugin.listen<NotificationReceivedEvent>('notificationReceived', ({ notification }) =>
      listener(notification),
    ),
  /** The user tapped a message in the tray. */
  onTap: (listener: (tap: PushTap) => void) => plugin.listen('notificationActionPerformed', listener),

  subscribeToTopic: (topic: string) => plugin.tell((service) => service.subscribeToTopic({ topic })),
  unsubscribeFromTopic: (topic: string) => plugin.tell((service) => service.unsubscribeFromTopic({ topic })),
};
