/*
 * Draws a raised bar with rounded upper corners for the foot of a page, and makes its height known
 * through `useFooterSpace`.
 */
import type { CSSProperties, ReactNode } from 'react';
import { useAppTheme } from '@/app/theme/themeContext';
import { useFooterSpace } from './useFooterSpace';
import './pages.css';

export interface PageFooterProps {
  children?: ReactNode;
  className?: string;
  position?: CSSProperties['position'];
}

export const PageFooter = ({ children, className = '', position = 'absolute' }: PageFooterProps) => {
  const { components, shadows } = useAppTheme();
  // Belongs on the outer `footer`: its full height is what `--footer-space` is expected to hold.
  const footer = useFooterSpace();

  return (
    <footer ref={footer} className={`page-footer ${className}`.trimEnd()} style={{ position }}>
      <div
        className="page-footer__paper"
        style={{
          boxShadow: shadows[4],
          borderRadius: `${components.paper.borderRadius}px ${components.paper.borderRadius}px 0 0`,
        }}
      >
        {children}
      </div>
    </footer>
  );
};
