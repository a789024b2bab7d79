/*
 * Draws the caption, the dots and the keypad for entering an access code, but keeps no code
 * itself. A key press is turned into the next code and handed to the owner, whose new digitCode
 * comes back as a prop.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { WizardPage } from '@/shell/pages/WizardPage';
import type { WizardStepProps } from '@/shell/pages/wizard';
import { Paper } from '@/shell/ui/Paper';
import { PinCode } from '@/shell/ui/PinCode';
import { applyKey } from './accessCode';
import { NumericKeyboard } from './NumericKeyboard';
import './protect.css';

interface DigitCodeStepProps extends WizardStepProps {
  caption: string;
  digitCode: string;
  onDigitCodeChange: (code: string) => void;
}

/** Takes an access code; what becomes of it is its owner's decision. */
export const DigitCodeStep = ({
  caption,
  digitCode,
  onDigitCodeChange,
  isActive = true,
  ...step
}: DigitCodeStepProps) => {
  const { t } = useTranslation();
  // State instead of a ref: setting it renders again, so autofocusEl gets the element once it
  // exists.
  const [request, setRequest] = useState<HTMLElement | null>(null);
  const onPress = (key: string) => {
    // Keys that change nothing are not reported. With '13579' full, a further '1' gives '13579'
    // again, and without this test the owner would handle the same complete code a second time.
    const code = applyKey(digitCode, key);
    if (code !== digitCode) onDigitCodeChange(code);
  };
  return (
    <WizardPage
      {...step}
      isActive={isActive}
      secondaryTitle={t('onboarding.digitCodeStep.title')}
      secondarySubTitle={t('onboarding.digitCodeStep.subTitle')}
      // The title is that of the step before.
      autofocusEl={step.transitions ? request : undefined}
    >
      <Paper className="digit-code-card">
        <div className="digit-code">
          <p ref={setRequest} tabIndex={-1} className="vox-margin-0" aria-live="polite">
            {caption}
          </p>
          <PinCode length={DigitCodeService.DIGIT_CODE_LENGTH} pin={digitCode} />
          <NumericKeyboard isActive={isActive} onPress={onPress} />
        </div>
      </Paper>
    </WizardPage>
  );
};
