import { useEffect, useState } from 'react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { LoggingService } from '@/app/logging/loggingService';
import { historyRef } from '@/app/navigation/historyRef';
import { SessionService } from '@/app/session/sessionService';
import { useAppDispatch } from '@/app/store/hooks';
import { apiSlice } from '@/housing/client/apiSlice';
import { useZoekendeIdFromToken } from '@/housing/hooks/useZoekendeIdFromToken';
import { Backdrop } from '@/shell/frame/Backdrop';
import { Icon } from '@/shell/ui/Icon';
import { ActivatePage } from './ActivatePage';
import { activatePageExecuteWithDelay } from './activatePageExecuteWithDelay';
import { storeFailedAttempts } from './failedAttempts';
import { useActivateRedirectUrl } from './useActivateRedirectUrl';

/** Whether something takes so long that the user wants to be told. */
const useTakesLong = (isRunning: boolean) => {
  const [takesLong, setTakesLong] = useState(false);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setTakesLong(true), 500);
    return () => {
      clearTimeout(timer);
      setTakesLong(false);
    };
  }, [isRunning]);
  return takesLong;
};

/** The unlock page of the home seekers' app: fresh data, and on to what waits for the user. */
export const AppActivatePage = () => {
  const dispatch = useAppDispatch();
  const zoekendeId = useZoekendeIdFromToken();
  const [pin, setPin] = useState('');
  const [attempts, setAttempts] = useState(0);
  const [isUnlocked, setUnlocked] = useState(false);
  const landingPath = useActivateRedirectUrl(!isUnlocked);
  const isWaiting = useTakesLong(isUnlocked);

  useEffect(() => {
    if (!isUnlocked || !landingPath) return;
    setUnlocked(false);
    setPin('');
    // A tapped message or an ended registration may have led elsewhere meanwhile.
    if (historyRef.current.location.pathname === '/activate') {
      historyRef.current.replace(landingPath, { direction: 'forward' });
    }
  }, [isUnlocked, landingPath]);

  const activate = async () => {
    if (zoekendeId) {
      LoggingService.setUserId(zoekendeId);
      FirebaseAnalyticsService.setUserId(zoekendeId);
    }
    FirebaseAnalyticsService.logEvent('Unlock_App');
    // Pages that find the app open and the cache empty at once keep what they show until the next answers come.
    dispatch(apiSlice.util.resetApiState());
    await SessionService.activateSession();
    await storeFailedAttempts(0);
    setAttempts(0);
    activatePageExecuteWithDelay(() => setUnlocked(true));
  };

  return (
    <>
      <ActivatePage
        activate={activate}
        IconAbovePin={<Icon name="customer-logo" />}
        pin={pin}
        setPin={setPin}
        attempts={attempts}
        setAttempts={setAttempts}
      />
      <Backdrop showBackdrop={isWaiting} />
    </>
  );
};
