import type { AppStore, RootState } from '@/app/store/store';
import { until } from '@/app/store/until';
import { JwtService } from './jwtService';
import { SharedLogin } from './sharedLogin';

const userOf = ({ user: { token, isLoggingOut } }: RootState) =>
  isLoggingOut ? undefined : JwtService.decode(token)?.sub;

/**
 * Gives a function that waits until the app is open for the user of now, and ready if that is asked for. It settles
 * with false once that login has ended: what was done in it is not for the next one, be it of the same user.
 */
export const untilUnlocked = (store: AppStore) => {
  const isSameLogin = SharedLogin.mark();
  const user = userOf(store.getState());
  const isSame = () => isSameLogin() && userOf(store.getState()) === user;
  return async (isReady: (state: RootState) => boolean = () => true) => {
    await until(store, (state) => !isSame() || (state.session.validSession && isReady(state)));
    return isSame();
  };
};
