/*
 * Shows a switch for each group of push messages that the phone can subscribe to. The parent loads
 * the groups, sorts them by title and calls the mutations hook once, and hands its result to each
 * switch. A switch keeps no state of its own: it follows the list of subscribed groups, and a
 * click asks for a change of that list. The notice about refused permission and the switches
 * depend on different things, so they can appear together.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxIcon, VoxItem, VoxSkeletonRectangle, VoxSwitch } from 'vox-design-system/react';
import { usePushNotificationPermission } from '@/app/push/usePushNotificationPermission';
import { useAppSelector } from '@/app/store/hooks';
import {
  NOTIFICATION_GROUP,
  usePushNotificationPossibleSubscriptions,
  usePushNotificationSubscriptionMutations,
} from '@/housing/push/pushGroups';
import { useSaveProfileForTipMessages } from '@/offers/filters/useSaveZoekprofiel';
import { Answer } from '@/shell/ui/Answer';
import { NotificationsOff } from '@/shell/ui/NotificationsOff';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { useHasTranslation } from '@/translations/hasText';
import type { FunctionalityLink } from '../profile/functionalityLink';
import { TipberichtInfo } from './TipberichtInfo';
import './push.css';

/**
 * The subscription is the name of the group, which also forms the keys of its texts. The title
 * doubles as the accessible label of the switch.
 */
interface PushNotificationPreferenceProps {
  subscription: string;
  title: string;
  info?: ReactNode;
  isOn: boolean;
  /** One for all groups: each change builds on the one before. */
  changes: ReturnType<typeof usePushNotificationSubscriptionMutations>;
}

const PushNotificationPreference = ({
  subscription,
  title,
  info,
  isOn,
  changes: { subscribe, unsubscribe },
}: PushNotificationPreferenceProps) => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  const saveProfile = useSaveProfileForTipMessages();
  // A caption is optional per group, so its existence is checked before it is translated;
  // otherwise the key itself could end up on screen.
  const caption = `notificationPreferences.caption.${subscription}`;

  // Goes by isOn from the last render, not by a value from the switch, so that the direction of
  // the change matches the list that the parent holds.
  const change = () => {
    if (isOn) {
      unsubscribe(subscription);
      return;
    }
    subscribe(subscription);
    // Tip messages also need the search profile saved. This is done when they are switched on, not
    // when they are switched off.
    if (subscription === NOTIFICATION_GROUP.TIPBERICHT) saveProfile();
  };
  return (
    <VoxItem className="push-preference">
      <span slot="primary-text">
        {title} {info}
      </span>
      {hasTranslation(caption) && (
        <span slot="secondary-text" className="push-preference__caption">
          {t(caption)}
        </span>
      )}
      <VoxSwitch slot="content-end" checked={isOn} inputAria={{ label: title }} onVoxChange={change} />
    </VoxItem>
  );
};

/** Which messages the phone gets, as a block of a page of the portal. */
export const PushNotificationPreferences = ({
  options = {},
}: {
  options?: { urlZoekprofiel?: FunctionalityLink };
}) => {
  const { t } = useTranslation();
  const offered = usePushNotificationPossibleSubscriptions();
  const changes = usePushNotificationSubscriptionMutations();
  // Compared with false further on, so the notice stays away as long as the answer is not known.
  const [isPermitted] = usePushNotificationPermission();
  // Without a token there is no phone to subscribe, so the switches are not shown at all.
  const hasToken = useAppSelector(({ pushnotifications }) => Boolean(pushnotifications.token));
  // Sorts by the translated title, so the order can differ per language. The map makes a new array
  // first, so that sort, which works in place, leaves the query's own list alone. The comparison
  // gives -1, 1 or, for equal titles, 0.
  const withTitles = (groups: string[]) =>
    groups
      .map((group) => ({ group, title: t(`notificationPreferences.${group}`) }))
      .sort((a, b) => (a.title < b.title ? -1 : Number(a.title > b.title)));
  return (
    <section className="breakout--hor">
      <VariableHeightDivider dividerHeight={2} />
      <div className="push-preferences__header">
        <VoxIcon name="notifications" size={6} className="push-preferences__icon" />
        <strong>{t('notificationPreferences.offerMessagesAndReactions')}</strong>
      </div>
      {isPermitted === false && (
        <div className="push-preferences__refusal">
          <NotificationsOff />
        </div>
      )}
      {hasToken && (
        <Answer
          query={offered}
          skeleton={[1, 2, 3].map((key) => <VoxSkeletonRectangle key={key} width="100%" height="60px" />)}
        >
          {(groups) =>
            withTitles(groups).map(({ group, title }) => (
              <PushNotificationPreference
                key={group}
                subscription={group}
                title={title}
                info={
                  group === NOTIFICATION_GROUP.TIPBERICHT && (
                    <TipberichtInfo urlZoekprofiel={options.urlZoekprofiel} />
                  )
                }
                isOn={changes.groups.includes(group)}
                changes={changes}
              />
            ))
          }
        </Answer>
      )}
    </section>
  );
};
