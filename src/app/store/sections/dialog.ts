import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** A dialog built from a push message. */
export interface DialogMessage {
  title?: string;
  content?: string;
  /** Without a text the dialog has no action button. */
  buttonText?: string;
  path?: string;
  pathState?: unknown;
}

export const dialogSlice = createSlice({
  name: 'dialog',
  initialState: {} as DialogMessage,
  reducers: {
    dialogSetMessage: (_, { payload }: PayloadAction<DialogMessage>) => payload,
  },
});

export const { dialogSetMessage } = dialogSlice.actions;
