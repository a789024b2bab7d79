/*
 * Holds whether the backdrop is open, as a flag and not a count: one close undoes several shows.
 */
import { createSlice } from '@reduxjs/toolkit';

export const backdropSlice = createSlice({
  name: 'backdrop',
  initialState: { open: false },
  reducers: {
    showBackdrop: (state) => {
      state.open = true;
    },
    closeBackdrop: (state) => {
      state.open = false;
    },
  },
});

export const { showBackdrop, closeBackdrop } = backdropSlice.actions;
