/*
 * Puts the code form under a notice, followed by either a countdown or a link that asks for a new
 * code. While a code is being sent, a spinner takes the place of everything.
 */
import type { ReactNode } from 'react';
import { VoxIcon, VoxLink } from 'vox-design-system/react';
import { CentredSpinner } from '../components/CentredSpinner';
import { StepLayout } from '../components/StepLayout';
import { useTwoFactorTranslation } from '../texts/useTwoFactorTranslation';
import { SecurityCodeForm, type SecurityCodeFormProps } from './SecurityCodeForm';
import { useCountdown } from './useCountdown';

interface Props extends SecurityCodeFormProps {
  sending?: boolean;
  /**
   * Has to reject when sending fails: only a fulfilled promise restarts the countdown, and after a
   * rejection the link stays usable.
   */
  onResend: () => Promise<unknown>;
  onCancel?: () => void;
  /** Seconds until a new code may be asked for. */
  timerDuration?: number;
  /** Says where the code went. */
  alert?: ReactNode;
}

/** For a code that was sent to the user. */
export const OobCodePanel = ({
  sending = false,
  onResend,
  onCancel,
  timerDuration = 0,
  alert,
  ...form
}: Props) => {
  const { t } = useTwoFactorTranslation();
  // Stands before the early return, so the countdown starts on mount and keeps running behind the
  // spinner. With a duration of 60 the link appears after a minute, with 0 at once.
  const [secondsLeft, restart] = useCountdown(timerDuration);
  if (sending) return <CentredSpinner />;
  return (
    <StepLayout notice={alert} onCancel={onCancel}>
      <SecurityCodeForm {...form} />
      {secondsLeft > 0 ? (
        <div className="two-factor__countdown">
          <VoxIcon library="fa-regular" name="timer" size={4} />
          <span>{t('verify.countDown', { countDown: secondsLeft })}</span>
        </div>
      ) : (
        <VoxLink loud onVoxClick={() => void onResend().then(restart, () => {})}>
          {t('verify.sendNewCode')}
        </VoxLink>
      )}
    </StepLayout>
  );
};
