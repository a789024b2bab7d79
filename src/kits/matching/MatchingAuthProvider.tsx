/*
 * Connects the tokens that the app passes as props with the kits' store. The handover writes the
 * props into the store when they change, and reports changes that start in the store, such as a
 * refresh, through `onChangeTokens`. It needs a `KitContext` provider above it.
 */
import type { Mutex } from 'async-mutex';
import { type ReactNode, useCallback } from 'react';
import { installKitMutex } from '../core/kitReauth';
import { type KitState, useKitDispatch } from '../core/kitStore';
import { useTokenHandover } from '../core/tokenReports';
import {
  type MatchingTokens,
  selectAccessToken,
  selectRefreshToken,
  setCredentials,
  setUseCookies,
} from './matchingAuth';

export interface MatchingAuthProps {
  /** `false` when the session lives in cookies. */
  tokens: Partial<MatchingTokens> | false;
  /** Stores tokens that a login or a refresh has brought. */
  onChangeTokens?: (tokens: MatchingTokens) => void | Promise<void>;
  /** Held while tokens are refreshed. */
  mutex?: Mutex;
  children?: ReactNode;
}

const selectTokens = (state: KitState): MatchingTokens => ({
  accessToken: selectAccessToken(state),
  refreshToken: selectRefreshToken(state),
});

export const MatchingAuthProvider = ({ tokens, onChangeTokens, mutex, children }: MatchingAuthProps) => {
  const dispatch = useKitDispatch();
  const useCookies = tokens === false;
  const { accessToken, refreshToken } = tokens || {};
  // Must run before the first request, which would otherwise install a mutex of its own; a mutex
  // given later is ignored.
  installKitMutex(mutex);
  // `takeOver` depends on the token strings, not on the `tokens` object, so an equal object made
  // in a new render does not write to the store again.
  useTokenHandover({
    select: selectTokens,
    takeOver: useCallback(
      () => dispatch(useCookies ? setUseCookies(true) : setCredentials({ accessToken, refreshToken })),
      [dispatch, useCookies, accessToken, refreshToken],
    ),
    onChangeTokens,
  });
  return children;
};
