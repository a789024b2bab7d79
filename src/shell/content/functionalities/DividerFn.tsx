import { VariableHeightDivider } from '@/shell/kit/VariableHeightDivider';

export const DividerFn = ({ height }: { height?: string | number }) => (
  <VariableHeightDivider dividerHeight={Number.parseInt(String(height), 10) || 0} />
);
