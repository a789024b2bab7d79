/*
 * Fetches the account of the logged-in home seeker and hands its username to the two-factor
 * settings, inside the provider of the OAuth client they work with.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useGetAccountQuery } from '@/housing/client/zoekendeEndpoints';
import { useZoekendeIdFromToken } from '@/housing/hooks/useZoekendeIdFromToken';
import { Mfa } from '@/kits/two-factor/Mfa';
import { OAuthClientProvider } from '@/kits/two-factor/OAuthClientProvider';
import type { MfaContextValue } from '@/kits/two-factor/steps/mfaContext';
import { Answer } from '@/shell/ui/Answer';

/** The two-factor settings of the account that is logged in. */
export const MultiFactorAuthentication = ({ totp }: MfaContextValue['plugin']) => {
  const zoekendeId = useZoekendeIdFromToken();
  // Without a valid session or an id, the query gets skipToken and no request is made. The id is
  // converted to a number just in the case where it is present.
  const mayAsk = useSessionIsValid() && Boolean(zoekendeId);
  const query = useGetAccountQuery(mayAsk ? { zoekendeId: Number(zoekendeId) } : skipToken);
  // Refetching a query that was never started throws, so the registry has to know when it is
  // skipped.
  useRegisterRefetch(query.refetch, !mayAsk);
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
