/*
 * Closes the login with a page that says all is set, greets the people by name and offers one
 * button. That button calls onStart, which the parent supplies, so where the user goes next is
 * decided there.
 */
import { Trans, useTranslation } from 'react-i18next';
import { VoxAvatar, VoxIcon } from 'vox-design-system/react';
import { type EnvironmentConfig, getConfig } from '@/app/config/config';
import { FocusPage } from '@/shell/pages/FocusPage';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { Paper } from '@/shell/ui/Paper';
import './login.css';
import { PersonNamesGrid } from './PersonNamesGrid';

/**
 * The span is component 0 of the translation: the text that the translation wraps in tag 0, meant
 * for the app name, gets the class that keeps page translators from changing it.
 */
const OnboardingDoneAllSetGrid = ({ config }: { config: EnvironmentConfig }) => {
  const { t } = useTranslation();
  return (
    <div>
      <h1 className="vox-headline-md vox-color-inherit vox-margin-top-0">{t('onboarding.allSet')}</h1>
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

/** The end of the login: on to the app. */
export const OnboardingDoneStep = ({
  onStart,
  transitions: _,
  ...step
}: WizardStepProps & { onStart: () => void }) => {
  const { t } = useTranslation();
  // The handler is onStart alone; nothing here asks the wizard for a next step, since this is the
  // last one.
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
