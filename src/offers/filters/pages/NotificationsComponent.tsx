/*
 * Shows a heading and one item that tells whether notifications are on and leads to the page where
 * that is changed. Both facts come from the push hooks; nothing is changed here.
 */
import { useTranslation } from 'react-i18next';
import { VoxDivider, VoxIcon, VoxItem } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import {
  usePushNotificationCanSubscribeToTipbericht,
  usePushNotificationIsSubscribedToTipbericht,
} from '@/housing/push/pushGroups';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import '../list/filterList.css';

/** Whether new adverts are told of, on phones that can be told. */
export const NotificationsComponent = () => {
  const { t } = useTranslation();
  const canSubscribe = usePushNotificationCanSubscribeToTipbericht();
  // Only picks the second line of the item. The two texts are the same ones that label the choices
  // on the notification page, so both places name the state alike.
  const isSubscribed = usePushNotificationIsSubscribedToTipbericht();
  // Takes the heading and dividers away too, not just the item. It comes after the hooks, since
  // React needs the same hooks to run on each render.
  if (!canSubscribe) return null;
  return (
    <>
      <VariableHeightDivider dividerHeight={3} />
      <h2 className="vox-headline-sm filter-heading">{t('filterPage.savedFilters')}</h2>
      <VoxDivider className="vox-margin-0" />
      <VoxItem
        activatedState
        className="profile-item profile-item--highlight"
        onVoxClick={() => historyRef.current.push('/offers/filter-notifications')}
      >
        <span slot="content-start" className="filter-icon filter-icon--highlight">
          <VoxIcon name="notifications" size={4} />
        </span>
        <span slot="primary-text">{t('filterPage.receiveNotificationsTitle')}</span>
        <span slot="secondary-text">
          {t(isSubscribed ? 'filterPage.enableNotifications' : 'filterPage.disableNotifications')}
        </span>
        <VoxIcon slot="content-end" name="navigate_next" />
      </VoxItem>
    </>
  );
};
