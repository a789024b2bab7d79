import type { ReactNode } from 'react';
import './LoadingReveal.css';

interface LoadingRevealProps {
  isLoading: boolean;
  /** Holds the place until the children are there. */
  skeleton: ReactNode;
  children: ReactNode;
}

/** Folds the placeholder away while the content unfolds in its place. */
export const LoadingReveal = ({ isLoading, skeleton, children }: LoadingRevealProps) => (
  <div className="reveal">
    <div className="reveal__skeleton" data-open={isLoading} aria-hidden="true">
      <div>{skeleton}</div>
    </div>
    <div className="reveal__content" inert={isLoading}>
      {children}
    </div>
  </div>
);
