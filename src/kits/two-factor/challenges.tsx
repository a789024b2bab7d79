/*
 * Holds the two challenge screens, one for codes sent by text message or mail and one for
 * authenticator apps. Each looks up the active authenticator, sends a first challenge as soon as
 * it is there, and hands the data of the answer to the grant. The code panel's submit runs the
 * grant and then calls onSuccess. The remaining tries, read from the grant's error, decide between
 * the code panel and the panel for too many attempts.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { VoxAlert, VoxLink } from 'vox-design-system/react';
import { CancelButton } from './CancelButton';
import {
  EmailConfirmAlert,
  OobCodePanel,
  SmsConfirmAlert,
  TooManyAttemptsPanel,
  TotpCodePanel,
} from './codePanels';
import { getRemainingTries } from './model';
import { useTwoFactorTranslation } from './twoFactorTexts';
import { useActiveAuthenticator, useChallengeActiveAuthenticator, useMfaGrant } from './useTwoFactor';

export interface ChallengeProps {
  mfaToken: string;
  /**
   * Passed on to the grant as it is; may be left out.
   */
  audience?: string;
  onSuccess?: () => void;
  onCancel?: () => void;
}

/**
 * Kept outside the component, so the panel gets the same object on each render.
 */
const focusOptions = { preventScroll: true };

/** Sends the challenge once, as soon as the method is known. */
const useFirstChallenge = (challenge: () => Promise<unknown>, isReady: boolean) => {
  // Lasts as long as the screen, so isReady turning false and true again sends nothing more.
  const isSent = useRef(false);
  // An effect event calls the latest challenge function without making it a dependency, so a new
  // function on each render does not run the effect again.
  const send = useEffectEvent(() => {
    // A failure shows by the state of the request.
    challenge().catch(() => {});
  });
  useEffect(() => {
    if (!isReady || isSent.current) return;
    isSent.current = true;
    send();
  }, [isReady]);
};

/** The proof by a code that is sent by text message or mail. */
export const OobChallenge = ({ mfaToken, audience, onSuccess, onCancel }: ChallengeProps) => {
  const authenticator = useActiveAuthenticator(mfaToken);
  const [challenge, challenged] = useChallengeActiveAuthenticator(mfaToken);
  // Undefined until the challenge has been answered, and also for an answer of the otp type.
  const oobCode = challenged.data?.challengeType === 'oob' ? challenged.data.oobCode : undefined;
  const [grant, granted] = useMfaGrant(mfaToken, 'mfa_oob', oobCode, audience);
  const remainingTries = getRemainingTries(granted.error);
  // Called before the type check and the early returns below, since hooks must run in the same
  // order on each render.
  useFirstChallenge(challenge, Boolean(authenticator));

  // A missing authenticator only means that the list is not there yet; one of another type belongs
  // to the other screen and stops this one.
  if (authenticator && authenticator.authenticatorType !== 'oob') {
    throw new Error('Invalid authenticator type');
  }
  const resend = () => {
    // Clears the state of the grant before the new challenge, so remainingTries no longer comes
    // from the refused code.
    granted.reset();
    // The promise goes back to the caller: the panel for too many attempts drops a rejection here,
    // while the code panel receives the promise itself.
    return challenge();
  };
  // Also picks the waiting time: 60 seconds for a text message, 120 otherwise, the time before the
  // authenticator is known included.
  const isSms = authenticator?.authenticatorId === 'sms';
  // Only an exact 0 ends the attempts; with 2 left the code panel stays and gets the number.
  if (authenticator && remainingTries === 0) {
    return (
      <TooManyAttemptsPanel
        method={authenticator.authenticatorId}
        loading={challenged.isLoading}
        onResend={() => void resend().catch(() => {})}
        onCancel={onCancel}
      />
    );
  }
  return (
    <OobCodePanel
      // The countdown belongs to the method.
      key={authenticator?.authenticatorId}
      sending={!authenticator || challenged.isLoading}
      hasFailed={challenged.isError}
      onResend={resend}
      onCancel={onCancel}
      submitting={granted.isLoading}
      onSubmit={async (code) => {
        // Throws when the code is refused, so onSuccess is not reached and the rejection goes to
        // the panel's form.
        await grant(code);
        onSuccess?.();
      }}
      remainingTries={remainingTries}
      timerDuration={isSms ? 60 : 120}
      focusOptions={focusOptions}
      alert={
        isSms ? (
          <SmsConfirmAlert phoneNumber={authenticator.name} />
        ) : (
          <EmailConfirmAlert emailAddress={authenticator?.name} />
        )
      }
    />
  );
};

/** The proof by a code from an authenticator app. */
export const OtpChallenge = ({
  mfaToken,
  audience,
  onSuccess,
  onCancel,
  onResend,
}: ChallengeProps & { onResend?: () => void }) => {
  const { t } = useTwoFactorTranslation();
  const authenticator = useActiveAuthenticator(mfaToken);
  const [challenge, challenged] = useChallengeActiveAuthenticator(mfaToken);
  // Taken only from an answer of the otp type, so the grant does not get data of another kind.
  const reference = challenged.data?.challengeType === 'otp' ? challenged.data.reference : undefined;
  const [grant, granted] = useMfaGrant(mfaToken, 'mfa_otp', reference, audience);
  const remainingTries = getRemainingTries(granted.error);
  useFirstChallenge(challenge, Boolean(authenticator));

  if (authenticator && authenticator.authenticatorType !== 'otp') {
    throw new Error('Invalid authenticator type');
  }
  // Checked ahead of the failed challenge below, so used-up tries win when both apply. The panel
  // gets onResend as the parent gave it; this screen adds no challenge of its own there.
  if (authenticator && remainingTries === 0) {
    return (
      <TooManyAttemptsPanel
        method={authenticator.authenticatorId}
        loading={challenged.isLoading}
        onResend={onResend}
        onCancel={onCancel}
      />
    );
  }
  // A failed challenge leaves no reference for the grant, so the code field gives way to a link
  // that asks for the challenge again.
  if (challenged.isError) {
    return (
      <div className="two-factor">
        <VoxAlert type="error">
          {t('configure.failedToFetch')}
          <VoxLink slot="body" loud onVoxClick={() => void challenge().catch(() => {})}>
            {t('verify.tryAgain')}
          </VoxLink>
        </VoxAlert>
        <CancelButton onCancel={onCancel} />
      </div>
    );
  }
  // Stays disabled while the authenticator loads, while the challenge runs and while a code is
  // checked, which keeps a code from being sent before its reference is there.
  return (
    <TotpCodePanel
      submitting={!authenticator || challenged.isLoading || granted.isLoading}
      onSubmit={async (code) => {
        // As with sent codes, onSuccess runs only once the grant has been fulfilled.
        await grant(code);
        onSuccess?.();
      }}
      remainingTries={remainingTries}
      previousMethodVerified={authenticator?.active}
      onCancel={onCancel}
    />
  );
};
