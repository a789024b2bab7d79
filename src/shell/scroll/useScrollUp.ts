import { useIonViewDidEnter, useIonViewWillLeave } from '@ionic/react';
import { type RefObject, useRef } from 'react';
import { firstScrollableParent } from './firstScrollableParent';
import { getScrollBehavior } from './scrollBehavior';

/**
 * A list is where it was when its page is shown again, or at its top with other content: what the watched value
 * stands for.
 */
export const useScrollUp = (value: unknown, element: RefObject<HTMLElement | null>, skip: boolean) => {
  const shown = useRef<string>(undefined);
  // What became known while the page was in front, such as the saved filters, is no other content.
  useIonViewWillLeave(() => {
    shown.current ??= JSON.stringify(value);
    // Behind another page it may be sorted anew, and back again: it keeps its height, and follows no single card.
    const { style, offsetHeight } = element.current ?? {};
    if (style && offsetHeight)
      Object.assign(style, { minHeight: `${offsetHeight}px`, overflowAnchor: 'none' });
  }, [value]);
  useIonViewDidEnter(() => {
    const current = JSON.stringify(value);
    if (element.current) Object.assign(element.current.style, { minHeight: '', overflowAnchor: '' });
    if (skip || shown.current === undefined) return;
    const isOther = current !== shown.current;
    shown.current = undefined;
    if (!isOther || !element.current) return;
    firstScrollableParent(element.current).scrollTo({ top: 0, behavior: getScrollBehavior() });
  }, [value, skip]);
};
