/*
 * Offers a choice between on and off for notifications of new adverts. Turning them on first saves
 * the search profile and then subscribes; turning them off only unsubscribes. Which choice is
 * marked follows from the subscription, and the choices are disabled while a save or a
 * subscription change is under way.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxRadio, VoxRadioGroup, VoxSkeletonRectangle } from 'vox-design-system/react';
import { usePushNotificationPermission } from '@/app/push/usePushNotificationPermission';
import {
  NOTIFICATION_GROUP,
  usePushNotificationIsSubscribedToTipbericht,
  usePushNotificationPossibleSubscriptions,
  usePushNotificationSubscriptionMutations,
} from '@/housing/push/pushGroups';
import { ModalPage } from '@/shell/pages/ModalPage';
import { Answer } from '@/shell/ui/Answer';
import { NotificationsOff } from '@/shell/ui/NotificationsOff';
import { useSaveProfileForTipMessages } from '../useSaveZoekprofiel';

/** Whether the phone tells of new adverts that fit the saved search profile. */
export const OffersFilterNotificationPage = memo(() => {
  const { t } = useTranslation();
  const saveProfile = useSaveProfileForTipMessages();
  // Only an explicit false replaces the choices by the notice that notifications are off; any
  // other value, such as one not yet known, goes on to the query.
  const [isPermitted] = usePushNotificationPermission();
  const offered = usePushNotificationPossibleSubscriptions();
  const isSubscribed = usePushNotificationIsSubscribedToTipbericht();
  const { subscribe, unsubscribe, result } = usePushNotificationSubscriptionMutations();
  // Covers the time in which the profile is being saved, when the subscription has not been sent
  // yet and result.isLoading cannot tell of it.
  const [isSaving, setSaving] = useState(false);
  const turnOn = async () => {
    setSaving(true);
    // The order matters: the messages are about adverts that fit the saved profile, so without a
    // successful save there is no subscription and the choice remains "off".
    if (await saveProfile()) subscribe(NOTIFICATION_GROUP.TIPBERICHT);
    setSaving(false);
  };
  const question = t('filterPage.savedFilterNotificationExplain');
  const options = [
    {
      value: 'on',
      label: t('filterPage.enableNotifications'),
      checked: isSubscribed,
      onVoxChange: turnOn,
    },
    {
      value: 'off',
      label: t('filterPage.disableNotifications'),
      checked: !isSubscribed,
      // Needs no save first, as the profile plays no part in ending the subscription.
      onVoxChange: () => unsubscribe(NOTIFICATION_GROUP.TIPBERICHT),
    },
  ];
  return (
    <ModalPage
      title={t('filterPage.notificationsPageTitle')}
      navButton="arrow_back"
      bodyClassName="vox-padding-4"
    >
      <h2 className="vox-headline-sm">{question}</h2>
      {isPermitted === false ? (
        <NotificationsOff />
      ) : (
        <Answer query={offered} skeleton={<VoxSkeletonRectangle width="100%" height="130px" />}>
          {(groups) =>
            groups.includes(NOTIFICATION_GROUP.TIPBERICHT) && (
              <VoxRadioGroup aria-label={question}>
                {options.map(({ label, ...option }) => (
                  <VoxRadio
                    key={option.value}
                    {...option}
                    name="notifications"
                    disabled={result.isLoading || isSaving}
                    className="vox-margin-bottom-4"
                  >
                    {label}
                  </VoxRadio>
                ))}
              </VoxRadioGroup>
            )
          }
        </Answer>
      )}
    </ModalPage>
  );
});
