import type { AppStore, RootState } from '@/app/store/store';
import { until } from '@/app/store/until';
import { JwtService } from './jwtService';

const userOf = ({ user: { token, isLoggingOut } }: RootState) =>
  isLoggingOut ? undefined : JwtService.decode(token)?.sub;

/**
 * Gives a function that waits until the app is open for the user of now, and ready if that is asked for. It settles
 * with false once that is somebody else or nobody: what the one has done is not for the other.
 */
export const untilUnlocked = (store: AppStore) => {
  const user = userOf(store.getState());
  const isSame = () => userOf(store.getState()) === user;
  return async (isReady: (state: RootState) => boolean = () => true) => {
    await until(store, (state) => !isSame() || (state.session.validSession && isReady(state)));
    return isSame();
  };
};
