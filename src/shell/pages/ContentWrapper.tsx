import type { ReactNode } from 'react';
import type { AppBarProps } from './PageAppBar';
import './pages.css';

interface ContentWrapperProps {
  id?: string;
  children?: ReactNode;
  className?: string;
}

/** The scrolling part of a page, below its app bar. */
export const ContentWrapper = ({ id, children, className = '' }: ContentWrapperProps) => (
  <main id={id} className={`page-content ${className}`.trimEnd()}>
    {children}
  </main>
);

export const contentClasses = (
  className: string | undefined,
  titlePosition: AppBarProps['titlePosition'],
  hasFooter: boolean,
) =>
  [className, hasFooter && 'sticky-footer', titlePosition === 'left' ? 'title-left' : 'title-center']
    .filter(Boolean)
    .join(' ');
