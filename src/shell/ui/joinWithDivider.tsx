import type { ComponentProps, ReactNode } from 'react';
import { VoxDivider } from 'vox-design-system/react';
import { VariableHeightDivider } from './VariableHeightDivider';

/** Puts a divider between the entries that are there; a band when it gets a height, in steps of 8 px. */
export const joinWithDivider = (
  entries: ReactNode[],
  dividerHeight?: number,
  className?: string,
  dividerProps?: ComponentProps<typeof VoxDivider>,
): ReactNode[] =>
  entries.filter(Boolean).flatMap((entry, index) => {
    if (index === 0) return [entry];
    const key = `divider-${index}`;
    const divider = dividerHeight ? (
      <VariableHeightDivider key={key} dividerHeight={dividerHeight} className={className} />
    ) : (
      <VoxDivider key={key} className={className} {...dividerProps} />
    );
    return [divider, entry];
  });
