import { useEffect, useRef } from 'react';
import { VoxAlert, VoxForm, VoxInputCode, VoxSpinner } from 'vox-design-system/react';
import { useTwoFactorTranslation } from './twoFactorTexts';
import './two-factor.css';

export interface SecurityCodeFormProps {
  submitting?: boolean;
  onSubmit: (code: string) => Promise<unknown>;
  remainingTries?: number;
  focusOptions?: FocusOptions;
}

/** Takes a security code and sends it as soon as all digits are there. */
export const SecurityCodeForm = ({
  submitting = false,
  onSubmit,
  remainingTries = 0,
  focusOptions,
}: SecurityCodeFormProps) => {
  const { t } = useTwoFactorTranslation();
  const input = useRef<HTMLVoxInputCodeElement>(null);
  const isSending = useRef(false);
  const preventScroll = focusOptions?.preventScroll;

  useEffect(() => {
    const timer = setTimeout(() => void input.current?.focusComponent({ preventScroll }), 200);
    return () => clearTimeout(timer);
  }, [preventScroll]);

  const submit = async () => {
    const code = input.current?.value;
    if (!code || submitting || isSending.current) return;
    isSending.current = true;
    try {
      await onSubmit(code);
    } catch {
      // The refusal shows above the field.
      setTimeout(() => void input.current?.focusComponent({ preventScroll }), 20);
    } finally {
      isSending.current = false;
      await input.current?.reset();
    }
  };

  return (
    <>
      {remainingTries > 0 && (
        <VoxAlert type="error" className="vox-width-full">
          {t('errors.TwoFactorIncorrectCode', { allowedFails: remainingTries })}
        </VoxAlert>
      )}
      <VoxForm onVoxSubmit={submit}>
        <div className="two-factor__code">
          <VoxInputCode
            ref={input}
            label="Code"
            required
            noAsterisk
            autocomplete="one-time-code"
            disabled={submitting}
            onVoxCodeComplete={submit}
            onVoxFocus={() => {
              if (!preventScroll) input.current?.scrollIntoView({ block: 'center', behavior: 'smooth' });
            }}
          >
            <span slot="validation-message" data-reason="valueMissing" hidden>
              {t('validation.valueMissing')}
            </span>
          </VoxInputCode>
          {submitting && <VoxSpinner indeterminate />}
        </div>
      </VoxForm>
    </>
  );
};
