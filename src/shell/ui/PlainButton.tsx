import type { ReactNode } from 'react';
import './PlainButton.css';

interface PlainButtonProps {
  children: ReactNode;
  variant?: 'contained' | 'text';
  onClick: () => void;
}

/** Looks like the design system's button, whose code may be missing: for the way out of a page that failed. */
export const PlainButton = ({ children, variant = 'contained', onClick }: PlainButtonProps) => (
  <button type="button" className={`plain-button plain-button--${variant}`} onClick={onClick}>
    {children}
  </button>
);
