import { useEffect, useState } from 'react';
import { splashScreen } from '@/app/platform/screen';
import { useAppSelector } from '@/app/store/hooks';

/** Takes the splash screen away once the content has loaded, or failed to, and the session is known. */
export const useHideSplashScreen = () => {
  const isLoading = useAppSelector(({ content }) => content.loading);
  const isChecked = useAppSelector(({ session }) => session.checked);
  const [hasLoaded, setHasLoaded] = useState(isLoading);
  if (isLoading && !hasLoaded) setHasLoaded(true);

  const isReady = hasLoaded && !isLoading && isChecked;
  useEffect(() => {
    if (isReady) splashScreen.hide().catch(console.error);
  }, [isReady]);
};
