/*
 * Reads the leading whole number of the height, so "24px" gives 24; a missing or unreadable height
 * gives 0.
 */
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';

export const DividerFn = ({ height }: { height?: string | number }) => (
  <VariableHeightDivider dividerHeight={Number.parseInt(String(height), 10) || 0} />
);
