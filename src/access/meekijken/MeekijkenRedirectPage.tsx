import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { getQyConfig } from '@/app/config/config';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppLocation } from '@/app/navigation/pageLocation';
import { beginLogin, clearStoredLogin } from '@/app/session/acceptLogin';
import { DigitCodeService } from '@/app/session/digitCodeService';
import { SessionService } from '@/app/session/sessionService';
import { userSaveTokens } from '@/app/session/userSlice';
import { useAppDispatch } from '@/app/store/hooks';
import type { AppDispatch } from '@/app/store/store';
import { isStoredZoekende, keepToZoekende, switchToZoekende } from '@/housing/switchToZoekende';
import { ErrorPageContent } from '@/shell/frame/ErrorPageContent';
import { useActivateRedirectUrl } from '../unlock/useActivateRedirectUrl';
import { authenticationServiceDecoratorQY } from './authenticationServiceDecoratorQY';

interface LookAlongRequest {
  zoekendeId: string;
  username: string;
  otp: string;
}

const readRequest = (search: string): LookAlongRequest | undefined => {
  const query = new URLSearchParams(search);
  const [zoekendeId, username, otp] = ['zoekendeId', 'username', 'otp'].map((name) => query.get(name));
  return zoekendeId && username && otp ? { zoekendeId, username, otp } : undefined;
};

/** Staff look along with one after the other, in the same window: they are asked about analytics once. */
const makeRoom = async (dispatch: AppDispatch) => {
  const mayMeasure = await FirebaseAnalyticsService.getEnabled();
  await dispatch(clearStoredLogin());
  if (mayMeasure !== null) await FirebaseAnalyticsService.setEnabled(mayMeasure);
};

const lookAlong = async ({ zoekendeId, username, otp }: LookAlongRequest, dispatch: AppDispatch) => {
  const { meekijkenDigitCode } = getQyConfig();
  // Before the one-time password is spent.
  if (!meekijkenDigitCode) throw new Error('Looking along is not set up for this customer');
  await dispatch(beginLogin());
  // Where the way in fails, the next page would show the former home seeker in place of this one.
  keepToZoekende(zoekendeId);
  const [id, setZoekendeId] = switchToZoekende();
  if (!id) throw new Error('The app cannot show the home seeker of the address here');
  const { token } = await authenticationServiceDecoratorQY.passwordlessLogin('qab', username, otp);
  // Other windows go on with the same home seeker.
  if (!isStoredZoekende()) await makeRoom(dispatch);
  setZoekendeId(zoekendeId);
  const [isLocked] = await Promise.all([
    DigitCodeService.setDigitCode(meekijkenDigitCode),
    dispatch(userSaveTokens(token, null)),
    SessionService.activateSession(),
  ]);
  if (!isLocked) throw new Error('The access code could not be stored');
};

/** Lets a member of staff see the app as a home seeker does. The portal opens this page. */
export const MeekijkenRedirectPage = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { search, pathname } = useAppLocation();
  const hasStarted = useRef(false);
  const [isLoggedIn, setLoggedIn] = useState(false);
  const [error, setError] = useState<string>();
  const landingPath = useActivateRedirectUrl(!isLoggedIn);

  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    const request = readRequest(search);
    if (!request) {
      historyRef.current.replace('/');
      return;
    }
    // A password does not stay in the address bar.
    historyRef.current.replace(pathname);
    lookAlong(request, dispatch).then(
      () => setLoggedIn(true),
      (failure: Error) => setError(failure.message),
    );
  }, [search, pathname, dispatch]);

  useEffect(() => {
    if (!isLoggedIn || !landingPath) return;
    setLoggedIn(false);
    historyRef.current.replace(landingPath);
  }, [isLoggedIn, landingPath]);

  return (
    <ErrorPageContent
      error={error}
      titleText={t('error.generic.somethingWentWrong')}
      secondaryText={t('error.generic.retryNavigating')}
      actionText=""
      buttonText=""
      homeButtonText={t('error.generic.homeButton')}
      homeLocation="/offers"
    />
  );
};
