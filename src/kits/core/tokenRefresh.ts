import type { Action } from '@reduxjs/toolkit';
import type { BaseQueryApi } from '@reduxjs/toolkit/query';
import { isLoginOver } from '@/app/request/isAnswer';
import { AuthenticationService } from '@/app/session/authenticationService';
import type { KitBaseQuery, KitResult } from './kitBaseQuery';
import type { KitState } from './kitStore';
import { allTokensReported } from './tokenReports';

interface Tokens {
  accessToken: string | null;
  refreshToken: string | null;
}

interface RefreshSteps<Answer> {
  selectTokens: (state: KitState) => Tokens;
  /** Asks for new tokens. Nothing when there is nobody to ask. */
  requestTokens: (
    tokens: { accessToken: string; refreshToken: string },
    baseQuery: KitBaseQuery,
    api: BaseQueryApi,
  ) => KitResult | PromiseLike<KitResult> | undefined;
  setCredentials: (answer: Answer) => Action;
  logout: () => Action;
}

/** The way from a failed request through new tokens to its repeat. Runs while the lock is held. */
export const makeTokenRefresh =
  <Answer extends Partial<Tokens>>(steps: RefreshSteps<Answer>) =>
  (baseQuery: KitBaseQuery, { originalResult }: { originalResult: KitResult }): KitBaseQuery =>
  async (args, api, extraOptions) => {
    const { accessToken, refreshToken: ownToken } = steps.selectTokens(api.getState() as KitState);
    // Another window may have spent the one that is known here.
    const refreshToken = ownToken && ((await AuthenticationService.getRefreshToken()) || ownToken);
    const result =
      accessToken && refreshToken
        ? await steps.requestTokens({ accessToken, refreshToken }, baseQuery, api)
        : undefined;
    // A logout or another login in the meantime has the last word.
    if (steps.selectTokens(api.getState() as KitState).accessToken !== accessToken) return originalResult;

    const answer = result?.data as Answer | undefined;
    if (answer?.accessToken) {
      api.dispatch(steps.setCredentials(answer));
      // Else a request of the app that waits for the lock would refresh with the spent token.
      await allTokensReported();
      return baseQuery(args, api, extraOptions);
    }
    if (!result?.error || isLoginOver(result.error)) {
      api.dispatch(steps.logout());
      await allTokensReported();
    }
    return originalResult;
  };
