import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { type LogoutCallback, logOut } from './logOut';

const createRegistry = () => {
  let registrations: { callback: LogoutCallback }[] = [];
  return {
    register(callback: LogoutCallback) {
      const registration = { callback };
      registrations.push(registration);
      return {
        remove() {
          registrations = registrations.filter((other) => other !== registration);
        },
      };
    },
    getCallbacks: () => registrations.map(({ callback }) => callback),
  };
};

/** Logs the user out whenever the store asks for it. A callback serves each logout until it is removed. */
export const useLogoutHandler = () => {
  const dispatch = useAppDispatch();
  const isRequested = useAppSelector(({ user }) => user.isLoggingOut);
  const isRunning = useRef(false);
  const [{ before, after }] = useState(() => ({ before: createRegistry(), after: createRegistry() }));

  useEffect(() => {
    if (!isRequested || isRunning.current) return;
    isRunning.current = true;
    dispatch(logOut({ before: before.getCallbacks(), after: after.getCallbacks() })).finally(() => {
      isRunning.current = false;
    });
  }, [dispatch, isRequested, before, after]);

  return { registerBeforeLogoutCallback: before.register, registerAfterLogoutCallback: after.register };
};
