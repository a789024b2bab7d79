/*
 * Locks or frees the screen's orientation and reports its changes, from the shell on a phone and
 * from a media query in a browser. Failures to lock or unlock end in the console, so callers need
 * not wait.
 */
import { orientation } from '@/app/platform/screen';
import { isNative } from '@/app/platform/shell';

export type OrientationType =
  | 'landscape'
  | 'landscape-primary'
  | 'landscape-secondary'
  | 'portrait'
  | 'portrait-primary'
  | 'portrait-secondary';

type OrientationListener = (change: { type: OrientationType }) => void;

/**
 * Reports changes only, not the position at the start.
 */
const listenInBrowser = (listener: OrientationListener) => {
  const portrait = matchMedia('screen and (orientation:portrait)');
  const report = ({ matches }: MediaQueryListEvent) => listener({ type: matches ? 'portrait' : 'landscape' });
  portrait.addEventListener('change', report);
  return () => portrait.removeEventListener('change', report);
};

/** The app stands upright, but for what is better seen on a turned phone. */
export const ScreenOrientationService = {
  // The full-screen hooks pass this on as a bare function, so it must not rely on this.
  lock() {
    orientation.lockPortrait().catch(console.error);
  },
  unlock() {
    orientation.unlock().catch(console.error);
  },
  async onChange(listener: OrientationListener) {
    const stop = isNative() ? orientation.onChange(listener) : listenInBrowser(listener);
    return { remove: async () => stop() };
  },
};
