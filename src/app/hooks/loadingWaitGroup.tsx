import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useId,
  useMemo,
  useRef,
  useState,
} from 'react';

/** Blocks that are ready within this time of one another appear together. */
const SETTLE_TIME = 500;

interface LoadingWaitGroup {
  isLoading: boolean;
  setLoading: (member: string, isLoading: boolean) => void;
}

export const LoadingWaitGroupContext = createContext<LoadingWaitGroup>({
  isLoading: false,
  setLoading: () => {},
});

/** Lets the blocks of a page keep their placeholders until all are ready; once shown they stay. */
export const LoadingWaitGroupProvider = ({ children }: { children: ReactNode }) => {
  const [isLoading, setIsLoading] = useState(true);
  const members = useRef(new Map<string, boolean>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const review = useCallback(() => {
    clearTimeout(timer.current);
    if ([...members.current.values()].includes(true)) return;
    timer.current = setTimeout(() => setIsLoading(false), SETTLE_TIME);
  }, []);

  const setLoading = useCallback(
    (member: string, memberIsLoading: boolean) => {
      if (members.current.get(member) === memberIsLoading) return;
      members.current.set(member, memberIsLoading);
      review();
    },
    [review],
  );

  useEffect(() => {
    review();
    return () => clearTimeout(timer.current);
  }, [review]);

  const group = useMemo(() => ({ isLoading, setLoading }), [isLoading, setLoading]);
  return <LoadingWaitGroupContext value={group}>{children}</LoadingWaitGroupContext>;
};

/** Reports whether the calling block is loading, and gives whether its page is. */
export const useIsLoadingWaitGroup = (isLoading: boolean) => {
  const group = useContext(LoadingWaitGroupContext);
  const member = useId();
  const { setLoading } = group;
  useEffect(() => {
    setLoading(member, isLoading);
    // A block that goes away while it loads must not keep the others waiting.
    return () => setLoading(member, false);
  }, [setLoading, member, isLoading]);
  return group.isLoading;
};
