/*
 * Holds the request logic that the challenge screens for sent codes and app codes share. It finds
 * the active authenticator, starts a challenge once it is known, and feeds the result of that
 * challenge into the grant that checks the code. The screens get the states of both requests and
 * two actions, resend and submit.
 */
import { useEffect, useRef } from 'react';
import {
  toCodeProblem,
  useActiveAuthenticator,
  useChallengeActiveAuthenticator,
  useMfaGrant,
} from '../mfaHooks';
import type { AuthenticatorType, ChallengeResult } from '../model';

export interface ChallengeProps {
  mfaToken: string;
  /** What the code gives access to; nothing for a login. */
  audience?: string;
  onSuccess?: () => void;
  onCancel?: () => void;
}

const getChallengeData = (type: AuthenticatorType, result: ChallengeResult | undefined) => {
  // A result of the other type yields undefined, so an oobCode never reaches an otp grant or the
  // reverse.
  if (result?.challengeType !== type) return undefined;
  return result.challengeType === 'oob' ? result.oobCode : result.reference;
};

/** One challenge when the screen shows, more when asked for, and the exchange of the code. */
export const useCodeChallenge = (
  type: AuthenticatorType,
  { mfaToken, audience, onSuccess }: ChallengeProps,
) => {
  const active = useActiveAuthenticator(mfaToken);
  if (active && active.authenticatorType !== type) throw new Error('Invalid authenticator type');

  const [challenge, { data, isLoading: isChallenging, isError: hasFailed }] =
    useChallengeActiveAuthenticator(mfaToken);
  const [grant, { error, isLoading: isChecking, reset }] = useMfaGrant({
    mfaToken,
    audience,
    grantType: type === 'oob' ? 'mfa_oob' : 'mfa_otp',
    challengeData: getChallengeData(type, data),
  });

  const isSent = useRef(false);
  // Without a dependency list this runs after each render until the authenticator has arrived; the
  // ref then keeps it to a single automatic challenge.
  useEffect(() => {
    if (!active || isSent.current) return;
    isSent.current = true;
    // A failure shows in the state.
    challenge().catch(() => {});
  });

  return {
    active,
    isChallenging,
    hasFailed,
    isChecking,
    problem: toCodeProblem(error),
    resend: () => {
      // Reset first, so the verdict on the old code does not stand beside the new challenge.
      reset();
      return challenge();
    },
    submit: async (code: string) => {
      // A rejected grant skips onSuccess and passes on to the form, which catches it.
      await grant(code);
      onSuccess?.();
    },
  };
};
