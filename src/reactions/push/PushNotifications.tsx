/*
 * Receives push messages for the whole app and turns them into a dialog, or takes the user
 * straight to a page. The registration calls back for each message, with a flag that says whether
 * it was tapped. The callback puts texts, button and path in the store, and the component shows
 * the dialog as long as the store has a title or content.
 */
import { useTranslation } from 'react-i18next';
import type { PushMessage } from '@/app/platform/push';
import { usePushNotificationRegistration } from '@/app/push/usePushNotificationRegistration';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { setPushNotificationMessage } from '@/app/store/sections/pushNotifications';
import { apiSlice } from '@/housing/client/apiSlice';
import { NOTIFICATION_GROUP, useExternalId } from '@/housing/push/pushGroups';
import { useOpenMessagePage } from '@/shell/frame/useOpenMessagePage';
import { lazyPage } from '@/shell/routing/lazyPage';

const PushNotificationDialog = lazyPage(
  () => import('@/shell/frame/PushNotificationDialog'),
  'PushNotificationDialog',
);

/**
 * Everything is optional, as the data comes from outside the app; for the texts the notification's
 * own are the fallback.
 */
interface MessageData {
  title?: string;
  body?: string;
  path?: string;
  buttonText?: string;
  notificationGroup?: string;
  pathState?: unknown;
}

/**
 * The page for each known group. It goes before a path in the message, so a message about an offer
 * made opens /track-reactions even if it names another path.
 */
const groupPaths: Record<string, string | undefined> = {
  [NOTIFICATION_GROUP.AANBIEDING]: '/track-reactions',
  [NOTIFICATION_GROUP.INSCHRIJVING]: '/profile',
  [NOTIFICATION_GROUP.TIPBERICHT]: '/offers/tipbericht-offers',
};

/** Shows what the services tell the home seeker, with a way to the page that it is about. */
const usePushNotifications = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const openPage = useOpenMessagePage();
  usePushNotificationRegistration((message: PushMessage, tap) => {
    const data: MessageData = message.data ?? {};
    const path = groupPaths[data.notificationGroup ?? ''] ?? data.path;
    // Comes before the early return for a tap, so the offers on the page that opens are fetched
    // anew as well.
    if (data.notificationGroup === NOTIFICATION_GROUP.AANBIEDING) {
      dispatch(apiSlice.util.invalidateTags(['Aanbieding']));
    }
    // Uses || and not ??, so that an empty text in the data also gives way to the text of the
    // notification.
    const title = data.title || message.title;
    const content = data.body || message.body;
    if (tap && !title && !content) {
      // Android hands over no texts with a tap: the user has read them in the tray.
      if (path) openPage(path, data.pathState);
      return undefined;
    }
    // The path goes last into the data, so that the one chosen above replaces the one that came
    // along. Without a path the button has a text only if the message brings one.
    return dispatch(
      setPushNotificationMessage({
        title,
        content,
        buttonText: data.buttonText || (path ? t('dialog.bekijken') : undefined),
        data: { ...data, path },
        // The phone itself clears away what was tapped.
        notification: tap ? undefined : message,
      }),
    );
  }, useExternalId());
};

export const PushNotifications = () => {
  usePushNotifications();
  // The dialog's code is loaded lazily, so it is not needed until there is something to show.
  const hasMessage = useAppSelector(({ dialog }) => Boolean(dialog.title || dialog.content));
  return hasMessage && <PushNotificationDialog />;
};
