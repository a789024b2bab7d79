import { useKitDispatch, useKitSelector } from '../../core/kitStore';
import { OobChallenge, OtpChallenge } from '../challenges';
import { cancelStep, selectMfaToken } from '../mfaSlice';
import { useActiveAuthenticator } from '../useTwoFactor';

/** The proof by the method in use, before it is changed or removed. */
export const ChallengeStep = () => {
  const dispatch = useKitDispatch();
  const type = useActiveAuthenticator()?.authenticatorType;
  const mfaToken = useKitSelector(selectMfaToken);
  if (!mfaToken) return null;
  const back = () => void dispatch(cancelStep());
  const challenge = { mfaToken, audience: 'mfa', onCancel: back };
  if (type === 'oob') return <OobChallenge {...challenge} />;
  return type === 'otp' ? <OtpChallenge {...challenge} onResend={back} /> : null;
};
