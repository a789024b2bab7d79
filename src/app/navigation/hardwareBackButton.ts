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
  /** For what covers the whole app. */
  BUSY: 430,
} as const;

/** Takes the phone's back button until the returned function is called. */
export const takeBackButton = (priority: number, onBack: () => unknown) => {
  const register = (event: Event) => (event as BackButtonEvent).detail.register(priority, () => onBack());
  document.addEventListener('ionBackButton', register);
  return () => document.removeEventListener('ionBackButton', register);
};

/** Takes the phone's back button while the calling page is in view and `active`. */
export const useHardwareBackButton = (priority: number, onBack: () => unknown, active = true) => {
  const latest = useRef(onBack);
  // Before the user can press it: a later effect would still go back from the step before.
  useLayoutEffect(() => {
    latest.current = onBack;
  });
  const listening = usePageIsInView() && active;
  useEffect(
    () => (listening ? takeBackButton(priority, () => latest.current()) : undefined),
    [listening, priority],
  );
};

/** While the calling page is in view, the hardware back button leaves the app. */
export const useExitAppOnBackButton = () => useHardwareBackButton(BackButtonPriority.EXIT_APP, app.exit);
