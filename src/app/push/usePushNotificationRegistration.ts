import { useEffect, useEffectEvent, useState } from 'react';
import { InAppBrowserService } from '@/app/browser/inAppBrowserService';
import { giveUpLinks } from '@/app/browser/onExternalLinkClick';
import { historyRef } from '@/app/navigation/historyRef';
import { app } from '@/app/platform/app';
import { type PushMessage, push } from '@/app/platform/push';
import { SessionService } from '@/app/session/sessionService';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { setPushNotificationToken } from '@/app/store/sections/pushNotifications';
import { isNewMessage } from './isNewMessage';
import { createMessageQueue, type Delivery } from './messageQueue';
import { notificationApiSlice } from './notificationApiSlice';
import { useDeviceRegistration, useNetworkReturns } from './useDeviceRegistration';
import { usePushNotificationPermission } from './usePushNotificationPermission';

export type PushMessageHandler = (message: PushMessage, tap?: Delivery['tap']) => unknown;

/** Time for the page behind the lock to appear first. */
const PAUSE_AFTER_UNLOCK = 1000;

/** Outlives the content, whose place an error page may take for a while. */
const queue = createMessageQueue();

/** A page that a message opens would end the login before the user has an access code. */
const isLoggingIn = () => historyRef.current.location.pathname === '/login';

const report = (error: unknown) => console.error('A push message was not handled', error);

/** Receives the push messages of the logged-in user. One instance serves the whole run. */
export const usePushNotificationRegistration = (
  onMessage: PushMessageHandler,
  externalId: string | undefined,
) => {
  const dispatch = useAppDispatch();
  const [isGranted] = usePushNotificationPermission();
  const [isListening, setListening] = useState(false);
  const hasToken = useAppSelector(({ user }) => Boolean(user.token));
  const isLoggedOut = useAppSelector(({ session }) => session.checked && !session.authenticated);
  const networkReturns = useNetworkReturns();

  const deliver = useEffectEvent(async ({ message, tap }: Delivery) => {
    if (!isNewMessage(message, Boolean(tap))) return;
    await onMessage(message, tap);
    dispatch(notificationApiSlice.util.invalidateTags(['NotificationHistory']));
  });

  const receive = useEffectEvent(async (message: PushMessage, tap?: Delivery['tap']) => {
    const [isActive, isValid] = await Promise.all([app.isActive(), SessionService.isValid()]);
    if (hasToken && isValid && isActive && !isLoggingIn()) await deliver({ message, tap });
    else queue.hold({ message, tap });
  });

  const release = useEffectEvent(() => {
    if (isLoggingIn()) return;
    for (const delivery of queue.release(externalId)) deliver(delivery).catch(report);
  });

  useEffect(() => {
    if (!isGranted) return;
    let isCurrent = true;
    const stops = [
      push.onToken((token) => dispatch(setPushNotificationToken(token))),
      push.onMessage((message) => receive(message).catch(report)),
      push.onTap(({ notification, ...tap }) => {
        // What the user tapped comes to the front, also when it was told behind a page of the portal already.
        giveUpLinks();
        InAppBrowserService.closeInAppBrowser(dispatch, 'pushNotification');
        receive(notification, tap).catch(report);
      }),
      SessionService.addListener(SessionService.events.SESSION_ACTIVATED, () => {
        // Using the app extends the session all the time: what comes in after that may find the app left again.
        if (!queue.isEmpty()) setTimeout(() => isCurrent && release(), PAUSE_AFTER_UNLOCK);
      }),
    ];
    setListening(true);
    return () => {
      isCurrent = false;
      for (const stop of stops) stop();
    };
  }, [isGranted, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: without a network the phone gives no token, and doesn't try again
  useEffect(() => {
    if (!isListening || !hasToken || !externalId) return;
    queue.setRecipient(externalId);
    const askToken = () =>
      push.getToken().then(
        (token) => dispatch(setPushNotificationToken(token)),
        (error) => console.error(`FCM Error on registration: ${JSON.stringify(String(error))}`),
      );
    askToken();
    // Right after a logout Android may give the token that it is still deleting.
    return app.onActiveChange((isActive) => isActive && askToken());
  }, [isListening, hasToken, externalId, networkReturns, dispatch]);

  // At the start the stored tokens are still being read: that is no logout.
  // biome-ignore lint/correctness/useExhaustiveDependencies: without a network the phone keeps the token, and the former user's messages come in
  useEffect(() => {
    if (!isListening || hasToken || !isLoggedOut) return;
    dispatch(setPushNotificationToken(undefined));
    push.deleteToken().catch(console.error);
  }, [isListening, hasToken, isLoggedOut, networkReturns, dispatch]);

  useDeviceRegistration(externalId);
};
