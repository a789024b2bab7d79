/*
 * Connects the shared challenge hook to the panel for authenticator app codes, with separate
 * panels for a failed challenge and for used-up tries.
 */
import { RequestFailedPanel, TooManyAttemptsPanel } from './RetryPanel';
import { TotpCodePanel } from './TotpCodePanel';
import { type ChallengeProps, useCodeChallenge } from './useCodeChallenge';

interface Props extends ChallengeProps {
  /** What "try again" does in place of a new challenge. */
  onResend?: () => void;
}

/** Asks for the code of the user's authenticator app, and checks it. */
export const OtpChallenge = ({ onResend, ...props }: Props) => {
  const { active, isChallenging, hasFailed, isChecking, problem, resend, submit } = useCodeChallenge(
    'otp',
    props,
  );
  const { onCancel } = props;
  const retry = () => void resend().catch(() => {});

  // Waits for the active entry, because the panel takes its id as the method.
  if (active && hasFailed) {
    return <RequestFailedPanel method={active.authenticatorId} onRetry={retry} onCancel={onCancel} />;
  }
  // With an onResend from the parent the panel calls that and shows its description; without one
  // it starts a new challenge and hides the description.
  if (active && problem.remainingTries === 0) {
    return (
      <TooManyAttemptsPanel
        method={active.authenticatorId}
        loading={isChallenging}
        onResend={onResend ?? retry}
        hideDescription={!onResend}
        onCancel={onCancel}
      />
    );
  }
  // The form stays disabled until the challenge has been answered, so no code goes out ahead of
  // it.
  return (
    <TotpCodePanel
      submitting={!active || isChallenging || isChecking}
      onSubmit={submit}
      {...problem}
      previousMethodVerified={active?.active}
      onCancel={onCancel}
    />
  );
};
