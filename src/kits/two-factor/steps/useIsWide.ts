/*
 * Tells whether the window is at least 600 pixels wide and follows changes; without matchMedia the
 * answer is false.
 */
import { useSyncExternalStore } from 'react';

const wide = globalThis.matchMedia?.('(min-width: 600px)');

const subscribe = (onChange: () => void) => {
  wide?.addEventListener('change', onChange);
  return () => wide?.removeEventListener('change', onChange);
};

export const useIsWide = () => useSyncExternalStore(subscribe, () => wide?.matches ?? false);
