/*
 * Holds three separate flags about the session. No reducer derives one from another, so the caller
 * has to keep them in step.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { keepOnLogout } from '../keptOnLogout';

export interface SessionState {
  authenticated: boolean;
  validSession: boolean;
  /** Whether the stored session has been looked at since the start. */
  checked: boolean;
}

export const initialSessionState: SessionState = {
  authenticated: false,
  validSession: false,
  checked: false,
};

/** Written by the session service alone. */
export const sessionSlice = createSlice({
  name: 'session',
  initialState: initialSessionState,
  reducers: {
    setAuthenticated: (state, { payload }: PayloadAction<boolean>) => {
      state.authenticated = payload;
    },
    setValidSession: (state, { payload }: PayloadAction<boolean>) => {
      state.validSession = payload;
    },
    setChecked: (state, { payload }: PayloadAction<boolean>) => {
      state.checked = payload;
    },
  },
});
// Clearing the store therefore leaves the flags as they were. A logout has to lower
// `authenticated` and `validSession` by their own actions.
keepOnLogout(sessionSlice);

export const { setAuthenticated, setValidSession, setChecked } = sessionSlice.actions;
