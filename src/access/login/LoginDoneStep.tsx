/*
 * Closes the login with a confirmation title, the information passed in as infoGrid, and a button
 * to go on.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { FocusPage } from '@/shell/pages/FocusPage';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { Paper } from '@/shell/ui/Paper';
import './login.css';

/**
 * `transitions` is taken out of the props so that it does not reach FocusPage with the rest.
 */
export const LoginDoneStep = ({
  infoGrid,
  transitions: _,
  ...step
}: WizardStepProps & { infoGrid: ReactNode }) => {
  const { t } = useTranslation();
  const title = useRef<HTMLHeadingElement>(null);
  const FooterContent = useFooterContentButton({ title: t('onboarding.nextStep') });
  // It takes the place of the step that waited, without moving in.
  useEffect(() => {
    // The title can take this focus because of its tabIndex of -1, which keeps it out of the tab
    // order. preventScroll stops the browser from scrolling to it.
    if (step.isActive) title.current?.focus({ preventScroll: true });
  }, [step.isActive]);
  return (
    <FocusPage {...step} FooterContent={FooterContent}>
      <Paper color="transparent">
        <div className="login-spread">
          <h1 ref={title} tabIndex={-1} className="vox-headline-md vox-color-inherit vox-margin-0">
            {t('onboarding.confirm')}
          </h1>
          {infoGrid}
        </div>
      </Paper>
    </FocusPage>
  );
};
