import { useLayoutEffect, useState } from 'react';
import { InAppBrowserService } from '@/app/browser/inAppBrowserService';
import { giveUpLinks } from '@/app/browser/onExternalLinkClick';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { showBackdrop } from '@/app/store/sections/backdrop';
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
  const [isRunning, setRunning] = useState(false);
  const [{ before, after }] = useState(() => ({ before: createRegistry(), after: createRegistry() }));

  // Together with what it changes in the store: no page sees its user go.
  useLayoutEffect(() => {
    if (!isRequested || isRunning) return;
    setRunning(true);
    // A page of the portal, logged in, may lie over the app or be on its way.
    giveUpLinks();
    InAppBrowserService.closeInAppBrowser(dispatch, 'logout');
    dispatch(showBackdrop());
    dispatch(logOut({ before: before.getCallbacks(), after: after.getCallbacks() })).finally(() => {
      historyRef.current.replace('/login');
      setRunning(false);
    });
  }, [dispatch, isRequested, isRunning, before, after]);

  return {
    isRunning,
    registerBeforeLogoutCallback: before.register,
    registerAfterLogoutCallback: after.register,
  };
};
