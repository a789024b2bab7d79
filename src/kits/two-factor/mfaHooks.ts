import { useKitSelector } from '../core/kitStore';
import { isInvalidMfaError, type LoginGrantRequest } from '../matching/loginGrant';
import { selectAccessToken, selectUseCookies } from '../matching/matchingAuth';
import { useLoginMutation } from '../matching/qabApi';
import { mfaApi } from './mfaApi';
import { selectAssociatingAuthenticator, selectMfaToken } from './mfaSection';
import { findActive } from './model';
import { selectClientId } from './oauthSection';

type CodeGrantType = 'mfa_oob' | 'mfa_otp';

/** The account's methods. Nothing is asked while nobody is there to ask for. */
export const useAuthenticators = (token?: string, options?: { refetchOnMountOrArgChange: boolean }) => {
  const accessToken = useKitSelector(selectAccessToken);
  const useCookies = useKitSelector(selectUseCookies);
  const { isError } = mfaApi.endpoints.getAuthenticators.useQueryState(token);
  return mfaApi.useGetAuthenticatorsQuery(token, {
    skip: !token && !accessToken && !useCookies,
    // An older list doesn't make up for a failure.
    refetchOnReconnect: isError,
    ...options,
  });
};

export const useActiveAuthenticator = (token?: string) => findActive(useAuthenticators(token).data);

/** The tries left after a wrong code; nothing when no code was refused. */
export const getRemainingTries = (error: unknown) => {
  const refusal = (error as { data?: unknown } | undefined)?.data;
  if (!isInvalidMfaError(refusal)) return undefined;
  return Number.parseInt(refusal.rateLimitRemaining ?? '', 10) || 0;
};

/** What to say of a code that was sent: the tries left, or that nobody checked it. */
export const toCodeProblem = (error: unknown) => {
  const remainingTries = getRemainingTries(error);
  return { remainingTries, hasFailed: Boolean(error) && remainingTries === undefined };
};

/** Has a code sent, or asked of the authenticator app. */
export const useChallengeActiveAuthenticator = (mfaToken: string | null) => {
  const clientId = useKitSelector(selectClientId);
  const active = useActiveAuthenticator(mfaToken ?? undefined);
  const [send, state] = mfaApi.useChallengeMfaMutation();
  const challenge = async () => {
    if (!mfaToken) throw new Error('No mfaToken set');
    if (!active) throw new Error('No active authenticator set');
    const { authenticatorType: challengeType, authenticatorId } = active;
    return send({ clientId, mfaToken, challengeType, authenticatorId }).unwrap();
  };
  return [challenge, state] as const;
};

const toCodeGrant = (grantType: CodeGrantType, challengeData: string, code: string): LoginGrantRequest =>
  grantType === 'mfa_oob'
    ? { grantType, oobCode: challengeData, bindingCode: code }
    : { grantType, reference: challengeData, otp: code };

interface CodeGrant {
  mfaToken: string | null;
  grantType: CodeGrantType;
  /** What the challenge has answered. */
  challengeData: string | undefined;
  audience?: string;
}

/** Exchanges the typed code for tokens. */
export const useMfaGrant = ({ mfaToken, grantType, challengeData, audience }: CodeGrant) => {
  const clientId = useKitSelector(selectClientId);
  const [login, state] = useLoginMutation();
  const grant = async (code: string) => {
    if (!mfaToken) throw new Error('No mfaToken set');
    if (!challengeData) throw new Error('No data set');
    return login({ clientId, mfaToken, audience, ...toCodeGrant(grantType, challengeData, code) }).unwrap();
  };
  return [grant, state] as const;
};

/** Exchanges the typed code for the end of the set-up. A refused code shows in the state. */
export const useEnrollGrant = (grantType: CodeGrantType, challengeData: string | undefined) => {
  const clientId = useKitSelector(selectClientId);
  const mfaToken = useKitSelector(selectMfaToken);
  const [login, state] = useLoginMutation();
  const grant = async (code: string) => {
    if (!mfaToken) throw new Error('No mfaToken set');
    if (!challengeData) throw new Error('No data set');
    await login({ clientId, mfaToken, audience: 'mfa', ...toCodeGrant(grantType, challengeData, code) });
  };
  return [grant, state] as const;
};

/** Asks for the set-up of the chosen method. */
export const useAssociateAuthenticator = () => {
  const mfaToken = useKitSelector(selectMfaToken);
  const method = useKitSelector(selectAssociatingAuthenticator);
  const authenticator = useAuthenticators().data?.find(({ authenticatorId }) => authenticatorId === method);
  const [send, state] = mfaApi.useAssociateMfaMutation();
  const associate = async () => {
    if (!mfaToken) throw new Error('No mfaToken set');
    if (!authenticator) throw new Error('No active authenticator set');
    const { authenticatorType, authenticatorId } = authenticator;
    return send({
      mfaToken,
      authenticatorTypes: [authenticatorType],
      ...(authenticatorType === 'oob' && { oobChannels: [authenticatorId] }),
    }).unwrap();
  };
  return [associate, { ...state, isReady: Boolean(mfaToken && authenticator) }] as const;
};

/** The password check before the second factor may be changed. */
export const useConfirmAccessGrant = () => {
  const clientId = useKitSelector(selectClientId);
  const [login, state] = useLoginMutation();
  const grant = (username: string, password: string) =>
    login({
      grantType: 'password',
      clientId,
      username,
      password,
      scope: 'mfa enroll read:authenticators remove:authenticators',
      audience: 'mfa',
    });
  return [grant, state] as const;
};
