/*
 * Keeps the user's three tokens in the store, each a text or null. Whatever comes in is brought to
 * that form, so readers need not tell missing, undefined and empty tokens apart.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface CustomerTokens {
  accessToken?: string | null;
  refreshToken?: string | null;
  conversationalToken?: string | null;
}

export type CustomerAuthState = Record<keyof CustomerTokens, string | null>;

const initialState: CustomerAuthState = { accessToken: null, refreshToken: null, conversationalToken: null };

/** The user's tokens for the customer's portal. */
export const customerAuthSlice = createSlice({
  name: 'customerAuth',
  initialState,
  reducers: {
    // Replaces the whole state: credentials with only an access token also clear the refresh and
    // conversational tokens. An empty string becomes null.
    setCredentials: (_, { payload }: PayloadAction<CustomerTokens>) => ({
      accessToken: payload.accessToken || null,
      refreshToken: payload.refreshToken || null,
      conversationalToken: payload.conversationalToken || null,
    }),
    // Returns to the first state, with all three tokens null.
    logout: () => initialState,
  },
  selectors: {
    selectAccessToken: ({ accessToken }) => accessToken,
    selectRefreshToken: ({ refreshToken }) => refreshToken,
    selectConversationalToken: ({ conversationalToken }) => conversationalToken,
  },
});

export const { setCredentials, logout } = customerAuthSlice.actions;
export const { selectAccessToken, selectRefreshToken, selectConversationalToken } =
  customerAuthSlice.selectors;
