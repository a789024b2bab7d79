import { useEffect } from 'react';
import { ScreenOrientationService } from './screenOrientationService';

/** Pictures, films and documents over the whole screen turn with the phone; the app itself stands upright. */
export const useFreeOrientation = (isFullScreen: boolean) =>
  useEffect(() => {
    if (!isFullScreen) return;
    ScreenOrientationService.unlock();
    return ScreenOrientationService.lock;
  }, [isFullScreen]);
