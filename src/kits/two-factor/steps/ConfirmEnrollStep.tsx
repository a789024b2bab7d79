/*
 * Has the chosen method set up and asks for a code to prove it. ConfirmEnrollStep sends the first
 * request and, by the answer's type, hands over to OobEnrollConfirm for sent codes or
 * OtpEnrollConfirm for an app. Both of those have their own request for a renewed set-up, whose
 * answer takes the place of the first, and a grant that submits the typed code. Failure panels are
 * checked before the code form, so the form appears when neither a failed request nor used-up
 * tries stand in the way.
 */
import { useEffect, useRef } from 'react';
import { useKitDispatch, useKitSelector } from '../../core/kitStore';
import { OobCodePanel } from '../challenge/OobCodePanel';
import { RequestFailedPanel, TooManyAttemptsPanel } from '../challenge/RetryPanel';
import { EmailConfirmAlert, SmsConfirmAlert } from '../challenge/SentCodeAlert';
import { CentredSpinner } from '../components/CentredSpinner';
import { toCodeProblem, useAssociateAuthenticator, useAuthenticators, useEnrollGrant } from '../mfaHooks';
import { cancelStep, selectAssociatingAuthenticator, selectHasFailed } from '../mfaSection';
import type { AssociateResult } from '../model';
import { useMfaContext } from './mfaContext';
import { TotpSetupPanel } from './TotpSetupPanel';

const useCancel = () => {
  const dispatch = useKitDispatch();
  return () => {
    dispatch(cancelStep());
  };
};

const durations: Record<string, number> = { sms: 60, email: 120 };

const OobEnrollConfirm = ({ oobCode }: Extract<AssociateResult, { authenticatorType: 'oob' }>) => {
  const cancel = useCancel();
  const method = useKitSelector(selectAssociatingAuthenticator);
  const authenticator = useAuthenticators().data?.find(({ authenticatorId }) => authenticatorId === method);
  const [associate, { data, isLoading: isSending, isError: hasFailed }] = useAssociateAuthenticator();
  // Codes are checked against the newest request: after a resend its oobCode replaces the one from
  // the first answer.
  const [grant, { error, isLoading, reset }] = useEnrollGrant(
    'mfa_oob',
    data?.authenticatorType === 'oob' ? data.oobCode : oobCode,
  );
  // Gone for a moment while the list is fetched anew after a finished set-up.
  if (!method || !authenticator) return <CentredSpinner />;
  if (authenticator.authenticatorType !== 'oob') throw new Error('Invalid authenticator type');

  // Resetting drops the error of the last grant, so an old problem isn't shown against a new code.
  const resend = () => {
    reset();
    return associate();
  };
  // The rejection is swallowed because isError already brings up the failure panel; uncaught, it
  // would be reported as an unhandled rejection.
  const retry = () => void resend().catch(() => {});
  const problem = toCodeProblem(error);
  if (hasFailed) return <RequestFailedPanel method={method} onRetry={retry} onCancel={cancel} />;
  if (problem.remainingTries === 0) {
    return <TooManyAttemptsPanel method={method} loading={isSending} onResend={retry} onCancel={cancel} />;
  }
  const { name } = authenticator;
  return (
    <OobCodePanel
      sending={isSending}
      onResend={resend}
      onCancel={cancel}
      submitting={isLoading}
      onSubmit={grant}
      {...problem}
      timerDuration={durations[method]}
      alert={
        (method === 'sms' && <SmsConfirmAlert phoneNumber={name} previousMethodVerified />) ||
        (method === 'email' && <EmailConfirmAlert emailAddress={name} previousMethodVerified />)
      }
    />
  );
};

const OtpEnrollConfirm = (given: Extract<AssociateResult, { authenticatorType: 'otp' }>) => {
  const cancel = useCancel();
  const { plugin } = useMfaContext();
  const [associate, { data, isLoading: isRenewing, isError: hasFailed }] = useAssociateAuthenticator();
  // Taken from one answer as a set, so a renewed picture is never paired with the old reference.
  const { barcodeUri, secret, reference } = data?.authenticatorType === 'otp' ? data : given;
  const [grant, { error, isLoading, reset }] = useEnrollGrant('mfa_otp', reference);
  const problem = toCodeProblem(error);
  const renew = () => {
    reset();
    associate().catch(() => {});
  };
  if (hasFailed) return <RequestFailedPanel method="totp" onRetry={renew} onCancel={cancel} />;
  if (problem.remainingTries === 0) {
    return <TooManyAttemptsPanel method="totp" loading={isRenewing} onResend={renew} onCancel={cancel} />;
  }
  return (
    <TotpSetupPanel
      description={plugin.totp?.description}
      qr={barcodeUri}
      secret={secret}
      onCancel={cancel}
      submitting={isLoading}
      onSubmit={grant}
      {...problem}
    />
  );
};

/** Sets the chosen method up, and asks for a code that proves it works. */
export const ConfirmEnrollStep = () => {
  const cancel = useCancel();
  const hasFailed = useKitSelector(selectHasFailed);
  const [associate, { data, isReady }] = useAssociateAuthenticator();

  // The effect has no dependency list and runs after every render, so this ref is what keeps the
  // request to one. It's set before the call, as a render may come while the request is under way.
  const isSent = useRef(false);
  useEffect(() => {
    // After a failure only the user starts again.
    if (!isReady || hasFailed || isSent.current) return;
    isSent.current = true;
    associate().catch(() => {});
  });

  if (data?.authenticatorType === 'oob') return <OobEnrollConfirm {...data} />;
  if (data) return <OtpEnrollConfirm {...data} />;
  return hasFailed ? <RequestFailedPanel onCancel={cancel} /> : <CentredSpinner />;
};
