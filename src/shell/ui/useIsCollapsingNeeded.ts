import { type RefObject, useEffect, useState } from 'react';

/** Whether a text has more lines than its collapsible shows when closed. */
export const useIsCollapsingNeeded = (
  collapsible: RefObject<HTMLVoxCollapsibleElement | null>,
  text: string,
) => {
  const [isNeeded, setNeeded] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text has another length
  useEffect(() => {
    let isCurrent = true;
    customElements
      .whenDefined('vox-collapsible')
      .then(() => collapsible.current?.isCollapsingNeeded())
      .then((answer) => isCurrent && setNeeded(!!answer), console.error);
    return () => {
      isCurrent = false;
    };
  }, [collapsible, text]);
  return isNeeded;
};
