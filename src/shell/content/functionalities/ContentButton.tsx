import type { ReactNode } from 'react';
import { VoxButton } from 'vox-design-system/react';
import './ContentButton.css';

/** How the portal may dress a button; what is empty counts as not given. */
export interface ButtonLook {
  variant?: 'contained' | 'outlined' | 'text';
  /** A preset of the design system; "default" stands for the primary one. */
  color?: string;
  fullWidth?: boolean;
}

interface ContentButtonProps extends ButtonLook {
  disabled?: boolean;
  onClick: (event: Event) => void;
  children: ReactNode;
}

export const ContentButton = ({
  variant,
  color,
  fullWidth = true,
  disabled,
  onClick,
  children,
}: ContentButtonProps) => (
  <div className={`content-button ${fullWidth ? 'content-button--full' : ''}`.trimEnd()}>
    <VoxButton
      className={fullWidth ? 'vox-block' : undefined}
      preset={!color || color === 'default' ? 'primary' : color}
      variant={variant || 'contained'}
      disabled={disabled}
      onVoxClick={onClick}
    >
      {children}
    </VoxButton>
  </div>
);
