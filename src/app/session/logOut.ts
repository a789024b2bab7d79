import { initializeContent } from '@/app/content/contentSlice';
import { attempt } from '@/app/store/attempt';
import { resetAppFC } from '@/app/store/resetApp';
import type { AppThunk } from '@/app/store/store';
import { SharedLogin } from './sharedLogin';
import { userLoggedOut, userSaveTokens } from './userSlice';

export type LogoutCallback = () => unknown;

/** Forgets the user, and gets the app ready for the next one. */
export const logOut =
  (callbacks: { before: LogoutCallback[]; after: LogoutCallback[] }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // What is stored by now is of somebody else.
    if (SharedLogin.restartIfReplaced()) return;
    for (const callback of callbacks.before) await attempt('prepare the logout', callback);
    await attempt('remove the tokens', () => dispatch(userSaveTokens(null, null)));
    await dispatch(resetAppFC());
    SharedLogin.join();
    dispatch(initializeContent()).catch(console.error);
    for (const callback of callbacks.after) await attempt('finish the logout', callback);
    dispatch(userLoggedOut());
  };
