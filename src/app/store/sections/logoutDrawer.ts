/*
 * Holds which of the two logout drawers is open, so they can't be open together.
 */
import { createSlice } from '@reduxjs/toolkit';

/**
 * LOGOUT is 0 and thus falsy: compare `open` with undefined to learn whether a drawer is open.
 */
export enum LogoutDrawerType {
  LOGOUT,
  FORGOT_DIGITCODE,
}

export const logoutDrawerSlice = createSlice({
  name: 'logoutDrawer',
  initialState: { open: undefined as LogoutDrawerType | undefined },
  reducers: {
    openLogoutDrawer: (state) => {
      state.open = LogoutDrawerType.LOGOUT;
    },
    openForgotDigitCodeDrawer: (state) => {
      state.open = LogoutDrawerType.FORGOT_DIGITCODE;
    },
    closeLogoutDrawer: (state) => {
      state.open = undefined;
    },
  },
});

export const { openLogoutDrawer, openForgotDigitCodeDrawer, closeLogoutDrawer } = logoutDrawerSlice.actions;
