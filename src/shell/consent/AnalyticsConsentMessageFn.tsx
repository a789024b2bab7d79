/*
 * Shows a switch for analytics that follows the stored choice. The choice is read once when the
 * message appears, and until then the switch is disabled. A change goes to the analytics service
 * first and to the state only after that succeeds.
 */
import { useEffect, useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { VoxLink, VoxSwitch } from 'vox-design-system/react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';

const changeConsent = async (isEnabled: boolean) => {
  const log = () => FirebaseAnalyticsService.logEvent('analytics_enabled', { enabled: isEnabled });
  // The event only counts while analytics runs.
  if (!isEnabled) log();
  await FirebaseAnalyticsService.setEnabled(isEnabled);
  if (isEnabled) log();
};

/** Says what the app measures, and lets the user switch it off. */
export const AnalyticsConsentMessageFn = ({ privacyPolicyUrl }: { privacyPolicyUrl?: string }) => {
  const { t } = useTranslation();
  /** Undefined until the stored choice is known. */
  const [isEnabled, setIsEnabled] = useState<boolean>();

  useEffect(() => {
    // The message may be gone before the choice is read; its state is then left alone.
    let isShown = true;
    const readChoice = async () => {
      const choice = await FirebaseAnalyticsService.getEnabled();
      // Null means that nothing was chosen yet. Analytics is then stored as on, and the switch
      // shows the same.
      if (choice === null) await FirebaseAnalyticsService.setEnabled(true);
      if (isShown) setIsEnabled(choice ?? true);
    };
    readChoice().catch((error) => console.error('Error reading the analytics choice:', error));
    return () => {
      isShown = false;
    };
  }, []);

  const toggle = async (event: Event) => {
    const element = event.target as HTMLElement & { checked: boolean };
    try {
      await changeConsent(element.checked);
      setIsEnabled(element.checked);
    } catch (error) {
      console.error('Error toggling analytics:', error);
      // The switch has already moved by itself, while the state has not changed. Without this line
      // it would keep showing a choice that was not stored.
      element.checked = isEnabled ?? false;
    }
  };

  return (
    <div className="vox-flex vox-flex-col vox-gap-4">
      <p className="vox-margin-0">{t('analyticsConsentFn.info')}</p>
      {privacyPolicyUrl && (
        <p className="vox-margin-0">
          <Trans
            i18nKey="analyticsConsentFn.infoWithLink"
            components={[<VoxLink key="policy" link={privacyPolicyUrl} />]}
          />
        </p>
      )}
      <VoxSwitch checked={isEnabled ?? false} disabled={isEnabled === undefined} onVoxChange={toggle}>
        {t('analyticsConsentFn.share')}
      </VoxSwitch>
    </div>
  );
};
