import type { AppStore, RootState } from '@/app/store/store';
import { JwtService } from './jwtService';

const userOf = ({ user: { token, isLoggingOut } }: RootState) =>
  isLoggingOut ? undefined : JwtService.decode(token)?.sub;

/**
 * Gives a function that waits until the app is open for the user of now. It settles with false once that is
 * somebody else or nobody: what the one has done is not for the other.
 */
export const untilUnlocked = ({ getState, subscribe }: AppStore) => {
  const user = userOf(getState());
  return () =>
    new Promise<boolean>((resolve) => {
      let stop = () => {};
      const look = () => {
        const isSame = userOf(getState()) === user;
        if (isSame && !getState().session.validSession) return;
        stop();
        resolve(isSame);
      };
      stop = subscribe(look);
      look();
    });
};
