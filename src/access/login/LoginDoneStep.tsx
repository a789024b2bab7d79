import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { FocusPage } from '@/shell/pages/FocusPage';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { Paper } from '@/shell/ui/Paper';
import './login.css';

export const LoginDoneStep = ({
  infoGrid,
  transitions: _,
  ...step
}: WizardStepProps & { infoGrid: ReactNode }) => {
  const { t } = useTranslation();
  const FooterContent = useFooterContentButton({ title: t('onboarding.nextStep') });
  return (
    <FocusPage {...step} FooterContent={FooterContent}>
      <Paper color="transparent">
        <div className="login-spread">
          <h4 className="vox-headline-md vox-color-inherit vox-margin-0">{t('onboarding.confirm')}</h4>
          {infoGrid}
        </div>
      </Paper>
    </FocusPage>
  );
};
