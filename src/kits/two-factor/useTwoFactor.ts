import { useKitSelector } from '../core/kitStore';
import { useLoginMutation } from '../matching/qabApi';
import { useAssociateMfaMutation, useChallengeMfaMutation, useGetAuthenticatorsQuery } from './mfaApi';
import { selectAssociatingAuthenticator, selectMfaToken } from './mfaSlice';
import { selectClientId } from './oauthSlice';

export type CodeGrantType = 'mfa_oob' | 'mfa_otp';

/** The method in use; nothing while the list loads, or when there is none. */
export const useActiveAuthenticator = (token?: string) =>
  useGetAuthenticatorsQuery(token).data?.find(({ active }) => active);

/** Has the back end send a code, or tell which one it expects. */
export const useChallengeActiveAuthenticator = (mfaToken?: string | null) => {
  const clientId = useKitSelector(selectClientId);
  const authenticator = useActiveAuthenticator(mfaToken ?? undefined);
  const [request, state] = useChallengeMfaMutation();
  const challenge = async () => {
    if (!mfaToken) throw new Error('No mfaToken set');
    if (!authenticator) throw new Error('No active authenticator set');
    const { authenticatorType: challengeType, authenticatorId } = authenticator;
    return request({ clientId, mfaToken, challengeType, authenticatorId }).unwrap();
  };
  return [challenge, state] as const;
};

/** Exchanges a typed code for tokens; the data name the challenge that the code answers. */
export const useMfaGrant = (
  mfaToken: string | null | undefined,
  grantType: CodeGrantType,
  data: string | undefined,
  audience?: string,
) => {
  const clientId = useKitSelector(selectClientId);
  const [login, state] = useLoginMutation();
  const grant = async (code: string) => {
    if (!mfaToken) throw new Error('No mfaToken set');
    if (!data) throw new Error('No data set');
    const proof =
      grantType === 'mfa_oob' ? { oobCode: data, bindingCode: code } : { reference: data, otp: code };
    return login({ clientId, grantType, mfaToken, audience, ...proof }).unwrap();
  };
  return [grant, state] as const;
};

/** The same for a method being set up. */
export const useEnrollGrant = (grantType: CodeGrantType, data: string | undefined) =>
  useMfaGrant(useKitSelector(selectMfaToken), grantType, data, 'mfa');

/** Begins to set up the chosen method. */
export const useAssociateAuthenticator = () => {
  const mfaToken = useKitSelector(selectMfaToken);
  const method = useKitSelector(selectAssociatingAuthenticator);
  const authenticator = useGetAuthenticatorsQuery(undefined).data?.find(
    ({ authenticatorId }) => authenticatorId === method,
  );
  const [request, state] = useAssociateMfaMutation();
  const associate = async () => {
    if (!mfaToken) throw new Error('No mfaToken set');
    if (!authenticator) throw new Error('No active authenticator set');
    const { authenticatorType, authenticatorId } = authenticator;
    return request({
      mfaToken,
      authenticatorTypes: [authenticatorType],
      ...(authenticatorType === 'oob' && { oobChannels: [authenticatorId] }),
    }).unwrap();
  };
  return { associate, authenticator, isReady: Boolean(mfaToken && authenticator), state };
};
