import { skipToken } from '@reduxjs/toolkit/query';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useGetAccountQuery } from '@/housing/client/zoekendeEndpoints';
import { useZoekendeIdFromToken } from '@/housing/hooks/useZoekendeIdFromToken';
import { Mfa } from '@/kits/two-factor/Mfa';
import { OAuthClientProvider } from '@/kits/two-factor/OAuthClientProvider';
import type { MfaContextValue } from '@/kits/two-factor/steps/mfaContext';
import { Answer } from '@/shell/ui/Answer';

type Settings = MfaContextValue['plugin'];

const AccountSettings = ({ zoekendeId, totp }: Settings & { zoekendeId: string }) => {
  const isUnlocked = useSessionIsValid();
  const query = useGetAccountQuery(isUnlocked ? { zoekendeId: Number(zoekendeId) } : skipToken);
  useRegisterRefetch(query.refetch, !isUnlocked);
  return (
    <Answer query={query} skeleton={null}>
      {({ username }) => (
        <OAuthClientProvider clientId="tqe">
          <Mfa username={username} plugin={{ totp }} />
        </OAuthClientProvider>
      )}
    </Answer>
  );
};

/** The two-factor settings of the account that is logged in. */
export const MultiFactorAuthentication = ({ totp }: Settings) => {
  const zoekendeId = useZoekendeIdFromToken();
  // The page outlives a logout: the next user starts with settings of their own.
  return zoekendeId && <AccountSettings key={zoekendeId} zoekendeId={zoekendeId} totp={totp} />;
};
