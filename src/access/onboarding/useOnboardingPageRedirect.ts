/*
 * Decides where a user who opens the introduction belongs, from the session and a stored flag, and
 * either replaces the page or lets the introduction show. The check waits until the user state has
 * loaded and the page is in view.
 */
import { useEffect, useState } from 'react';
import { historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { SessionService } from '@/app/session/sessionService';
import { ONBOARDING_SHOWN } from '@/app/session/useOnboardingFlowRedirect';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { useAppSelector } from '@/app/store/hooks';

const findPath = async (hasToken: boolean, redirectPath: string) => {
  // A token with a valid, activatable session gives redirectPath; an invalid one that can be
  // activated gives '/activate'. In the other cases the stored flag decides, and undefined means
  // that the introduction may show.
  const [isValid, canActivate] = await Promise.all([SessionService.isValid(), SessionService.canActivate()]);
  if (hasToken && isValid && canActivate) return redirectPath;
  if (!isValid && canActivate) return '/activate';
  return (await SecureStorageService.tryGet<boolean>(ONBOARDING_SHOWN)) === true ? redirectPath : undefined;
};

/** Sends a user who has been here before to where they belong; gives whether the introduction may show. */
export const useOnboardingPageRedirect = (redirectPath: string) => {
  const [isChecked, setChecked] = useState(false);
  const isInView = usePageIsInView();
  const isLoading = useAppSelector(({ user }) => user.loading);
  const hasToken = useAppSelector(({ user }) => Boolean(user.token));

  useEffect(() => {
    if (isChecked || isLoading || !isInView) return;
    // A change of token, view or path starts a new check; the cleanup marks the older one stale,
    // so that its late answer can't navigate.
    let isCurrent = true;
    findPath(hasToken, redirectPath)
      .catch((error) => {
        // The introduction leads on as well.
        console.error('Finding the first page failed', error);
        return undefined;
      })
      .then((path) => {
        if (!isCurrent) return;
        // isChecked stays false after a redirect, so the introduction remains hidden while the
        // navigation runs.
        if (path) historyRef.current.replace(path, { direction: 'forward' });
        else setChecked(true);
      });
    return () => {
      isCurrent = false;
    };
  }, [isChecked, isLoading, isInView, hasToken, redirectPath]);

  return isChecked;
};
