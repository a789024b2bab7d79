import { skipToken } from '@reduxjs/toolkit/query';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useGetAccountQuery } from '@/housing/client/zoekendeEndpoints';
import { useZoekendeIdFromToken } from '@/housing/hooks/useZoekendeIdFromToken';
import { Mfa } from '@/kits/two-factor/Mfa';
import { OAuthClientProvider } from '@/kits/two-factor/OAuthClientProvider';
import type { MfaContextValue } from '@/kits/two-factor/steps/mfaContext';
import { LoadingError } from '@/shell/frame/LoadingError';

type Settings = MfaContextValue['plugin'];

const AccountSettings = ({ zoekendeId, totp }: Settings & { zoekendeId: string }) => {
  const isUnlocked = useSessionIsValid();
  const {
    data: account,
    isError,
    refetch,
  } = useGetAccountQuery(isUnlocked ? { zoekendeId: Number(zoekendeId) } : skipToken);
  useRegisterRefetch(refetch, !isUnlocked);

  if (isError) return <LoadingError />;
  if (!account) return null;
  return (
    <OAuthClientProvider clientId="tqe">
      <Mfa username={account.username} plugin={{ totp }} />
    </OAuthClientProvider>
  );
};

/** The two-factor settings of the account that is logged in. */
export const MultiFactorAuthentication = ({ totp }: Settings) => {
  const zoekendeId = useZoekendeIdFromToken();
  // The page outlives a logout: the next user starts with settings of their own.
  return zoekendeId && <AccountSettings key={zoekendeId} zoekendeId={zoekendeId} totp={totp} />;
};
