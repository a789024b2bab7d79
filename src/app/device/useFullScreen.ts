import { useEffect } from 'react';
import { BackButtonPriority, useHardwareBackButton } from '../navigation/hardwareBackButton';
import { usePageIsInView } from '../navigation/pageLocation';
import { ScreenOrientationService } from './screenOrientationService';

/**
 * For pictures, films and documents over the whole screen: they turn with the phone, while the app itself stands
 * upright, and the phone's back button closes them. False while another page than their own is in front.
 */
export const useFullScreen = (isOpen: boolean, close: () => unknown) => {
  const isShown = usePageIsInView() && isOpen;
  useHardwareBackButton(BackButtonPriority.FULL_SCREEN, close, isShown);
  useEffect(() => {
    if (!isShown) return;
    ScreenOrientationService.unlock();
    return ScreenOrientationService.lock;
  }, [isShown]);
  return isShown;
};
