import { createContext, type ReactNode, useContext } from 'react';
import type { AppBarProps } from './PageAppBar';
import './pages.css';

interface ContentWrapperProps {
  id?: string;
  children?: ReactNode;
  className?: string;
}

/** A page has one main part, also when a wizard inside it brings page frames of its own. */
export const InsideMainContext = createContext(false);

/** The scrolling part of a page, below its app bar. */
export const ContentWrapper = ({ id, children, className = '' }: ContentWrapperProps) => {
  const Block = useContext(InsideMainContext) ? 'div' : 'main';
  return (
    <Block id={id} className={`page-content ${className}`.trimEnd()}>
      <InsideMainContext value={true}>{children}</InsideMainContext>
    </Block>
  );
};

export const contentClasses = (
  className: string | undefined,
  titlePosition: AppBarProps['titlePosition'],
  hasFooter: boolean,
) =>
  [className, hasFooter && 'sticky-footer', titlePosition === 'left' ? 'title-left' : 'title-center']
    .filter(Boolean)
    .join(' ');
