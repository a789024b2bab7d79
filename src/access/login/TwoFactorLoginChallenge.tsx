import { LoginChallenge } from '@/kits/two-factor/LoginChallenge';
import { OAuthClientProvider } from '@/kits/two-factor/OAuthClientProvider';

/** The code loads only for who needs it. */
export const TwoFactorLoginChallenge = ({ mfaToken, reset }: { mfaToken: string; reset: () => void }) => (
  <OAuthClientProvider clientId="tqe">
    <LoginChallenge mfaToken={mfaToken} reset={reset} />
  </OAuthClientProvider>
);
