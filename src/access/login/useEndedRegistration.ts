/*
 * Watches the home seeker's records during the login and sorts the outcomes: loaded, ended or
 * failed. An ended registration, told by the records, by the request or by the login error, leads
 * to a page of its own once this page is in view. Another failure may undo the login: it stores a
 * login error, clears the tokens and empties the request cache. LoginPage reacts to that error by
 * going back to its first step.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { LoggingService } from '@/app/logging/loggingService';
import { historyRef } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { Translatable } from '@/app/request/translatable';
import { SharedLogin } from '@/app/session/sharedLogin';
import { userSaveTokens, userSetError, userSetLoginError } from '@/app/session/userSlice';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { apiSlice } from '@/housing/client/apiSlice';
import { isRegistrationEnded } from '@/housing/client/housingQuery';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { useLoginErrorText } from './LoginErrorDrawer';

const ENDED_PATH = '/inschrijving-verlopen';

/** What the login page does about the home seeker's records: ended registrations have a page of their own. */
export const useEndedRegistration = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isInView = usePageIsInView();
  const { data, isFetching, error } = useZoekende();
  const hasLoginError = useAppSelector(({ user }) => Boolean(user.loginError));
  // Waits for the request to settle, so records from an earlier fetch do not count during a new
  // one. Either a deregistration reason in the records or the matching error is enough.
  const hasEnded =
    !isFetching && (Boolean(data?.inschrijfgegevens.uitschrijfReden) || isRegistrationEnded(error));
  // Compares translated texts, both in the current language. Without a login error the left side
  // is undefined and the result is false.
  const isRefusedAsEnded = useLoginErrorText() === t('error_ins-inlog-uitg');

  // Reads the values of the latest render, while the effect below runs only when the error itself
  // changes.
  const reportFailure = useEffectEvent(() => {
    // Reported before the checks, so failures that leave the login alone are logged too.
    const details = { error: LoggingService.formatError(error) };
    LoggingService.error('FetchZoekendeError', details);
    FirebaseAnalyticsService.logEvent('FetchZoekendeError', { error: String(details.error.message) });
    // A login that is stored holds, in the other windows too.
    if (hasLoginError || !SharedLogin.isOwn() || isRegistrationEnded(error)) return;
    dispatch(userSetLoginError(new Translatable('login.errorMessage')));
    dispatch(userSaveTokens(undefined, undefined)).catch(console.error);
    // Else the next login of this user would find the failure again.
    dispatch(apiSlice.util.resetApiState());
  });
  useEffect(() => {
    if (error) reportFailure();
  }, [error]);

  // Runs again when the page comes back into view, so going back with an ended registration leads
  // to the ended page once more.
  useEffect(() => {
    if (isInView && hasEnded) historyRef.current.push(ENDED_PATH);
  }, [isInView, hasEnded]);

  // Clearing the login error after the push makes isRefusedAsEnded false, so a return to this page
  // does not push again.
  useEffect(() => {
    if (!isInView || !isRefusedAsEnded) return;
    historyRef.current.push(ENDED_PATH);
    dispatch(userSetError(undefined));
    dispatch(userSetLoginError(undefined));
  }, [isInView, isRefusedAsEnded, dispatch]);

  // Records that are being fetched anew count as not loaded.
  return { isLoaded: Boolean(data) && !isFetching, hasEnded, isRefusedAsEnded };
};
