import { clearMemory, clearStorages } from '@/app/store/resetApp';
import type { AppDispatch, AppThunk } from '@/app/store/store';
import type { TokenPair } from './authenticationService';
import { DigitCodeService } from './digitCodeService';
import { SharedLogin } from './sharedLogin';
import { userSetTokens } from './userSlice';

/** Before somebody tries to log in. Only this window lets go of what it had: what is stored stays. */
export const beginLogin = (): AppThunk<Promise<void>> => async (dispatch) => {
  SharedLogin.begin();
  // It must not pass for the outcome of the new one.
  dispatch(userSetTokens(undefined, undefined));
  await dispatch(clearMemory());
};

/** A stored login has an access code. It may be locked, or of somebody who logged in in another window. */
export const clearStoredLogin = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (await DigitCodeService.hasDigitCode()) {
    await clearStorages();
    // The store has read some of it. A login that is in there by now is the new one.
    if (!getState().user.token) await dispatch(clearMemory());
  }
  SharedLogin.begin();
};

let clearing: Promise<void> | undefined;

const acceptLogin =
  ({ authToken, refreshToken }: TokenPair): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Later ones are fresh tokens of the same login.
    if (!getState().user.token) {
      // The login page and the kits both report a login.
      clearing ??= dispatch(clearStoredLogin()).finally(() => {
        clearing = undefined;
      });
      await clearing;
    }
    dispatch(userSetTokens(authToken, refreshToken));
  };

/** What is stored gives way to a login that was accepted; it is stored itself once it has an access code. */
export const handleFulfilledLogin = (dispatch: AppDispatch) => async (tokens?: TokenPair) => {
  if (tokens) await dispatch(acceptLogin(tokens));
};
