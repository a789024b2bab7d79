import { useEffect, useEffectEvent, useRef } from 'react';
import { useKitDispatch } from '../../core/kitStore';
import { EmailConfirmAlert, OobCodePanel, SmsConfirmAlert, TooManyAttemptsPanel } from '../codePanels';
import { useMfaContext } from '../mfaContext';
import { cancelStep } from '../mfaSlice';
import { type AssociateResult, getRemainingTries } from '../model';
import { Spinner } from '../Spinner';
import { useAssociateAuthenticator, useEnrollGrant } from '../useTwoFactor';
import { FailedStep } from './FailedStep';
import { TotpSetupPanel } from './TotpSetupPanel';

type Association<Type> = Extract<AssociateResult, { authenticatorType: Type }>;

/** Sets a sent code up as the new method. */
const OobEnrollConfirm = (given: Association<'oob'>) => {
  const dispatch = useKitDispatch();
  const { associate, authenticator, state } = useAssociateAuthenticator();
  const latest = state.data?.authenticatorType === 'oob' ? state.data : given;
  const [grant, granted] = useEnrollGrant('mfa_oob', latest.oobCode);
  const remainingTries = getRemainingTries(granted.error);
  if (!authenticator) return <Spinner />;
  if (authenticator.authenticatorType !== 'oob') throw new Error('Invalid authenticator type');

  const { authenticatorId: method, name } = authenticator;
  const cancel = () => void dispatch(cancelStep());
  const resend = () => {
    granted.reset();
    return associate();
  };
  if (remainingTries === 0) {
    return (
      <TooManyAttemptsPanel
        method={method}
        loading={state.isLoading}
        onResend={() => void resend().catch(() => {})}
        onCancel={cancel}
      />
    );
  }
  const notices = {
    sms: { timerDuration: 60, alert: <SmsConfirmAlert phoneNumber={name} previousMethodVerified /> },
    email: { timerDuration: 120, alert: <EmailConfirmAlert emailAddress={name} previousMethodVerified /> },
    totp: {},
  };
  return (
    <OobCodePanel
      sending={state.isLoading}
      hasFailed={state.isError}
      onResend={resend}
      onCancel={cancel}
      submitting={granted.isLoading}
      onSubmit={grant}
      remainingTries={remainingTries}
      {...notices[method]}
    />
  );
};

/** Sets an authenticator app up as the new method. */
const OtpEnrollConfirm = (given: Association<'otp'>) => {
  const dispatch = useKitDispatch();
  const { plugin } = useMfaContext();
  const { associate, state } = useAssociateAuthenticator();
  const latest = state.data?.authenticatorType === 'otp' ? state.data : given;
  const [grant, granted] = useEnrollGrant('mfa_otp', latest.reference);
  const remainingTries = getRemainingTries(granted.error);
  const cancel = () => void dispatch(cancelStep());

  if (remainingTries === 0) {
    return (
      <TooManyAttemptsPanel
        method="totp"
        loading={state.isLoading}
        onResend={() => {
          granted.reset();
          associate().catch(() => {});
        }}
        onCancel={cancel}
      />
    );
  }
  return (
    <TotpSetupPanel
      description={plugin.totp?.description}
      qr={latest.barcodeUri}
      secret={latest.secret}
      onCancel={cancel}
      submitting={granted.isLoading}
      onSubmit={grant}
      remainingTries={remainingTries}
    />
  );
};

/** Begins to set up the chosen method, and ends with its first code. */
export const ConfirmEnrollStep = () => {
  const { associate, isReady, state } = useAssociateAuthenticator();
  const isSent = useRef(false);
  const send = useEffectEvent(() => {
    associate().catch(() => {});
  });
  useEffect(() => {
    if (!isReady || isSent.current) return;
    isSent.current = true;
    send();
  }, [isReady]);

  if (state.isError) return <FailedStep />;
  if (!state.data) return <Spinner />;
  return state.data.authenticatorType === 'oob' ? (
    <OobEnrollConfirm {...state.data} />
  ) : (
    <OtpEnrollConfirm {...state.data} />
  );
};
