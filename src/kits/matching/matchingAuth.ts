/*
 * Holds the home seeker's tokens and announces when the user behind them changes. Loading the
 * module adds the section to the kits' store and starts a listener that compares the access token
 * before and after an action. When the user has left or differs, it dispatches `forgetUser`, and
 * the API clients that are not public drop their answers.
 */
import { createSlice, type PayloadAction, type WithSlice } from '@reduxjs/toolkit';
import { JwtService } from '@/app/session/jwtService';
import { addKitSection, forgetUser, type KitState, startKitListening } from '../core/kitStore';

export interface MatchingTokens {
  accessToken: string | null;
  refreshToken: string | null;
}

export interface MatchingAuthState extends MatchingTokens {
  /** The session lives in cookies: the kits hold no tokens. */
  useCookies: boolean;
}

const initialState: MatchingAuthState = { accessToken: null, refreshToken: null, useCookies: false };

/** The home seeker's tokens for the housing back end. */
const matchingAuthSlice = createSlice({
  name: 'matchingAuth',
  initialState,
  reducers: {
    setCredentials: (state, { payload }: PayloadAction<Partial<MatchingTokens>>) => {
      if (state.useCookies) return;
      // Empty and missing tokens both become null. Credentials without a refresh token therefore
      // also clear the one held before.
      state.accessToken = payload.accessToken || null;
      state.refreshToken = payload.refreshToken || null;
    },
    // Starts from the initial state, so switching the mode in either direction drops the tokens.
    setUseCookies: (_, { payload }: PayloadAction<boolean>) => ({ ...initialState, useCookies: payload }),
    logout: (state) => {
      state.accessToken = null;
      state.refreshToken = null;
    },
  },
  selectors: {
    selectAccessToken: ({ accessToken }) => accessToken,
    selectRefreshToken: ({ refreshToken }) => refreshToken,
    selectUseCookies: ({ useCookies }) => useCookies,
  },
});

declare module '../core/kitStore' {
  interface KitSections extends WithSlice<typeof matchingAuthSlice> {}
}
addKitSection(matchingAuthSlice);

export const { setCredentials, setUseCookies, logout } = matchingAuthSlice.actions;
export const { selectAccessToken, selectRefreshToken, selectUseCookies } = matchingAuthSlice.selectors;

/**
 * Compares the `sub` claim, since a refresh brings another token for the same user and must not
 * empty the caches. From null to a token is no change either, as there was nobody to forget; from
 * a token to null is.
 */
const hasOtherUser = (now: string | null, before: string | null) =>
  before !== null &&
  now !== before &&
  (!now || JwtService.decode(now)?.sub !== JwtService.decode(before)?.sub);

startKitListening({
  predicate: (_, now: KitState, before: KitState) =>
    hasOtherUser(selectAccessToken(now), selectAccessToken(before)),
  effect: (_, { dispatch }) => {
    dispatch(forgetUser());
  },
});
