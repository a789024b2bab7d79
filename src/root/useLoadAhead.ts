import { useEffect } from 'react';
import { useAppSelector } from '@/app/store/hooks';

/** In ms: the first page comes first. */
const STARTED_AFTER = 1000;

const start = () =>
  import('./loadAhead').then(
    ({ loadAhead }) => loadAhead(),
    // Without it each page loads its own code when it opens.
    () => {},
  );

/** Once a user is in, the code of the next pages comes while the browser is idle: they then open at once. */
export const useLoadAhead = () => {
  const isLoggedIn = useAppSelector(({ user }) => Boolean(user.token));
  useEffect(() => {
    if (!isLoggedIn) return;
    const timer = setTimeout(start, STARTED_AFTER);
    return () => clearTimeout(timer);
  }, [isLoggedIn]);
};
