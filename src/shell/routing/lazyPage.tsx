import { type ComponentType, createContext, createElement, useContext, useEffect, useState } from 'react';
import { untilLoaded } from 'vox-design-system';
import { useIsLate } from '@/app/hooks/useIsLate';
import { LoggingService } from '@/app/logging/loggingService';
import { PageLocationContext } from '@/app/navigation/pageLocation';
import { AwaitedPage, PATIENCE } from '@/shell/pages/AwaitedPage';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { MissingCode } from './MissingCode';

type PageModule<Name extends string, Props> = Record<Name, ComponentType<Props>>;

/** Whether what surrounds a component is a page of its own already. */
export const InsidePageContext = createContext(false);

const AwaitedPart = () => useIsLate(PATIENCE) && <CentredSpinner />;

/**
 * A page whose code loads when it is first opened: `lazyPage(() => import('./OffersPage'), 'OffersPage')`.
 * The page before it stays until then. React's own lazy components wait behind a placeholder, which
 * React holds for 300 ms even when the code is there at once.
 */
export const lazyPage = <Name extends string, Props extends object>(
  load: () => Promise<PageModule<Name, Props>>,
  name: Name,
) => {
  let page: ComponentType<Props> | undefined;
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each page, when its module loads
  const LazyPage = (props: Props) => {
    const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
    const [attempt, setAttempt] = useState(0);
    const isPart = useContext(InsidePageContext);
    const isShown = !!useContext(PageLocationContext);

    // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks at once
    useEffect(() => {
      if (page) return;
      let isWanted = true;
      let failures = 0;
      const onFailure = (error: unknown) => {
        if (!isWanted) throw error;
        failures += 1;
        // A weak connection loses single files: the second loss is worth a word.
        if (failures !== 2) return;
        LoggingService.error(`The code of ${name} is missing`, { error: LoggingService.formatError(error) });
        setState('failed');
      };
      untilLoaded(load, onFailure).then(
        (module) => {
          page = module[name];
          setState('loaded');
        },
        () => {},
      );
      return () => {
        isWanted = false;
      };
    }, [attempt]);

    const retry = () => {
      setState('loading');
      setAttempt(attempt + 1);
    };

    if (page) return <InsidePageContext value={true}>{createElement(page, props)}</InsidePageContext>;
    // What works in the background has no place to tell of it.
    if (!isShown) return null;
    if (state === 'failed') return <MissingCode isPage={!isPart} onRetry={retry} />;
    return isPart ? <AwaitedPart /> : <AwaitedPage />;
  };
  return LazyPage;
};
