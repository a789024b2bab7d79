import { useRef } from 'react';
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
  const isAsking = useRef(false);
  const FooterContent = useFooterContentButton({
    title: t('onboarding.nextStep'),
    onClick: async (nextStep) => {
      // The phone's question covers the app: who taps again has dealt with it, though no answer came.
      if (isNative() && !isGranted && !isAsking.current) {
        isAsking.current = true;
        await requestPermission().catch(console.error);
        isAsking.current = false;
      }
      // Whatever the answer, the user can change it later.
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
