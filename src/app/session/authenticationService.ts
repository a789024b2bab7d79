/*
 * Keeps the login's two tokens in secure storage and exchanges an authorisation code for a new
 * pair. Reads pass through readToken, which may withhold a stored token from this window, while
 * writes go straight to storage. The exchange is left to a decorator, so initialize must come
 * before exchangeCode; the storage methods work without it.
 */
import { LoggingService } from '@/app/logging/loggingService';
import { Translatable } from '@/app/request/translatable';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { type JwtPayload, JwtService } from './jwtService';
import { SharedLogin } from './sharedLogin';

export const AUTH_TOKEN = 'AUTH_TOKEN';
export const REFRESH_TOKEN = 'REFRESH_TOKEN';

export interface TokenPair {
  authToken: string | null;
  refreshToken: string | null;
}

type ResponseCallback = (response: Pick<Response, 'ok' | 'status' | 'statusText'>) => void;

/** The three values of an authorisation-code exchange; their meaning is the decorator's. */
type ExchangeValues = [string, string, string];

/** What differs per line of apps. */
export interface AuthenticationDecorator {
  exchangeCode(...exchange: [...ExchangeValues, ResponseCallback]): Promise<TokenPair>;
}

let decorator: AuthenticationDecorator | undefined;

/** Null also where what is stored is not for this window. */
const readToken = async (key: string) => {
  const token = await SecureStorageService.tryGet<string>(key);
  // Asked after the read, so it judges the login as it stands once storage has answered. When
  // isOwn() is true, restartIfReplaced() is not called.
  return SharedLogin.isOwn() || SharedLogin.restartIfReplaced() ? null : token;
};

/** The tokens on the phone. A missing or unreadable token reads as null. */
export const AuthenticationService = {
  initialize(appDecorator: AuthenticationDecorator) {
    decorator = appDecorator;
  },

  getAuthToken: () => readToken(AUTH_TOKEN),
  setAuthToken: (token: string | null) => SecureStorageService.set(AUTH_TOKEN, token),
  getRefreshToken: () => readToken(REFRESH_TOKEN),
  setRefreshToken: (token: string | null) => SecureStorageService.set(REFRESH_TOKEN, token),

  async decodeAuthToken(): Promise<JwtPayload | null> {
    return JwtService.decode(await AuthenticationService.getAuthToken()) ?? null;
  },

  async exchangeCode(...values: ExchangeValues): Promise<TokenPair> {
    // Outside the try, so a forgotten initialize shows up as a plain Error and not as a failed
    // login.
    if (!decorator) throw new Error('Service must be initialized');
    const onResponse = AuthenticationService.responseInterceptorCallback({ errorName: 'OAuthLoginError' });
    try {
      // The await keeps a rejection inside this try; returning the bare promise would let it pass
      // the catch.
      return await decorator.exchangeCode(...values, onResponse);
    } catch (error) {
      // A Translatable keeps its own code for the user. Anything else is replaced by the general
      // login message.
      throw error instanceof Translatable ? error : new Translatable('login.errorMessage');
    }
  },

  responseInterceptorCallback:
    ({ errorName }: { errorName: string }): ResponseCallback =>
    ({ ok, status, statusText }) => {
      // Only logs: a response that is not ok does not end the exchange here.
      if (!ok) LoggingService.error(errorName, { statusText, status });
    },
};
