import { type ComponentType, createElement, useEffect, useState } from 'react';

type PageModule<Name extends string, Props> = Record<Name, ComponentType<Props>>;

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
    const [, setOutcome] = useState<'loaded'>();
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (page) return;
      // Twice, as a weak connection loses single files.
      load()
        .catch(load)
        .then(
          (module) => {
            page = module[name];
            setOutcome('loaded');
          },
          (error: unknown) => setFailure({ error }),
        );
    }, []);
    if (failure) throw failure.error;
    return page ? createElement(page, props) : null;
  };
  return LazyPage;
};
