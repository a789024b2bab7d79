import { useLayoutEffect } from 'react';
import { historyRef, type NavigationState } from '@/app/navigation/historyRef';
import { useCurrentLocation, usePageIsInView } from '@/app/navigation/pageLocation';

/** Sends the user on each time its page comes into view; a covered page stays where it is. */
export const Redirect = ({ to, state }: { to: string; state?: NavigationState }) => {
  const location = useCurrentLocation();
  const isInView = usePageIsInView();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new location asks again
  useLayoutEffect(() => {
    if (isInView) historyRef.current.replace(to, state);
  }, [location, isInView]);
  return null;
};
