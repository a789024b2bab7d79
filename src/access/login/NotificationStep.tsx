import { useTranslation } from 'react-i18next';
import { isNative } from '@/app/platform/shell';
import { usePushNotificationPermission } from '@/app/push/usePushNotificationPermission';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { OnboardingTextPage } from '../protect/OnboardingTextPage';

/** Asks whether the phone may show messages. */
export const NotificationStep = (step: WizardStepProps) => {
  const { t } = useTranslation();
  const [isGranted, requestPermission] = usePushNotificationPermission();
  const FooterContent = useFooterContentButton({
    title: t('onboarding.nextStep'),
    onClick: async (nextStep) => {
      // Whatever the answer, the user can change it later.
      if (isNative() && !isGranted) await requestPermission().catch(console.error);
      nextStep();
    },
  });
  return (
    <OnboardingTextPage
      {...step}
      header={t('onboarding.notificationsStep.header')}
      text={[t('onboarding.notificationsStep.explanation'), t('onboarding.notificationsStep.promise')]}
      FooterContent={FooterContent}
    />
  );
};
