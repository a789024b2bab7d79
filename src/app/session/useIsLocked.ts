import { useAppSelector } from '@/app/store/hooks';

/** Whether a logged-in user has to unlock the app first. */
export const useIsLocked = () =>
  useAppSelector(({ session }) => session.authenticated && !session.validSession);
