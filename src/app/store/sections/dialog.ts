import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PushMessage } from '@/app/platform/push';

/** A dialog built from a push message. */
export interface DialogMessage {
  title?: string;
  content?: string;
  /** Without a text the dialog has no action button. */
  buttonText?: string;
  path?: string;
  pathState?: unknown;
  /** What the phone's tray shows of it. */
  notification?: PushMessage;
}

interface DialogState extends DialogMessage {
  isOpen?: boolean;
  /** Grows with each message shown: the same text may come twice. */
  count?: number;
  /** Messages that came while the dialog was open. */
  waiting?: DialogMessage[];
}

/** The message that the dialog shows, or showed last. */
export const dialogSlice = createSlice({
  name: 'dialog',
  initialState: {} as DialogState,
  reducers: {
    dialogSetMessage: (state, { payload }: PayloadAction<DialogMessage>): DialogState => {
      if (!payload.title && !payload.content) return state;
      const { isOpen, count = 0, waiting = [] } = state;
      if (isOpen) return { ...state, waiting: [...waiting, payload] };
      return { ...payload, isOpen: true, count: count + 1 };
    },
    /** Goes on to the next message, if any. */
    dialogClose: (state): DialogState => {
      const { count = 0, waiting: [next, ...waiting] = [] } = state;
      return next ? { ...next, isOpen: true, count: count + 1, waiting } : { ...state, isOpen: false };
    },
  },
});

export const { dialogSetMessage, dialogClose } = dialogSlice.actions;
