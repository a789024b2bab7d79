import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { TokenPair } from './authenticationService';
import { useLogoutHandler } from './useLogoutHandler';

interface LoginFunctions {
  /** Gives tokens, or what the second step of the login needs. */
  login: (username: string, password: string) => Promise<TokenPair | { mfaToken: string }>;
  /** Asks for a link that opens the address with the user logged in; none without a login. */
  requestLoginLink: (url: string) => { unwrap(): Promise<string | undefined> };
}

type Authentication = LoginFunctions & Omit<ReturnType<typeof useLogoutHandler>, 'isRunning'>;

const AuthenticationContext = createContext<Authentication | undefined>(undefined);

/** All that a user opens stands below this: a logout takes it away, and the next one finds it made anew. */
export const AuthenticationProvider = ({
  login,
  requestLoginLink,
  children,
}: LoginFunctions & { children: ReactNode }) => {
  const { isRunning, registerBeforeLogoutCallback, registerAfterLogoutCallback } = useLogoutHandler();
  const authentication = useMemo(
    () => ({ login, requestLoginLink, registerBeforeLogoutCallback, registerAfterLogoutCallback }),
    [login, requestLoginLink, registerBeforeLogoutCallback, registerAfterLogoutCallback],
  );
  return <AuthenticationContext value={authentication}>{!isRunning && children}</AuthenticationContext>;
};

export const useAuthentication = () => {
  const authentication = useContext(AuthenticationContext);
  if (!authentication) throw new Error('useAuthentication must be used within a AuthenticationProvider');
  return authentication;
};
