import { useIonViewDidEnter, useIonViewWillLeave } from '@ionic/react';
import type { RefObject } from 'react';

/** Has the user find a list where they left it, whatever it showed behind another page: sorted anew, and back again. */
export const useKeptPlace = (list: RefObject<HTMLElement | null>) => {
  useIonViewWillLeave(() => {
    const { style, offsetHeight } = list.current ?? {};
    // It follows no single card.
    if (style && offsetHeight)
      Object.assign(style, { minHeight: `${offsetHeight}px`, overflowAnchor: 'none' });
  }, []);
  useIonViewDidEnter(() => {
    if (list.current) Object.assign(list.current.style, { minHeight: '', overflowAnchor: '' });
  }, []);
};
