import { resetAppFC } from '@/app/store/resetApp';
import type { AppThunk } from '@/app/store/store';
import { AuthenticationService } from './authenticationService';
import { userSetTokens } from './userSlice';

/** Makes room for a new login where there still is one, locked or of somebody else. */
export const endFormerLogin = (): AppThunk<Promise<void>> => async (dispatch) => {
  // It must not pass for the outcome of the new one, nor come back unlocked when that is given up halfway.
  dispatch(userSetTokens(undefined, undefined));
  if (await AuthenticationService.hasStoredLogin()) await dispatch(resetAppFC());
};
