/*
 * Connects the shared challenge hook to the panel for a code sent by text message or mail.
 * Depending on the state of the hook it shows a failed request, too many attempts, or the code
 * panel with the countdown.
 */
import { OobCodePanel } from './OobCodePanel';
import { RequestFailedPanel, TooManyAttemptsPanel } from './RetryPanel';
import { EmailConfirmAlert, SmsConfirmAlert } from './SentCodeAlert';
import { type ChallengeProps, useCodeChallenge } from './useCodeChallenge';

const focusOptions = { preventScroll: true };

/** Has a code sent to the user, and checks it. */
export const OobChallenge = (props: ChallengeProps) => {
  const { active, isChallenging, hasFailed, isChecking, problem, resend, submit } = useCodeChallenge(
    'oob',
    props,
  );
  const { onCancel } = props;
  const method = active?.authenticatorId;
  // Only an oob entry is read for its name; until it is known the name is empty and the panel
  // below shows its spinner.
  const name = active?.authenticatorType === 'oob' ? active.name : '';
  // The rejection is dropped here because hasFailed already brings the failure to the screen.
  const retry = () => void resend().catch(() => {});

  if (method && hasFailed) {
    return <RequestFailedPanel method={method} onRetry={retry} onCancel={onCancel} />;
  }
  // Strictly 0: an undefined count goes on to the code panel, which shows no alert for it.
  if (method && problem.remainingTries === 0) {
    return (
      <TooManyAttemptsPanel method={method} loading={isChallenging} onResend={retry} onCancel={onCancel} />
    );
  }
  return (
    <OobCodePanel
      // The countdown depends on the method.
      key={method}
      sending={!active || isChallenging}
      onResend={resend}
      onCancel={onCancel}
      submitting={isChecking}
      onSubmit={submit}
      {...problem}
      timerDuration={method === 'sms' ? 60 : 120}
      alert={
        method === 'sms' ? <SmsConfirmAlert phoneNumber={name} /> : <EmailConfirmAlert emailAddress={name} />
      }
      focusOptions={focusOptions}
    />
  );
};
