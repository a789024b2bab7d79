import { useIonViewDidEnter, useIonViewWillLeave } from '@ionic/react';
import { type RefObject, useRef } from 'react';
import { firstScrollableParent } from './firstScrollableParent';
import { getScrollBehavior } from './scrollBehavior';

/** On their way to the top: what was read there no longer counts. */
export const goingUp = new WeakSet<Element>();

/** Shows a list from its top when its page comes back with other content: what the watched value stands for. */
export const useScrollUp = (value: unknown, element: RefObject<HTMLElement | null>, skip: boolean) => {
  const shown = useRef<string>(undefined);
  // What became known while the page was in front, such as the saved filters, is no other content.
  useIonViewWillLeave(() => {
    shown.current ??= JSON.stringify(value);
  }, [value]);
  useIonViewDidEnter(() => {
    if (skip || shown.current === undefined) return;
    const isOther = JSON.stringify(value) !== shown.current;
    shown.current = undefined;
    if (!isOther || !element.current) return;
    const scroller = firstScrollableParent(element.current);
    goingUp.add(scroller);
    scroller.scrollTo({ top: 0, behavior: getScrollBehavior() });
  }, [value, skip]);
};
