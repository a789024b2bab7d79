import { useEffect, useLayoutEffect, useRef } from 'react';
import { app } from '@/app/platform/app';
import { usePageIsInView } from './pageLocation';

interface BackButtonEvent extends CustomEvent {
  detail: { register(priority: number, handler: (next: () => void) => void): void };
}

/** The highest priority wins. */
export const BackButtonPriority = {
  GO_BACK: 0,
  EXIT_APP: 5,
  PAGE: 10,
  FULL_SCREEN: 100,
  WINDOW: 420,
} as const;

/** Takes the phone's back button while the calling page is in view and `active`. */
export const useHardwareBackButton = (priority: number, onBack: () => unknown, active = true) => {
  const latest = useRef(onBack);
  // Before the user can press it: a later effect would still go back from the step before.
  useLayoutEffect(() => {
    latest.current = onBack;
  });
  const listening = usePageIsInView() && active;
  useEffect(() => {
    if (!listening) return;
    const register = (event: Event) =>
      (event as BackButtonEvent).detail.register(priority, () => latest.current());
    document.addEventListener('ionBackButton', register);
    return () => document.removeEventListener('ionBackButton', register);
  }, [listening, priority]);
};

/** While the calling page is in view, the hardware back button leaves the app. */
export const useExitAppOnBackButton = () => useHardwareBackButton(BackButtonPriority.EXIT_APP, app.exit);
