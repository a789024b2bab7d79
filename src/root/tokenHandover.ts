import { announceExpiry } from '@/app/request/baseQueryWithReauth';
import { handleFulfilledLogin } from '@/app/session/acceptLogin';
import { SharedLogin } from '@/app/session/sharedLogin';
import { userLogout, userSaveTokens } from '@/app/session/userSlice';
import type { AppThunk } from '@/app/store/store';
import type { MatchingTokens } from '@/kits/matching/matchingAuth';

/** Takes over tokens that a kit has changed. They stay off the phone until the user has an access code. */
export const takeOverTokens =
  ({ accessToken, refreshToken }: MatchingTokens): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().user.isLoggingOut) return;
    if (!accessToken && getState().user.token) {
      // The back end has ended the login: no data of the user may stay behind.
      dispatch(userLogout());
      announceExpiry(dispatch);
    }
    if (SharedLogin.isOwn() && accessToken && refreshToken) {
      await handleFulfilledLogin(dispatch)({ authToken: accessToken, refreshToken });
    } else {
      await dispatch(userSaveTokens(accessToken || undefined, refreshToken));
    }
  };
