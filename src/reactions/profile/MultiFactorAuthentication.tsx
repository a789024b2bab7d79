import { skipToken } from '@reduxjs/toolkit/query';
import { useGetAccountQuery } from '@/housing/client/zoekendeEndpoints';
import { useZoekendeIdFromToken } from '@/housing/hooks/useZoekendeIdFromToken';
import { useRegisterRefetch } from '@/kits/refetch/refetchRegistry';
import { Mfa } from '@/kits/two-factor/Mfa';
import { OAuthClientProvider } from '@/kits/two-factor/OAuthClientProvider';
import type { MfaContextValue } from '@/kits/two-factor/steps/mfaContext';
import { LoadingError } from '@/shell/frame/LoadingError';

/** The two-factor settings of the account that is logged in. */
export const MultiFactorAuthentication = ({ totp }: MfaContextValue['plugin']) => {
  const zoekendeId = useZoekendeIdFromToken();
  const {
    data: account,
    isError,
    refetch,
  } = useGetAccountQuery(zoekendeId ? { zoekendeId: Number(zoekendeId) } : skipToken);
  useRegisterRefetch(refetch, !zoekendeId);

  if (isError) return <LoadingError />;
  if (!account) return null;
  return (
    <OAuthClientProvider clientId="tqe">
      <Mfa username={account.username} plugin={{ totp }} />
    </OAuthClientProvider>
  );
};
