/*
 * Puts the password field into the shared input step, with a button that shows or hides the typed
 * text and a link for a forgotten password. The parent holds the password and gets changes through
 * onChange; only the choice to show it lives here.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFooterContentButton } from '@/shell/pages/useFooterContentButton';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { IconButton } from '@/shell/ui/IconButton';
import { InputStep } from './InputStep';
import { LoginLinksFn } from './LoginLinksFn';

/**
 * Both are handed on to InputStep with the other props.
 */
interface PasswordStepProps extends WizardStepProps {
  value: string;
  onChange: (value: string) => void;
}

export const PasswordStep = (props: PasswordStepProps) => {
  const { t } = useTranslation();
  // Starts hidden. The toggle changes just the type of the field and its icon, so the typed value
  // stays.
  const [isShown, setShown] = useState(false);
  // Only an empty value blocks the button, and the same test marks the field as an error from the
  // first render. A password of one space passes both.
  const FooterContent = useFooterContentButton({ title: t('onboarding.nextStep'), disabled: !props.value });
  return (
    <InputStep
      {...props}
      wizardPageProps={{ secondaryTitle: t('onboarding.passwordStepTitle'), FooterContent }}
      textFieldProps={{
        type: isShown ? 'text' : 'password',
        name: 'password',
        label: t('onboarding.password'),
        helperText: t('onboarding.passwordHelperText'),
        error: !props.value,
        slotProps: {
          htmlInput: { autoComplete: 'false', autoCorrect: 'false', spellCheck: false },
          input: {
            endAdornment: (
              <IconButton
                name={isShown ? 'visibility' : 'visibility_off'}
                label={t('onboarding.showPassword')}
                onVoxClick={() => setShown(!isShown)}
              />
            ),
          },
        },
      }}
      content={<LoginLinksFn showPasswordOnly />}
    />
  );
};
