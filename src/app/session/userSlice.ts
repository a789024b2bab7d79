import type { Reducer } from '@reduxjs/toolkit';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import type { AppDispatch, AppThunk } from '@/app/store/store';
import { AUTH_TOKEN, AuthenticationService } from './authenticationService';
import { AvatarService } from './avatarService';
import { SessionService } from './sessionService';
import { SharedLogin } from './sharedLogin';

type Token = string | null | undefined;

/** What a login leaves that asks for a second step. */
export type OtpCredentials = Record<string, unknown>;

export interface UserState {
  /** Whether the stored tokens are being read. */
  loading: boolean;
  avatarUrl?: string | null;
  avatarType?: string | null;
  avatarInitials?: string | null;
  error?: unknown;
  /** What the login screens show. */
  loginError?: unknown;
  token?: Token;
  refreshToken?: Token;
  otpCredentials?: OtpCredentials;
  /** Set to ask for a logout; cleared when it is done. */
  isLoggingOut: boolean;
}

const initialState: UserState = { loading: false, isLoggingOut: false };

const setTokens = (token: Token, refreshToken: Token) =>
  ({ type: 'USER_SET_TOKENS', data: { token, refreshToken } }) as const;
const setOtpCredentials = (credentials: OtpCredentials | undefined) =>
  ({ type: 'USER_SET_OTP_CREDENTIALS', data: credentials }) as const;
const setAvatarInitials = (avatarInitials: string | null) =>
  ({ type: 'USER_SET_AVATAR_INITIALS', data: { avatarInitials } }) as const;

/** The one way to ask for a logout. */
export const userLogout = () => ({ type: 'USER_LOGOUT' }) as const;
export const userLoggedOut = () => ({ type: 'USER_LOGGED_OUT' }) as const;
export const userIsLoading = () => ({ type: 'USER_LOADING' }) as const;
export const userNotLoading = () => ({ type: 'USER_NOT_LOADING' }) as const;
export const userSetError = (error: unknown) => ({ type: 'USER_SET_ERROR', data: { error } }) as const;
export const userSetLoginError = (error: unknown) =>
  ({ type: 'USER_SET_LOGIN_ERROR', data: { error } }) as const;
export const userSetAvatarType = (avatarType: string | null) =>
  ({ type: 'USER_SET_AVATAR_TYPE', data: { avatarType } }) as const;
export const userSetAvatarUrl = (avatarUrl: string | null) =>
  ({ type: 'USER_SET_AVATAR_URL', data: { avatarUrl } }) as const;
/** Keeps the initials on the phone, too. */
export const userSetAvatarInitials = (avatarInitials: string) => {
  AvatarService.setAvatarInitials(avatarInitials).catch((error) =>
    console.error('Storing the initials failed', error),
  );
  return setAvatarInitials(avatarInitials);
};

type UserAction = ReturnType<
  | typeof setTokens
  | typeof setOtpCredentials
  | typeof setAvatarInitials
  | typeof userLogout
  | typeof userLoggedOut
  | typeof userIsLoading
  | typeof userNotLoading
  | typeof userSetError
  | typeof userSetLoginError
  | typeof userSetAvatarType
  | typeof userSetAvatarUrl
>;

export const userReducer: Reducer<UserState> = (state = initialState, anyAction): UserState => {
  const action = anyAction as UserAction;
  switch (action.type) {
    case 'USER_SET_TOKENS':
      return { ...state, ...action.data, otpCredentials: undefined };
    case 'USER_SET_OTP_CREDENTIALS':
      return { ...state, otpCredentials: action.data };
    case 'USER_LOGOUT':
      return { ...state, isLoggingOut: true };
    case 'USER_LOGGED_OUT':
      return { ...state, isLoggingOut: false };
    case 'USER_LOADING':
      return { ...state, loading: true };
    case 'USER_NOT_LOADING':
      return { ...state, loading: false };
    case 'USER_SET_LOGIN_ERROR':
      return { ...state, loginError: action.data.error };
    case 'USER_SET_ERROR':
    case 'USER_SET_AVATAR_TYPE':
    case 'USER_SET_AVATAR_INITIALS':
    case 'USER_SET_AVATAR_URL':
      return { ...state, ...action.data };
    default:
      return state;
  }
};

/** Nothing ends a login that waits for its second step. */
export const userSetOtpCredentials =
  (credentials: OtpCredentials | undefined): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setOtpCredentials(credentials));
  };

/** Puts tokens into the store only: they reach the phone once the user has an access code. */
export const userSetTokens =
  (token: Token, refreshToken: Token): AppThunk =>
  (dispatch) => {
    SessionService.setAuthenticated(Boolean(token));
    dispatch(setTokens(token, refreshToken));
  };

/** Puts tokens into the store and onto the phone. Without an access token both are cleared there. */
export const userSaveTokens =
  (token: Token, refreshToken: Token): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // What is stored by now is of somebody else.
    if (SharedLogin.restartIfReplaced()) return;
    if (!token) SharedLogin.begin();
    dispatch(userSetTokens(token, refreshToken));
    await Promise.all([
      AuthenticationService.setAuthToken(token || null),
      (refreshToken || !token) && AuthenticationService.setRefreshToken((token && refreshToken) || null),
    ]);
    // Last: a window that starts anew when it hears of the login has to find it.
    if (token && getState().user.token === token) SharedLogin.share();
  };

/** A refresh token is of no use without its access token; one that can't be read now may be back at the next start. */
const clearLoneRefreshToken = async () => {
  if (!(await SecureStorageService.holds(AUTH_TOKEN))) await AuthenticationService.setRefreshToken(null);
};

/** Reads the tokens on the phone into the store. A login that begins or ends meanwhile has the last word. */
export const userFetchToken = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(userIsLoading());
  const isCurrent = SharedLogin.join();
  const [token, refreshToken] = await Promise.all([
    AuthenticationService.getAuthToken(),
    AuthenticationService.getRefreshToken(),
  ]);
  if (!isCurrent()) {
    dispatch(userNotLoading());
    return;
  }
  if (token) SharedLogin.share();
  dispatch(userSetTokens(token, refreshToken));
  dispatch(userNotLoading());
  if (!token && refreshToken) await clearLoneRefreshToken().catch(console.error);
};

export const userLoadAvatarDetails = (): AppThunk<Promise<void>> => async (dispatch) => {
  const [url, initials, type] = await Promise.all([
    AvatarService.getAvatarPictureUri(),
    AvatarService.getAvatarInitials(),
    AvatarService.getAvatarType(),
  ]);
  dispatch(userSetAvatarUrl(url));
  dispatch(setAvatarInitials(initials));
  dispatch(userSetAvatarType(type));
};

export const handleOtpCredentials = (dispatch: AppDispatch) => async (credentials?: OtpCredentials) => {
  if (credentials) await dispatch(userSetOtpCredentials(credentials));
};

export const handleRejectedLogin = (dispatch: AppDispatch) => (error: unknown) => {
  dispatch(userSetError(error));
  dispatch(userSetLoginError(error));
  FirebaseAnalyticsService.logEvent('UserLogin', { isSuccessFul: 'false' });
};
