import { useIonViewDidEnter } from '@ionic/react';
import { type RefObject, useRef } from 'react';
import { firstScrollableParent } from './firstScrollableParent';
import { getScrollBehavior } from './scrollBehavior';

/** Returns to the top when the page is shown again with other content: what the watched value stands for. */
export const useScrollUp = (value: unknown, element: RefObject<HTMLElement | null>, skip: boolean) => {
  const shown = useRef(JSON.stringify(value));
  useIonViewDidEnter(() => {
    const current = JSON.stringify(value);
    if (skip || current === shown.current || !element.current) return;
    shown.current = current;
    firstScrollableParent(element.current).scrollTo({ top: 0, behavior: getScrollBehavior() });
  }, [value, skip]);
};
