/*
 * Wraps the analytics consent message in a wizard page with a footer button to go on.
 */
import { useTranslation } from 'react-i18next';
import { AnalyticsConsentMessageFn } from '@/shell/consent/AnalyticsConsentMessageFn';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import { WizardPage } from '@/shell/pages/WizardPage';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { Paper } from '@/shell/ui/Paper';

/**
 * The consent message is mounted only while this step is active, so it does not run beforehand
 * from a neighbouring step, and local state in it is lost when the step is left.
 */
export const AnalyticsCheckStep = ({
  privacyPolicyUrl,
  ...step
}: WizardStepProps & { privacyPolicyUrl?: string }) => {
  const { t } = useTranslation();
  const FooterContent = useFooterContentButton({ title: t('onboarding.nextStep') });
  return (
    <WizardPage
      {...step}
      id="analytics-check-step"
      secondaryTitle={t('onboarding.analyticsStep.header')}
      FooterContent={FooterContent}
    >
      <Paper>{step.isActive && <AnalyticsConsentMessageFn privacyPolicyUrl={privacyPolicyUrl} />}</Paper>
    </WizardPage>
  );
};
