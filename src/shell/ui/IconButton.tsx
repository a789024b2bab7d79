import type { CSSProperties } from 'react';
import { VoxButton, VoxIcon } from 'vox-design-system/react';

export interface IconButtonProps {
  name: string;
  /** What the button does, for screen readers. */
  label: string;
  /** "custom" takes its colour from around it. */
  preset?: 'custom' | 'info';
  /** Of the icon, in steps of 4 px. */
  size?: number;
  /** On which sides the button reaches over its surroundings, so that the icon lines up with them. */
  overhang?: 'all' | 'left';
  color?: string;
  className?: string;
  style?: CSSProperties;
  onVoxClick?: (event: Event) => void;
}

export const IconButton = ({
  name,
  label,
  preset = 'custom',
  size = 6,
  color,
  style,
  ...button
}: IconButtonProps) => (
  <VoxButton
    variant="text"
    preset={preset}
    aspectSquare
    pill
    inputAria={{ label }}
    style={{
      ...(preset === 'custom' && {
        '--vox-button-text-color': color ?? 'currentColor',
        '--vox-button-text-color-hover': color ?? 'currentColor',
      }),
      ...style,
    }}
    {...button}
  >
    <VoxIcon name={name} size={size} />
  </VoxButton>
);
