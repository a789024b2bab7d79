import { useEffect, useState } from 'react';
import { InAppBrowserService } from '@/app/browser/inAppBrowserService';
import { giveUpLinks } from '@/app/browser/onExternalLinkClick';
import { historyRef } from '@/app/navigation/historyRef';
import { useCurrentLocation } from '@/app/navigation/pageLocation';
import { app } from '@/app/platform/app';
import { isNative } from '@/app/platform/shell';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { BROWSER_LIFETIME, SessionService } from '@/app/session/sessionService';
import { SharedLogin } from '@/app/session/sharedLogin';
import { userLogout } from '@/app/session/userSlice';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import type { AppDispatch } from '@/app/store/store';
import { useIdleTimer } from './useIdleTimer';

/** Redirects wait for the page change that caused them. */
const REDIRECT_DELAY = 200;

const LOGIN = '/login';
const UNLOCK = '/activate';

/** A page of the portal, logged in, may lie over the app or be on its way. */
const closePortal = (dispatch: AppDispatch) => {
  giveUpLinks();
  InAppBrowserService.closeInAppBrowser(dispatch, 'IdleSession');
};

/** Where the user of a private page has to go first: those without a login log in, others unlock the app. */
const findWayIn = async (hasToken: boolean, dispatch: AppDispatch) => {
  // The key store may fail for a moment: the login and its access code are back at the next start.
  if (!hasToken) return LOGIN;
  const canActivate = await SessionService.canActivate();
  // Asked last: the user may be locking the app at this moment, and it must stay so.
  if (await SessionService.isValid()) {
    if (canActivate) await SessionService.activateSession();
    return undefined;
  }
  if (!canActivate) return undefined;
  // No idle timer runs while the phone sleeps.
  closePortal(dispatch);
  return UNLOCK;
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
  const isUnlocked = useSessionIsValid();
  const [isActive, setIsActive] = useState(true);

  const timeout = (isNative() ? sessionLifetime : BROWSER_LIFETIME) * 1000;

  const lockWhenIdle = async () => {
    if (!isPrivate || !(await SessionService.canActivate())) return;
    // The windows of a browser share the session: another one may have been used since.
    if (!isNative()) {
      const expireTime = await SessionService.getCurrentSessionExpireTime();
      if (await SessionService.isValid()) return restartIdleTimer(expireTime.getTime() - timeout);
    }
    closePortal(dispatch);
    // What is left of the session would open the app again, by Back or by a restart.
    const isCleared = SessionService.clearSession();
    historyRef.current.replace(UNLOCK);
    await isCleared;
  };
  const restartIdleTimer = useIdleTimer(timeout, {
    onIdle: () => lockWhenIdle().catch(console.error),
    // Who reads or fills in one page for long changes no page meanwhile.
    onActivity: () => SessionService.extendSession().catch(console.error),
  });
  useEffect(
    () => SessionService.addListener('SESSION_ACTIVATED', () => restartIdleTimer()),
    [restartIdleTimer],
  );

  useEffect(() => app.onActiveChange(setIsActive), []);

  // Tokens without an access code are left of a login that was never finished.
  useEffect(() => {
    if (!isActive || !isPrivate || isLoading || !hasToken || location.pathname === LOGIN) return;
    // The access code may be of a login in another window.
    if (SharedLogin.restartIfReplaced()) return;
    DigitCodeService.hasDigitCode()
      .then((hasCode) => {
        if (!hasCode) dispatch(userLogout());
      })
      .catch(console.error);
  }, [isActive, location, isPrivate, isLoading, hasToken, dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new location, or a session that ends on a page, asks anew
  useEffect(() => {
    if (!isActive || !isPrivate || isLoading) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    findWayIn(hasToken, dispatch)
      .then((path) => {
        if (path && isCurrent) timer = setTimeout(() => historyRef.current.replace(path), REDIRECT_DELAY);
      })
      .catch(console.error);
    // A slow phone may answer when the user has unlocked the app already, or has moved on.
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isActive, location, isPrivate, isLoading, hasToken, isUnlocked, dispatch]);
};
