/*
 * Runs the second step of a login. It dispatches forgetUser first, and only then mounts the part
 * that loads the authenticators for the token and picks the challenge by the type of the active
 * one. The same dispatch goes out again when the token changes or the screen goes away.
 */
import { useEffect, useState } from 'react';
import { forgetUser, useKitDispatch } from '../core/kitStore';
import { OobChallenge } from './challenge/OobChallenge';
import { OtpChallenge } from './challenge/OtpChallenge';
import { RequestFailedPanel } from './challenge/RetryPanel';
import { CentredSpinner } from './components/CentredSpinner';
import { useAuthenticators } from './mfaHooks';
import { findActive } from './model';

interface Props {
  /** Stands for the login that waits for its second step. */
  mfaToken: string;
  onSuccess?: () => void;
  /** Gives up this login. */
  reset?: () => void;
}

const Challenge = ({ mfaToken, onSuccess, reset }: Props) => {
  const { data, isError, isFetching, refetch } = useAuthenticators(mfaToken);
  const active = findActive(data);
  const props = { mfaToken, onSuccess, onCancel: reset };
  // An error alone does not take a running challenge away: the failure panel shows only while no
  // active authenticator is known.
  if (!active && isError) {
    return <RequestFailedPanel loading={isFetching} onRetry={() => void refetch()} onCancel={reset} />;
  }
  switch (active?.authenticatorType) {
    case undefined:
      return <CentredSpinner />;
    case 'oob':
      return <OobChallenge {...props} />;
    case 'otp':
      return <OtpChallenge {...props} />;
    default:
      throw new Error('Invalid authenticator type given');
  }
};

/** The second step of a login. Each login starts afresh: the last one may have been another user's. */
export const LoginChallenge = (props: Props) => {
  const { mfaToken } = props;
  const dispatch = useKitDispatch();
  const [cleanFor, setCleanFor] = useState<string>();
  useEffect(() => {
    dispatch(forgetUser());
    setCleanFor(mfaToken);
    return () => {
      dispatch(forgetUser());
    };
  }, [dispatch, mfaToken]);
  // When the token changes from A to B, cleanFor still holds A in this render, so the spinner
  // replaces A's challenge until the effect has run for B.
  return cleanFor === mfaToken ? <Challenge key={mfaToken} {...props} /> : <CentredSpinner />;
};
