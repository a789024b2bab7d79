import { createContext, useContext } from 'react';

/** The settings that the portal's editors give the two-factor plugin. */
export interface MfaPluginSettings {
  totp?: {
    /** Markup: where to get an authenticator app. */
    description?: string;
  };
}

export interface MfaContextValue {
  plugin: MfaPluginSettings;
  username: string;
}

export const MfaContext = createContext<MfaContextValue | null>(null);

export const useMfaContext = () => {
  const context = useContext(MfaContext);
  if (!context) throw new Error('useMfaContext must be used within Mfa');
  return context;
};
