import { useEffect, useState } from 'react';
import { InAppBrowserService } from '@/app/browser/inAppBrowserService';
import { historyRef } from '@/app/navigation/historyRef';
import { useCurrentLocation } from '@/app/navigation/pageLocation';
import { app } from '@/app/platform/app';
import { isNative } from '@/app/platform/shell';
import { AuthenticationService } from '@/app/session/authenticationService';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { SessionService } from '@/app/session/sessionService';
import { userLogout } from '@/app/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import type { AppDispatch } from '@/app/store/store';
import { useIdleTimer } from './useIdleTimer';

const BROWSER_LIFETIME = 86_400;
/** Redirects wait for the page change that caused them. */
const REDIRECT_DELAY = 200;

const LOGIN = '/login';
const UNLOCK = '/activate';

/** By then the user may have moved on; the new page is checked by itself. */
const redirectLater = (from: string, to: string) =>
  setTimeout(() => {
    if (historyRef.current.location.pathname === from) historyRef.current.replace(to);
  }, REDIRECT_DELAY);

/** Sends those without a login to the login page, and those whose session ran out to the unlock page. */
const checkUser = async (path: string, hasToken: boolean, dispatch: AppDispatch) => {
  const isValid = await SessionService.isValid();
  const canActivate = await SessionService.canActivate();
  if (!hasToken && path !== LOGIN && path !== '/account-activation') {
    // The key store may fail for a moment: the login and its access code are back at the next start.
    if (!(await AuthenticationService.hasStoredLogin())) SessionService.destroyActivation();
    redirectLater(path, LOGIN);
  } else if (isValid) {
    if (canActivate) await SessionService.activateSession();
  } else if (canActivate && path !== UNLOCK) {
    // No idle timer runs while the phone sleeps: a page of the portal, logged in, may still lie over the app.
    InAppBrowserService.closeInAppBrowser(dispatch, 'IdleSession');
    redirectLater(path, UNLOCK);
  }
};

interface GuardOptions {
  isPrivate?: boolean;
  /** Seconds without input after which the app locks on a phone. */
  sessionLifetime?: number;
}

/** Keeps private pages to a logged-in user with an unlocked app. */
export const useGuardPrivateRoute = ({ isPrivate = false, sessionLifetime = 600 }: GuardOptions) => {
  const dispatch = useAppDispatch();
  const location = useCurrentLocation();
  const isLoading = useAppSelector(({ user }) => user.loading);
  const hasToken = useAppSelector(({ user }) => !!user.token);
  const [isActive, setIsActive] = useState(true);

  const lockWhenIdle = async () => {
    if (!isPrivate || location.pathname === UNLOCK || !(await SessionService.canActivate())) return;
    InAppBrowserService.closeInAppBrowser(dispatch, 'IdleSession');
    // What is left of the session would open the app again, by Back or by a restart.
    await SessionService.clearSession();
    historyRef.current.replace(UNLOCK);
  };
  const restartIdleTimer = useIdleTimer((isNative() ? sessionLifetime : BROWSER_LIFETIME) * 1000, () => {
    lockWhenIdle().catch(console.error);
  });
  useEffect(() => SessionService.addListener('SESSION_ACTIVATED', restartIdleTimer), [restartIdleTimer]);

  useEffect(() => app.onActiveChange(setIsActive), []);

  // Tokens without an access code are left of a login that was never finished, or of a logout in another window.
  useEffect(() => {
    if (!isActive || !isPrivate || isLoading || !hasToken || location.pathname === LOGIN) return;
    DigitCodeService.hasDigitCode()
      .then((hasCode) => {
        if (!hasCode) dispatch(userLogout());
      })
      .catch(console.error);
  }, [isActive, location, isPrivate, isLoading, hasToken, dispatch]);

  useEffect(() => {
    if (!isActive || !isPrivate || isLoading) return;
    checkUser(location.pathname, hasToken, dispatch).catch(console.error);
  }, [isActive, location, isPrivate, isLoading, hasToken, dispatch]);
};
