import { useIonViewDidEnter } from '@ionic/react';
import { type KeyboardEvent, type ReactNode, useCallback, useState } from 'react';
import { useIsShowingKeyboard } from '@/app/hooks/keyboard';
import { keyboard } from '@/app/platform/keyboard';
import { WizardPage, type WizardPageProps } from '@/shell/pages/WizardPage';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { FIRST_FOCUS } from '@/shell/routing/pageFocus';
import { Paper } from '@/shell/ui/Paper';
import { TextField, type TextFieldProps } from '@/shell/ui/TextField';

interface InputStepProps extends WizardStepProps {
  wizardPageProps: Pick<WizardPageProps, 'secondaryTitle' | 'FooterContent' | 'appbarProps'>;
  textFieldProps: TextFieldProps;
  value: string;
  onChange: (value: string) => void;
  onBlur?: () => void;
  /** Stands below the field. */
  content?: ReactNode;
}

/** The page that holds the first step is still moving in when the step is drawn: nothing on it takes the focus. */
const useHasArrived = () => {
  const [hasArrived, setHasArrived] = useState(false);
  useIonViewDidEnter(() => setHasArrived(true), []);
  return hasArrived;
};

/** A step with one text field, which has the focus as soon as the step stands still. */
export const InputStep = ({
  wizardPageProps,
  textFieldProps,
  value,
  onChange,
  onBlur,
  content,
  ...step
}: InputStepProps) => {
  const [hasTyped, setHasTyped] = useState(false);
  const [field, setField] = useState<HTMLInputElement | null>(null);
  const hasArrived = useHasArrived();
  const isShowingKeyboard = useIsShowingKeyboard({ delayShow: 200 });
  const inputRef = useCallback((element: HTMLInputElement | null) => {
    // A question may still cover the page as it comes in: the focus then comes here when that closes.
    element?.setAttribute(FIRST_FOCUS, '');
    setField(element);
  }, []);
  const { error: isRefused, ...fieldProps } = textFieldProps;

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' || isRefused) return;
    event.preventDefault();
    keyboard.hide();
    step.nextStep?.();
  };

  return (
    <WizardPage
      {...step}
      {...wizardPageProps}
      appbarProps={{ ...step.appbarProps, ...wizardPageProps.appbarProps }}
      toggleSecondaryTitle={isShowingKeyboard}
      autofocusEl={step.isActive && hasArrived ? field : undefined}
    >
      <Paper>
        <TextField
          fullWidth
          {...fieldProps}
          inputRef={inputRef}
          value={value}
          error={hasTyped && isRefused}
          onChange={(event) => {
            setHasTyped(true);
            onChange(event.target.value);
          }}
          onBlur={onBlur}
          onKeyDown={onKeyDown}
        />
        {content}
      </Paper>
    </WizardPage>
  );
};
