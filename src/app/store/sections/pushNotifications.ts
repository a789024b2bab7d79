/*
 * Keeps the device's push token and turns incoming push messages into dialogs. The message itself
 * goes to the dialog section, which queues it while another is open and drops it when it has
 * neither title nor content.
 */
import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type DialogMessage, dialogSetMessage } from './dialog';

/**
 * The name, all in lower case, is also the section's key in the state.
 */
export const pushNotificationsSlice = createSlice({
  name: 'pushnotifications',
  initialState: { token: undefined as string | undefined },
  reducers: {
    setPushNotificationToken: (state, { payload }: PayloadAction<string | undefined>) => {
      state.token = payload;
    },
  },
});

export const { setPushNotificationToken } = pushNotificationsSlice.actions;

export interface IncomingPushMessage
  extends Pick<DialogMessage, 'title' | 'content' | 'buttonText' | 'notification'> {
  type?: string;
  data?: { path?: string; pathState?: unknown };
}

export const setPushNotificationMessage = createAsyncThunk(
  'pushnotifications/setMessage',
  async ({ title, content, buttonText, notification, data }: IncomingPushMessage, { dispatch }) => {
    // Only a missing path becomes '/contact'; an empty text would stay.
    dispatch(
      dialogSetMessage({
        title,
        content,
        buttonText,
        path: data?.path ?? '/contact',
        pathState: data?.pathState,
        notification,
      }),
    );
  },
);
