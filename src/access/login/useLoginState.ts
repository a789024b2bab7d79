/*
 * Passes on changes of the login state in the store as callbacks for a token, a second step or an
 * error. Each outcome has its own effect, so a change in one does not repeat the others.
 */
import { useEffect, useEffectEvent } from 'react';
import type { OtpCredentials } from '@/app/session/userSlice';
import { useAppSelector } from '@/app/store/hooks';

interface LoginListeners {
  onToken: (token: string) => void;
  onError: (error: unknown) => void;
  /** The login waits for a second step. */
  onOtp?: (credentials: OtpCredentials) => void;
}

/** Follows a login: calls back each time its outcome arrives. */
export const useLoginState = (listeners: LoginListeners) => {
  const { token, otpCredentials, loginError } = useAppSelector(({ user }) => user);
  // These wrappers call the listeners of the latest render, so a caller may pass new functions
  // each time without setting off the effects.
  const onToken = useEffectEvent((value: string) => listeners.onToken(value));
  const onOtp = useEffectEvent((value: OtpCredentials) => listeners.onOtp?.(value));
  const onError = useEffectEvent((value: unknown) => listeners.onError(value));
  // Also fires on mounting if a token is already there; clearing it calls nobody.
  useEffect(() => {
    if (token) onToken(token);
  }, [token]);
  useEffect(() => {
    if (otpCredentials) onOtp(otpCredentials);
  }, [otpCredentials]);
  useEffect(() => {
    if (loginError) onError(loginError);
  }, [loginError]);
};
