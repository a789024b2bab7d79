/*
 * Hands the portal's plugin settings and the user name down the React tree; the hook throws
 * without a provider, so callers needn't handle undefined.
 */
import { createContext, useContext } from 'react';

export interface MfaContextValue {
  /** The portal's settings for the plugin. */
  plugin: { totp?: { description?: string } };
  username: string;
}

export const MfaContext = createContext<MfaContextValue | undefined>(undefined);

export const useMfaContext = () => {
  const context = useContext(MfaContext);
  if (!context) throw new Error('useMfaContext must be used within Mfa');
  return context;
};
