/*
 * Holds the last steps of the login: permission for notifications, consent to analytics and the
 * closing page. Each takes the wizard's props, hands them to a page component and gets its footer
 * button from the same hook. The first two lead to a next step, while the closing page leaves
 * through the onStart of its parent.
 */
import { Trans, useTranslation } from 'react-i18next';
import { VoxAvatar, VoxIcon } from 'vox-design-system/react';
import { type EnvironmentConfig, getConfig } from '@/app/config/config';
import { isNative } from '@/app/platform/shell';
import { usePushNotificationPermission } from '@/app/push/usePushNotificationPermission';
import { usePersonNames } from '@/housing/hooks/usePersonNames';
import { AnalyticsConsentMessageFn } from '@/shell/consent/AnalyticsConsentMessageFn';
import { Paper } from '@/shell/kit/Paper';
import { FocusPage } from '@/shell/pages/FocusPage';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import { WizardPage } from '@/shell/pages/WizardPage';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { OnboardingTextPage } from '../protect/OnboardingTextPage';
import './login.css';

/**
 * Explains the notifications first; the phone's own question comes only when the user taps the
 * button.
 */
export const NotificationStep = (step: WizardStepProps) => {
  const { t } = useTranslation();
  const [isGranted, requestPermission] = usePushNotificationPermission();
  const FooterContent = useFooterContentButton({
    title: t('onboarding.nextStep'),
    // Taking nextStep as an argument puts the handler in charge of when the wizard moves, so it
    // can wait for the permission first. In a browser, or with permission already granted, there
    // is nothing to wait for.
    onClick: async (nextStep) => {
      // Whatever the answer, the user can change it later.
      if (isNative() && !isGranted) await requestPermission().catch(console.error);
      // Also reached after a failed request, because the catch above logs the failure and lets the
      // wait end normally.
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

/**
 * The consent message is rendered only while the step is active, so it does not mount ahead of its
 * turn and leaves again afterwards. The page around it stays.
 */
export const AnalyticsCheckStep = ({
  privacyPolicyUrl,
  ...step
}: WizardStepProps & { privacyPolicyUrl?: string }) => {
  const { t } = useTranslation();
  // No handler of its own: the button does not depend on what the user chose in the consent
  // message.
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

/**
 * Gives one heading for each name and nothing for an empty list. It returns a bare array, so the
 * parent's layout places the headings directly.
 */
export const PersonNamesGrid = () =>
  usePersonNames().map((name) => (
    <h4 key={name} className="vox-headline-md vox-color-inherit vox-margin-0 vox-text-center">
      {name}
    </h4>
  ));

/**
 * The empty span in components is a template: Trans fills it with the text that the translation
 * puts in tag 0. Its class tells page translators to leave that text alone.
 */
const OnboardingDoneAllSetGrid = ({ config }: { config: EnvironmentConfig }) => {
  const { t } = useTranslation();
  return (
    <div>
      <h4 className="vox-headline-md vox-color-inherit vox-margin-top-0">{t('onboarding.allSet')}</h4>
      <p>
        <Trans
          i18nKey="onboarding.readyToUseApp"
          values={{ appName: config.appName }}
          components={[<span key="name" className="skiptranslate" />]}
        />
      </p>
    </div>
  );
};

/**
 * Takes transitions out of the props before the rest goes to FocusPage.
 */
export const OnboardingDoneStep = ({
  onStart,
  transitions: _,
  ...step
}: WizardStepProps & { onStart: () => void }) => {
  const { t } = useTranslation();
  // With onStart as the handler, leaving the wizard is up to the parent.
  const FooterContent = useFooterContentButton({ title: t('onboarding.getStarted'), onClick: onStart });
  return (
    <FocusPage {...step} FooterContent={FooterContent}>
      <Paper color="transparent">
        <div className="login-spread">
          <OnboardingDoneAllSetGrid config={getConfig()} />
          <VoxAvatar className="login-avatar">
            <VoxIcon name="person" size={14} />
          </VoxAvatar>
          <PersonNamesGrid />
        </div>
      </Paper>
    </FocusPage>
  );
};
