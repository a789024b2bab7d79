import { useEffect, useRef, useState } from 'react';
import { VoxAlert, VoxForm, VoxInputCode, VoxSpinner } from 'vox-design-system/react';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';

/** The page may still be moving in. */
const FIRST_FOCUS_DELAY = 200;
const NEXT_FOCUS_DELAY = 20;

export interface SecurityCodeFormProps {
  submitting?: boolean;
  onSubmit: (code: string) => Promise<unknown>;
  /** After a wrong code. */
  remainingTries?: number;
  /** The code could not be checked. */
  hasFailed?: boolean;
  /** Without `preventScroll` the input comes into view when it takes the focus. */
  focusOptions?: FocusOptions;
}

/** Asks for the six digits and sends them as soon as they are there. */
export const SecurityCodeForm = ({
  submitting = false,
  onSubmit,
  remainingTries = 0,
  hasFailed = false,
  focusOptions,
}: SecurityCodeFormProps) => {
  const { t } = useTwoFactorTranslation();
  const input = useRef<HTMLVoxInputCodeElement>(null);
  const isSending = useRef(false);
  const [attempts, setAttempts] = useState(0);
  const preventScroll = focusOptions?.preventScroll ?? false;

  useEffect(() => {
    if (submitting) return;
    const timer = setTimeout(
      async () => {
        if (attempts > 0) await input.current?.reset();
        await input.current?.focusComponent({ preventScroll });
        // Being disabled counts as being left, which a busy browser may notice late: only now is no complaint to come.
        if (attempts > 0) await input.current?.validate(false);
      },
      attempts > 0 ? NEXT_FOCUS_DELAY : FIRST_FOCUS_DELAY,
    );
    return () => clearTimeout(timer);
  }, [submitting, attempts, preventScroll]);

  const submit = async () => {
    const code = input.current?.value;
    if (!code || submitting || isSending.current) return;
    isSending.current = true;
    // What went wrong shows in the state of the request.
    await onSubmit(code).catch(() => {});
    isSending.current = false;
    setAttempts((count) => count + 1);
  };

  return (
    <>
      {remainingTries > 0 && (
        <VoxAlert type="error" className="vox-width-full">
          {t('errors.TwoFactorIncorrectCode', { allowedFails: remainingTries })}
        </VoxAlert>
      )}
      {hasFailed && !submitting && (
        <VoxAlert type="error" className="vox-width-full">
          {t('errors.requestFailed')}
        </VoxAlert>
      )}
      <VoxForm onVoxSubmit={submit}>
        <div className="two-factor__code" spellCheck={false}>
          <VoxInputCode
            ref={input}
            label="Code"
            autocomplete="one-time-code"
            required
            noAsterisk
            disabled={submitting}
            onVoxCodeComplete={submit}
            onVoxFocus={() => {
              if (!preventScroll) input.current?.scrollIntoView({ block: 'center', behavior: 'smooth' });
            }}
          >
            <span slot="validation-message" data-reason="valueMissing">
              {t('validation.valueMissing')}
            </span>
          </VoxInputCode>
          {submitting && <VoxSpinner indeterminate />}
        </div>
      </VoxForm>
    </>
  );
};
