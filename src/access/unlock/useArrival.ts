import { useIonViewDidEnter } from '@ionic/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { app } from '@/app/platform/app';

/**
 * Calls back once the page has come into view with the app in front, and each time that the user comes back
 * to both. A prompt of the phone over the app is no departure, though the phone may report it as one.
 */
export const useArrival = (onArrival: (arrival: { isReturn: boolean }) => unknown) => {
  const isInView = usePageIsInView();
  const isDue = useRef(false);
  const hasLeft = useRef(false);

  const arrive = useEffectEvent(async () => {
    if (!isDue.current || document.hidden || !isInView) return;
    if (!(await app.isActive()) || !isDue.current) return;
    isDue.current = false;
    await onArrival({ isReturn: hasLeft.current });
  });

  useIonViewDidEnter(() => {
    isDue.current = true;
    hasLeft.current = document.hidden;
    arrive().catch(console.error);
  });

  useEffect(() => {
    const onChange = () => {
      if (document.hidden) {
        isDue.current = true;
        hasLeft.current = true;
      }
      arrive().catch(console.error);
    };
    document.addEventListener('visibilitychange', onChange);
    const stop = app.onActiveChange(onChange);
    return () => {
      document.removeEventListener('visibilitychange', onChange);
      stop();
    };
  }, []);
};
