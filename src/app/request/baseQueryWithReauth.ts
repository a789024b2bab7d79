import type { BaseQueryApi, FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query';
import type { Mutex } from 'async-mutex';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { LoggingService } from '@/app/logging/loggingService';
import { AuthenticationService, type TokenPair } from '@/app/session/authenticationService';
import { SessionService } from '@/app/session/sessionService';
import { userSaveTokens, userSetTokens } from '@/app/session/userSlice';
import { setError } from '@/app/store/sections/error';
import { footerMenuClose } from '@/app/store/sections/footerMenu';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import type { AppDispatch, RootState } from '@/app/store/store';
import { type AppBaseQuery, REQUEST_TIMEOUT } from './makeBaseQuery';
import { REAUTH_MUTEX } from './reauthMutex';
import { Translatable } from './translatable';

type Result = Awaited<ReturnType<AppBaseQuery>>;

interface RefreshOptions {
  getFetchArgs: (refreshToken: string) => string | FetchArgs;
  mapData: (answer: unknown) => TokenPair;
  /** Whether this failure calls for new tokens. */
  shouldReauth: (result: Result) => boolean;
  /** Ends the session. */
  onError: (api: BaseQueryApi) => void;
}

/** Many requests may fail for want of a fresh token; the first one gets it, the others wait and repeat. */
export const batchManyHandleOne = async <Answer>({
  mutex,
  batchFn,
  shouldReauth,
  handlerFn,
}: {
  mutex: Mutex;
  batchFn: () => Promise<Answer>;
  shouldReauth: (result: Answer) => boolean;
  handlerFn: (result: Answer) => Promise<Answer>;
}): Promise<Answer> => {
  await mutex.waitForUnlock();
  const result = await batchFn();
  if (!shouldReauth(result)) return result;
  if (mutex.isLocked()) {
    await mutex.waitForUnlock();
    return batchFn();
  }
  return mutex.runExclusive(async () => {
    try {
      return await handlerFn(result);
    } catch (error) {
      console.error(error);
      return result;
    }
  });
};

/** The HTTP status, also of an answer that could not be read; 0 when there was no answer. */
const httpStatus = (error: FetchBaseQueryError) => {
  if (typeof error.status === 'number') return error.status;
  return error.status === 'PARSING_ERROR' ? error.originalStatus : 0;
};

/** The rest of a result holds the request with its tokens. */
const forLog = (error: FetchBaseQueryError | undefined) =>
  error && { status: error.status, data: error.data };

/** Waits until the logout has taken the user to the login page. */
export const announceExpiry = (dispatch: AppDispatch) =>
  setTimeout(() => {
    dispatch(
      toastSetMessage({
        message: new Translatable('general.tokenExpiredMessage'),
        type: ToastType.ERROR,
        duration: 5000,
        includeClose: true,
      }),
    );
    dispatch(footerMenuClose());
  }, 250);

const LOCK = 'token-refresh';

/**
 * Windows of one browser share the stored tokens, and a refresh token may serve only once. Gives the function
 * that lets the next window in. A window that sleeps with the lock, or a browser without one, stops nobody.
 */
const enterAlone = () =>
  new Promise<() => void>((resolve) => {
    const enter = () => resolve(() => {});
    const { locks } = globalThis.navigator ?? {};
    if (!locks) return enter();
    locks
      .request(
        LOCK,
        { signal: AbortSignal.timeout(REQUEST_TIMEOUT) },
        () => new Promise<void>((leave) => resolve(leave)),
      )
      .catch(enter);
  });

/** Gets new tokens and repeats the failed request. */
export const makeTokenRefreshQuery =
  (
    baseQuery: AppBaseQuery,
    { getFetchArgs, mapData, onError, originalResult }: RefreshOptions & { originalResult: Result },
  ): AppBaseQuery =>
  async (args, api, extraOptions) => {
    const dispatch = api.dispatch as AppDispatch;
    const getUser = () => (api.getState() as RootState).user;
    const failedToken = getUser().token;

    const endSession = () => {
      FirebaseAnalyticsService.logEvent('UserLoginWithRefreshToken', { isSuccessFul: 'false' });
      onError(api);
      announceExpiry(dispatch);
      return originalResult;
    };

    // Until the user has an access code, the tokens are in the store alone.
    const storedToken = await AuthenticationService.getRefreshToken();
    const refreshToken = storedToken ?? getUser().refreshToken;
    if (!refreshToken) {
      LoggingService.error('Failed to refresh token, no refresh token was found in storage');
      return endSession();
    }

    const { data, error } = await baseQuery(getFetchArgs(refreshToken), api, {});
    const saveTokens = storedToken || (await SessionService.canActivate()) ? userSaveTokens : userSetTokens;
    // A logout or another login in the meantime has the last word.
    if (getUser().isLoggingOut || getUser().token !== failedToken) return originalResult;

    const tokens = data ? mapData(data) : undefined;
    if (tokens?.authToken) {
      FirebaseAnalyticsService.logEvent('UserLoginWithRefreshToken', { isSuccessFul: 'true' });
      await dispatch(saveTokens(tokens.authToken, tokens.refreshToken ?? refreshToken));
      return baseQuery(args, api, extraOptions);
    }

    const failure = { result: forLog(originalResult.error), refreshError: forLog(error) };
    if (error && httpStatus(error) < 400) {
      // No connection, or something in between answered: that says nothing about the login.
      LoggingService.error('Failed to refresh token, the service could not be reached', failure);
      return originalResult;
    }
    if (error && httpStatus(error) >= 500) {
      LoggingService.error('Failed to refresh token, received error for refresh call', failure);
      dispatch(setError(new Error('error' in error ? error.error : '')));
      return originalResult;
    }
    LoggingService.error('Failed to refresh token, default case reached?', failure);
    return endSession();
  };

/** Runs requests with a fresh token: an expired one is replaced once, whoever notices first. */
export const baseQueryWithReauth =
  (baseQuery: AppBaseQuery, options: RefreshOptions): AppBaseQuery =>
  async (args, api, extraOptions) =>
    batchManyHandleOne<Result>({
      mutex: REAUTH_MUTEX,
      batchFn: async () => baseQuery(args, api, extraOptions),
      shouldReauth: options.shouldReauth,
      handlerFn: async (originalResult) => {
        const leave = await enterAlone();
        try {
          return await makeTokenRefreshQuery(baseQuery, { ...options, originalResult })(
            args,
            api,
            extraOptions,
          );
        } finally {
          leave();
        }
      },
    });
