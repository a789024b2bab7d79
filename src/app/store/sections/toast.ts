/*
 * Holds the one toast of the app. A new message replaces the former whole, and hiding it returns
 * to the initial state, but with a duration of 0.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import type { Translatable } from '@/app/request/translatable';
import { keepOnLogout } from '../keptOnLogout';

export enum ToastType {
  ERROR = 'error',
  WARNING = 'warning',
  INFO = 'info',
  SUCCESS = 'success',
}

export interface ToastMessage {
  message?: string | Translatable;
  type?: ToastType;
  /** Milliseconds. */
  duration: number;
  date?: number;
  /** Whether a message was set. */
  alert: boolean;
  includeClose: boolean;
  extraAction?: ReactNode;
}

type NewToast = Pick<ToastMessage, 'message' | 'type' | 'extraAction'> &
  Partial<Pick<ToastMessage, 'duration' | 'includeClose'>>;

const initialState: ToastMessage = { duration: 3000, alert: false, includeClose: false };

export const toastSlice = createSlice({
  name: 'toast',
  initialState,
  reducers: {
    toastSetMessage: {
      // The clock is read here because a reducer must be pure. The date also tells two toasts with
      // the same text apart.
      prepare: (toast: NewToast) => ({ payload: toast, meta: { date: Date.now() } }),
      // Builds the state from nothing, so no action or type of the former toast lingers. A
      // duration of 0 is kept, as only a missing one becomes 3000.
      reducer: (_, { payload, meta }: PayloadAction<NewToast, string, { date: number }>): ToastMessage => ({
        message: payload.message,
        type: payload.type,
        duration: payload.duration ?? 3000,
        date: meta.date,
        alert: true,
        includeClose: payload.includeClose ?? false,
        extraAction: payload.extraAction,
      }),
    },
    toastHideMessage: () => ({ ...initialState, duration: 0 }),
  },
});
// Lets the message about the logout itself outlast the clearing of the store.
keepOnLogout(toastSlice);

export const { toastSetMessage, toastHideMessage } = toastSlice.actions;
