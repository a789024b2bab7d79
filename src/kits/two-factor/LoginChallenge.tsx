import { useEffect, useState } from 'react';
import { forgetUser, useKitDispatch } from '../core/kitStore';
import { OobChallenge, OtpChallenge } from './challenges';
import { Spinner } from './Spinner';
import { useActiveAuthenticator } from './useTwoFactor';

interface LoginChallengeProps {
  /** Stands for the login that waits for its second proof. */
  mfaToken: string;
  onSuccess?: () => void;
  /** Gives the login up. */
  reset?: () => void;
}

const ActiveChallenge = ({ mfaToken, onSuccess, reset }: LoginChallengeProps) => {
  const type = useActiveAuthenticator(mfaToken)?.authenticatorType;
  if (!type) return <Spinner />;
  if (type === 'oob') return <OobChallenge mfaToken={mfaToken} onSuccess={onSuccess} onCancel={reset} />;
  if (type === 'otp') return <OtpChallenge mfaToken={mfaToken} onSuccess={onSuccess} onCancel={reset} />;
  throw new Error('Invalid authenticator type given');
};

/** The second step of a login. */
export const LoginChallenge = (props: LoginChallengeProps) => {
  const dispatch = useKitDispatch();
  const { mfaToken } = props;
  const [readyFor, setReadyFor] = useState<string>();

  // Another login may have left its user's methods behind.
  useEffect(() => {
    dispatch(forgetUser());
    setReadyFor(mfaToken);
  }, [dispatch, mfaToken]);

  return readyFor === mfaToken ? <ActiveChallenge key={mfaToken} {...props} /> : <Spinner />;
};
