/*
 * Opens a drawer about analytics while the footer menu is open and no choice has been stored.
 * Whether one exists is read again each time the menu opens. Closing the drawer and pressing
 * either button all store consent; the first button also opens the page with the switch.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { useContentItemForSearch } from '@/app/content/useContentItem';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppSelector } from '@/app/store/hooks';
import { Drawer } from '@/shell/ui/Drawer';

/** Asks once whether the app may measure its use, on the first page with a footer menu. */
export const AnalyticsPreferenceDrawer = () => {
  const { t } = useTranslation();
  // The page in the portal's content that holds the analytics message. Without it there is nowhere
  // to send the user, and no drawer is shown.
  const consentPage = useContentItemForSearch({
    type: 'functionality',
    data: { key: 'analytics-data-message' },
  })?.itemParent;
  const isFooterMenuOpen = useAppSelector((state) => state.footerMenu.open);
  const [isUndecided, setIsUndecided] = useState(false);

  useEffect(() => {
    if (!isFooterMenuOpen) return;
    // Keeps a late answer from changing the state after the menu has closed.
    let isCurrent = true;
    FirebaseAnalyticsService.isAnalyticsPreferenceChosen().then(
      (isChosen) => isCurrent && setIsUndecided(!isChosen),
      (error) => console.error('Error reading the analytics choice:', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [isFooterMenuOpen]);

  // Stays below the hooks, which React needs in the same order on each render.
  if (!consentPage) return null;

  // Closes the drawer at once instead of waiting for storage. If storing fails, it is only logged,
  // and the question can come back.
  const accept = () => {
    setIsUndecided(false);
    FirebaseAnalyticsService.setEnabled(true).catch((error) =>
      console.error('Error storing the analytics choice:', error),
    );
  };
  const openConsentPage = () => {
    accept();
    historyRef.current.push(`/content/${consentPage.id}`);
  };

  return (
    <Drawer
      anchor="bottom"
      open={isFooterMenuOpen && isUndecided}
      onClose={accept}
      aria-label={t('analyticsPreferenceDrawer.title')}
    >
      <h2 className="vox-headline-xs vox-margin-top-0">{t('analyticsPreferenceDrawer.title')}</h2>
      <p>{t('analyticsPreferenceDrawer.description')}</p>
      <div className="drawer-buttons">
        <VoxButton preset="neutral" onVoxClick={openConsentPage}>
          {t('analyticsPreferenceDrawer.apply')}
        </VoxButton>
        <VoxButton preset="neutral" onVoxClick={accept}>
          {t('analyticsPreferenceDrawer.cancel')}
        </VoxButton>
      </div>
    </Drawer>
  );
};
