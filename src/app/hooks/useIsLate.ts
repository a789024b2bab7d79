import { useEffect, useState } from 'react';

/** Whether its component has been there for that long, in ms. */
export const useIsLate = (patience: number) => {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, [patience]);
  return isLate;
};
