/*
 * Holds whether the footer menu is open.
 */
import { createSlice } from '@reduxjs/toolkit';
import { keepOnLogout } from '../keptOnLogout';

export const footerMenuSlice = createSlice({
  name: 'footerMenu',
  initialState: { open: false },
  reducers: {
    footerMenuOpen: (state) => {
      state.open = true;
    },
    footerMenuClose: (state) => {
      state.open = false;
    },
  },
});
// Runs when the module loads, so the section is registered before a logout can clear the store.
keepOnLogout(footerMenuSlice);

export const { footerMenuOpen, footerMenuClose } = footerMenuSlice.actions;
