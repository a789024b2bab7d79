import { useAppSelector } from '@/app/store/hooks';

/** Whether the user is logged in and the app is unlocked. */
export const useSessionIsValid = () =>
  useAppSelector(({ session }) => session.validSession && session.authenticated && session.checked);
