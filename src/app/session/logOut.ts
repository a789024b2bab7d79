import { initializeContent } from '@/app/content/contentSlice';
import { resetAppFC } from '@/app/store/resetApp';
import type { AppThunk } from '@/app/store/store';
import { userLoggedOut, userSaveTokens } from './userSlice';

export type LogoutCallback = () => unknown;

/** A failing step must not keep the user's data on the phone. */
const attempt = async (step: () => unknown) => {
  try {
    await step();
  } catch (error) {
    console.error('A step of the logout failed', error);
  }
};

/** Forgets the user, and gets the app ready for the next one. */
export const logOut =
  (callbacks: { before: LogoutCallback[]; after: LogoutCallback[] }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    for (const callback of callbacks.before) await attempt(callback);
    await attempt(() => dispatch(userSaveTokens(null, null)));
    await attempt(() => dispatch(resetAppFC()));
    attempt(() => dispatch(initializeContent()));
    for (const callback of callbacks.after) await attempt(callback);
    dispatch(userLoggedOut());
  };
