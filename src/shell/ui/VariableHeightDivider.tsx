import type { Ref } from 'react';
import './VariableHeightDivider.css';

interface VariableHeightDividerProps {
  /** In steps of 8 px. */
  dividerHeight: number;
  className?: string;
  ref?: Ref<HTMLDivElement>;
}

/** A grey band over the full width of a card. */
export const VariableHeightDivider = ({ dividerHeight, className = '', ref }: VariableHeightDividerProps) => (
  <div
    ref={ref}
    className={`variable-height-divider ${className}`.trimEnd()}
    style={{ height: dividerHeight * 8 }}
  />
);
