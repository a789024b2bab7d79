/*
 * Shows a code field that submits itself on completion, with an alert above it while tries remain
 * after a wrong code. Both the completed field and the form call the same submit function, and
 * refs keep a code from going out twice. Once submitting has ended, an effect empties a used field
 * and gives it the focus again.
 */
import { useEffect, useRef } from 'react';
import { VoxAlert, VoxForm, VoxInputCode, VoxSpinner } from 'vox-design-system/react';
import { useTwoFactorTranslation } from './twoFactorTexts';
import './two-factor.css';

export interface SecurityCodeFormProps {
  submitting?: boolean;
  onSubmit: (code: string) => Promise<unknown>;
  /**
   * Zero, the default, shows no alert; with 2 the text gets 2 as allowedFails.
   */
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
  // A ref, since it changes at once: a second event can arrive before the parent has rendered with
  // submitting set.
  const isSending = useRef(false);
  // Marks that a code has gone out, so the first focus does not reset an untouched field.
  const isUsed = useRef(false);
  // Taken out as a plain value, so a parent that passes a new options object each time does not
  // restart the timer.
  const preventScroll = focusOptions?.preventScroll;

  // A field that is disabled while it sends takes no focus and counts as left: it starts anew afterwards.
  useEffect(() => {
    if (submitting) return;
    const timer = setTimeout(async () => {
      if (isUsed.current) await input.current?.reset();
      isUsed.current = false;
      await input.current?.focusComponent({ preventScroll });
    }, 200);
    // Stops a pending focus when submitting begins again or the form goes away within the 200 ms.
    return () => clearTimeout(timer);
  }, [submitting, preventScroll]);

  const submit = async () => {
    const code = input.current?.value;
    // An empty field, a running request or a second event for the same code all end here.
    if (!code || submitting || isSending.current) return;
    isSending.current = true;
    isUsed.current = true;
    // A refusal shows above the field.
    await onSubmit(code).catch(() => {});
    isSending.current = false;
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
