import { type BaseQueryApi, type FetchArgs, type FetchBaseQueryError, retry } from '@reduxjs/toolkit/query';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { LoggingService } from '@/app/logging/loggingService';
import { AuthenticationService, type TokenPair } from '@/app/session/authenticationService';
import { SharedLogin } from '@/app/session/sharedLogin';
import { userSaveTokens, userSetTokens } from '@/app/session/userSlice';
import { footerMenuClose } from '@/app/store/sections/footerMenu';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import type { AppDispatch, RootState } from '@/app/store/store';
import { batchManyHandleOne } from './batchManyHandleOne';
import { isLoginOver } from './isAnswer';
import type { AppBaseQuery } from './makeBaseQuery';
import { REAUTH_MUTEX } from './reauthMutex';
import { ShouldNotDoApiCallError } from './staggeredBaseQuery';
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

    const refreshToken = (await AuthenticationService.getRefreshToken()) ?? getUser().refreshToken;
    if (!refreshToken) {
      // The login that the request was sent with has ended meanwhile.
      if (!getUser().token) return originalResult;
      LoggingService.error('Failed to refresh token, no refresh token was found in storage');
      return endSession();
    }

    const { data, error } = await baseQuery(getFetchArgs(refreshToken), api, {});
    // Until the user has an access code, the tokens are in the store alone.
    const saveTokens = SharedLogin.isOwn() ? userSetTokens : userSaveTokens;
    // A logout or another login in the meantime has the last word.
    if (getUser().isLoggingOut || getUser().token !== failedToken) return originalResult;

    const tokens = data ? mapData(data) : undefined;
    if (tokens?.authToken) {
      FirebaseAnalyticsService.logEvent('UserLoginWithRefreshToken', { isSuccessFul: 'true' });
      await dispatch(saveTokens(tokens.authToken, tokens.refreshToken ?? refreshToken));
      return baseQuery(args, api, extraOptions);
    }

    const failure = { result: forLog(originalResult.error), refreshError: forLog(error) };
    if (error && !isLoginOver(error)) {
      LoggingService.error('Failed to refresh token, the service could not be reached', failure);
      return originalResult;
    }
    LoggingService.error('Failed to refresh token, default case reached?', failure);
    return endSession();
  };

const isLoggedIn = ({ getState }: BaseQueryApi) => {
  const { token, isLoggingOut } = (getState() as RootState).user;
  return Boolean(token) && !isLoggingOut;
};

/** Runs requests with a fresh token: an expired one is replaced once, whoever notices first. */
export const baseQueryWithReauth =
  (baseQuery: AppBaseQuery, options: RefreshOptions): AppBaseQuery =>
  async (args, api, extraOptions) => {
    const wasLoggedIn = isLoggedIn(api);
    return batchManyHandleOne<Result>({
      mutex: REAUTH_MUTEX,
      batchFn: async () => {
        // The login ended while this request waited for new tokens.
        if (wasLoggedIn && !isLoggedIn(api)) retry.fail(ShouldNotDoApiCallError);
        return baseQuery(args, api, extraOptions);
      },
      shouldReauth: options.shouldReauth,
      handlerFn: (originalResult) =>
        makeTokenRefreshQuery(baseQuery, { ...options, originalResult })(
          args,
          api,
          extraOptions,
        ) as Promise<Result>,
    });
  };
