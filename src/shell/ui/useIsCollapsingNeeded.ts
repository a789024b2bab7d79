import { type RefObject, useEffect, useState } from 'react';

/** Whether a text has more lines than its collapsible shows when closed. */
export const useIsCollapsingNeeded = (
  collapsible: RefObject<HTMLVoxCollapsibleElement | null>,
  text: string,
) => {
  const [isNeeded, setNeeded] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text has another length
  useEffect(() => {
    const element = collapsible.current;
    if (!element) return;
    let isCurrent = true;
    const ask = () =>
      customElements
        .whenDefined('vox-collapsible')
        .then(() => element.isCollapsingNeeded())
        .then((answer) => isCurrent && setNeeded(answer), console.error);
    ask();
    // Fonts come late, and phones turn.
    const observer = new ResizeObserver(ask);
    observer.observe(element);
    return () => {
      isCurrent = false;
      observer.disconnect();
    };
  }, [collapsible, text]);
  return isNeeded;
};
