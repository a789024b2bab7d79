/*
 * Reads the proof token from the store and the type of the active authenticator, then shows the
 * challenge that fits that type.
 */
import { useKitDispatch, useKitSelector } from '../../core/kitStore';
import { OobChallenge } from '../challenge/OobChallenge';
import { OtpChallenge } from '../challenge/OtpChallenge';
import { useActiveAuthenticator } from '../mfaHooks';
import { cancelStep, selectMfaToken } from '../mfaSection';

/** Checks the method in use before it may be changed. */
export const ChallengeStep = () => {
  const dispatch = useKitDispatch();
  const mfaToken = useKitSelector(selectMfaToken);
  const type = useActiveAuthenticator()?.authenticatorType;
  const cancel = () => {
    dispatch(cancelStep());
  };
  if (!mfaToken || !type) return null;
  const props = { mfaToken, audience: 'mfa', onCancel: cancel };
  // An app code can't be sent again, so for that type onResend does the same as cancelling.
  return type === 'oob' ? <OobChallenge {...props} /> : <OtpChallenge {...props} onResend={cancel} />;
};
