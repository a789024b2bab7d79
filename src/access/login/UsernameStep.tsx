/*
 * Puts the user name field into the shared input step, with links for those who cannot log in. The
 * parent holds the value; this step adds the texts, the field settings and the footer button.
 */
import { useTranslation } from 'react-i18next';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { InputStep } from './InputStep';
import { LoginLinksFn } from './LoginLinksFn';

interface UsernameStepProps extends WizardStepProps {
  value: string;
  onChange: (value: string) => void;
}

export const UsernameStep = (props: UsernameStepProps) => {
  const { t } = useTranslation();
  // The button stays off while the value is empty, and the field shows as an error for just as
  // long. Nothing else is checked here.
  const FooterContent = useFooterContentButton({ title: t('onboarding.nextStep'), disabled: !props.value });
  return (
    <InputStep
      {...props}
      wizardPageProps={{ secondaryTitle: t('onboarding.loginStepGroupTitle'), FooterContent }}
      textFieldProps={{
        type: 'text',
        name: 'username',
        autoComplete: 'username',
        label: t('onboarding.username'),
        helperText: t('onboarding.usernameHelperText'),
        error: !props.value,
        slotProps: { htmlInput: { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false } },
      }}
      content={<LoginLinksFn />}
    />
  );
};
