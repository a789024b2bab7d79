import { clearMemory, clearStorages } from '@/app/store/resetApp';
import type { AppThunk } from '@/app/store/store';
import { DigitCodeService } from './digitCodeService';
import { SharedLogin } from './sharedLogin';
import { userSetTokens } from './userSlice';

/** A stored login has an access code. It may be locked, or of somebody who logged in in another window. */
export const clearStoredLogin = async () => {
  if (await DigitCodeService.hasDigitCode()) await clearStorages();
};

/** Makes room for a new login where there still is one, be it one that was given up halfway. */
export const endFormerLogin = (): AppThunk<Promise<void>> => async (dispatch) => {
  SharedLogin.leave();
  // It must not pass for the outcome of the new one, nor come back unlocked when that is given up halfway.
  dispatch(userSetTokens(undefined, undefined));
  await clearStoredLogin();
  await dispatch(clearMemory());
};
