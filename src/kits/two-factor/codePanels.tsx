/*
 * Renders the screens where a user types a second-factor code, the notices above them, and the
 * screen for when the attempts have run out. The caller holds the request state and passes it in
 * as flags and callbacks; whatever a panel doesn't use itself goes on to `SecurityCodeForm`. The
 * one piece of state kept here is the countdown that hides the link for a new code until it
 * reaches zero.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { VoxAlert, VoxCard, VoxIcon, VoxLink } from 'vox-design-system/react';
import { CancelButton } from './CancelButton';
import { KitMarkup } from './KitMarkup';
import type { MfaMethod } from './model';
import { SecurityCodeForm, type SecurityCodeFormProps } from './SecurityCodeForm';
import { Spinner } from './Spinner';
import { useTwoFactorTranslation } from './twoFactorTexts';
import './two-factor.css';

interface ConfirmAlertProps {
  /** Another method has already confirmed who the user is. */
  previousMethodVerified?: boolean;
}

const ConfirmAlert = ({ title, body }: { title: string; body: string }) => (
  <VoxAlert type="info">
    {title}
    <KitMarkup slot="body" html={body} />
  </VoxAlert>
);

/**
 * With an earlier method confirmed, the methods share one title; otherwise each has its own, such
 * as `verify.sms.confirmMessageTitle`.
 */
const useTitle = (method: MfaMethod, previousMethodVerified?: boolean) => {
  const { t } = useTwoFactorTranslation();
  return t(previousMethodVerified ? 'verify.confirmMessageTitle' : `verify.${method}.confirmMessageTitle`);
};

export const SmsConfirmAlert = ({
  phoneNumber = '',
  previousMethodVerified,
}: ConfirmAlertProps & { phoneNumber?: string }) => {
  const { t } = useTwoFactorTranslation();
  const title = useTitle('sms', previousMethodVerified);
  // The number is filled in before the text reaches `KitMarkup`, so it is treated as part of the
  // HTML.
  return <ConfirmAlert title={title} body={t('verify.sms.confirmMessageBody', { phoneNumber })} />;
};

export const EmailConfirmAlert = ({
  emailAddress = '',
  previousMethodVerified,
}: ConfirmAlertProps & { emailAddress?: string }) => {
  const { t } = useTwoFactorTranslation();
  const title = useTitle('email', previousMethodVerified);
  return <ConfirmAlert title={title} body={t('verify.email.confirmMessageBody', { emailAddress })} />;
};

/**
 * Counts down in seconds and returns the function that starts over. A duration of 3 gives 3, 2, 1,
 * 0 and then stands still; 0 never starts a timer.
 */
const useCountdown = (duration: number) => {
  const [seconds, setSeconds] = useState(duration);
  const isRunning = seconds > 0;
  // The effect depends on `isRunning`, not on `seconds`, so one interval serves a whole run
  // instead of a new one each second. Reaching zero or unmounting clears it, and a restart from
  // zero flips `isRunning` and makes the next one.
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setSeconds((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return [seconds, () => setSeconds(duration)] as const;
};

interface OobCodePanelProps extends SecurityCodeFormProps {
  sending?: boolean;
  /** No code is on its way: a new one can be asked for at once. */
  hasFailed?: boolean;
  /**
   * Must settle with the request: resolving restarts the countdown, rejecting leaves it as it is.
   */
  onResend: () => Promise<unknown>;
  onCancel?: () => void;
  /** Seconds until a new code can be asked for. */
  timerDuration?: number;
  alert?: ReactNode;
}

/** For a code that was sent. */
export const OobCodePanel = ({
  sending = false,
  hasFailed = false,
  onResend,
  onCancel,
  timerDuration = 0,
  alert,
  ...form
}: OobCodePanelProps) => {
  const { t } = useTwoFactorTranslation();
  // Called before the early return for `sending`, as hooks must run in the same order on each
  // render. The countdown therefore lives on while the spinner is shown.
  const [seconds, restart] = useCountdown(timerDuration);
  if (sending) return <Spinner />;

  const resend = () => {
    // The empty handler keeps a failed request from becoming an unhandled rejection; the failure
    // reaches the user through `hasFailed`.
    onResend().then(restart, () => {});
  };
  const resendLink = (
    <VoxLink loud onVoxClick={resend}>
      {t('verify.sendNewCode')}
    </VoxLink>
  );
  // Takes the place of the code form and ignores the countdown, so the link is there even with
  // seconds left.
  if (hasFailed) {
    return (
      <div className="two-factor">
        <VoxAlert type="error">
          {t('configure.failedToFetch')}
          <div slot="body">{resendLink}</div>
        </VoxAlert>
        <CancelButton onCancel={onCancel} />
      </div>
    );
  }
  return (
    <div className="two-factor">
      {alert}
      <VoxCard>
        <div className="two-factor__column">
          <SecurityCodeForm {...form} />
          {seconds > 0 ? (
            <span className="two-factor__timer">
              <VoxIcon library="fa-regular" name="timer" size={4} />
              {t('verify.countDown', { countDown: seconds })}
            </span>
          ) : (
            resendLink
          )}
        </div>
      </VoxCard>
      <CancelButton onCancel={onCancel} />
    </div>
  );
};

interface TotpCodePanelProps extends SecurityCodeFormProps, ConfirmAlertProps {
  onCancel?: () => void;
}

/** For a code from an authenticator app. */
export const TotpCodePanel = ({ onCancel, previousMethodVerified, ...form }: TotpCodePanelProps) => {
  const { t } = useTwoFactorTranslation();
  const title = useTitle('totp', previousMethodVerified);
  return (
    <div className="two-factor">
      <ConfirmAlert title={title} body={t('verify.totp.confirmMessageBody')} />
      <VoxCard>
        <div className="two-factor__column">
          <SecurityCodeForm {...form} />
        </div>
      </VoxCard>
      <CancelButton onCancel={onCancel} />
    </div>
  );
};

interface TooManyAttemptsPanelProps {
  method: MfaMethod;
  loading?: boolean;
  onResend?: () => void;
  onCancel?: () => void;
}

/**
 * Without `onResend` both the explanation and the link are left out, and just the error and the
 * cancel button remain. An authenticator app has no code to send, so for `totp` the link says to
 * try again.
 */
export const TooManyAttemptsPanel = ({
  method,
  loading = false,
  onResend,
  onCancel,
}: TooManyAttemptsPanelProps) => {
  const { t } = useTwoFactorTranslation();
  if (loading) return <Spinner />;
  return (
    <div className="two-factor">
      <VoxCard>
        <VoxAlert type="error" className="vox-width-full">
          {t('errors.TwoFactorTooManyAttempts')}
          {onResend && <span slot="body">{t(`errors.${method}.TwoFactorTooManyAttempts-description`)}</span>}
        </VoxAlert>
        {onResend && (
          <VoxLink loud className="vox-margin-top-4" onVoxClick={() => onResend()}>
            {t(method === 'totp' ? 'verify.tryAgain' : 'verify.sendNewCode')}
          </VoxLink>
        )}
      </VoxCard>
      <CancelButton onCancel={onCancel} />
    </div>
  );
};
