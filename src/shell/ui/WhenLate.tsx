import { type ReactNode, useEffect, useState } from 'react';

/** In ms: for this long a place waits for its content before it says so. */
const PATIENCE = 250;

/** Tells of a wait only those who have one: what is at hand comes without a flash. */
export const WhenLate = ({ children }: { children: ReactNode }) => {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isLate && children;
};
