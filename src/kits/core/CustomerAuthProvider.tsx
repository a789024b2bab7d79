/*
 * Passes the user's tokens from the surrounding page to the kits' store, and hands tokens that
 * changed there back to the page. The handover hook does both, given a way to read the store, one
 * to write it and one to report.
 */
import type { Mutex } from 'async-mutex';
import { type ReactNode, useCallback } from 'react';
import { type CustomerAuthState, type CustomerTokens, setCredentials } from './customerAuth';
import { installKitMutex } from './kitReauth';
import { type KitState, useKitDispatch } from './kitStore';
import { useTokenHandover } from './tokenReports';

export interface CustomerAuthProps {
  tokens: CustomerTokens;
  /** Stores tokens that the kits have replaced. */
  onChangeTokens?: (tokens: CustomerTokens) => void | Promise<void>;
  /** Held while tokens are refreshed. */
  mutex?: Mutex;
  children?: ReactNode;
}

const selectTokens = ({ customerAuth }: KitState) => customerAuth;

export const CustomerAuthProvider = ({ tokens, onChangeTokens, mutex, children }: CustomerAuthProps) => {
  const dispatch = useKitDispatch();
  // Taken apart so that a new object with the same three strings does not cause another takeover.
  const { accessToken, refreshToken, conversationalToken } = tokens;
  installKitMutex(mutex);
  useTokenHandover<CustomerAuthState>({
    select: selectTokens,
    takeOver: useCallback(
      () => dispatch(setCredentials({ accessToken, refreshToken, conversationalToken })),
      [dispatch, accessToken, refreshToken, conversationalToken],
    ),
    // An empty refresh token is left out rather than passed on as null, so the receiver must
    // expect the key to be missing.
    onChangeTokens: ({ refreshToken: newest, ...others }) =>
      onChangeTokens?.({ ...others, ...(newest && { refreshToken: newest }) }),
  });
  return children;
};
