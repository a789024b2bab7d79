import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';

export type Refetch = () => unknown;

/** A page's registry of what can load again, for pull to refresh and retry buttons. */
export interface RefetchContextValue {
  /** Gives the function that removes the registration. */
  register: (refetch: Refetch) => () => void;
  /** Settles once everything has; fails with the first failure. */
  refetchAll: () => Promise<void>;
  hasRefetch: boolean;
}

export const RefetchContext = createContext<RefetchContextValue>({
  register: () => () => {},
  refetchAll: () => Promise.resolve(),
  hasRefetch: false,
});

export const RefetchProvider = ({ children }: { children: ReactNode }) => {
  const [hasRefetch, setHasRefetch] = useState(false);
  const [registry] = useState(() => {
    const registered = new Map<number, Refetch>();
    let count = 0;
    return {
      register: (refetch: Refetch) => {
        const key = ++count;
        registered.set(key, refetch);
        setHasRefetch(true);
        return () => {
          registered.delete(key);
          setHasRefetch(registered.size > 0);
        };
      },
      refetchAll: async () => {
        const outcomes = await Promise.allSettled([...registered.values()].map(async (refetch) => refetch()));
        const failure = outcomes.find((outcome) => outcome.status === 'rejected');
        if (failure) throw failure.reason;
      },
    };
  });
  const value = useMemo(() => ({ ...registry, hasRefetch }), [registry, hasRefetch]);
  return <RefetchContext value={value}>{children}</RefetchContext>;
};

export const useRefetch = () => useContext(RefetchContext);

/** Has the page load this again together with the rest, while the caller is mounted and not skipped. */
export const useRegisterRefetch = (refetch: Refetch, skip = false) => {
  const { register } = useRefetch();
  useEffect(() => (skip ? undefined : register(refetch)), [register, refetch, skip]);
};
