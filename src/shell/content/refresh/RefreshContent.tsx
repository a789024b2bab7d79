import { memo, type ReactNode } from 'react';
import { PullToRefresh } from '@/shell/ui/PullToRefresh';
import { refreshSettings, refreshSpinner, showRefreshed } from './refreshSettings';
import './RefreshContent.css';

interface RefreshContentProps {
  /** Not waited for: what it loads shows its own progress. */
  onRefresh: () => unknown;
  children?: ReactNode;
  /** Keeps the spinner as far from the top as the page's content. */
  marginTop?: boolean;
  className?: string;
  backgroundColor?: string;
}

export const RefreshContent = memo(
  ({ onRefresh, children, marginTop = false, className = '', backgroundColor }: RefreshContentProps) => (
    <PullToRefresh
      {...refreshSettings}
      className={`refresh-content ${className}`.trimEnd()}
      backgroundColor={backgroundColor}
      onRefresh={async () => {
        onRefresh();
        await showRefreshed();
      }}
      refreshingContent={
        marginTop ? (
          <div style={{ marginTop: 'var(--content-padding)' }}>{refreshSpinner}</div>
        ) : (
          refreshSpinner
        )
      }
    >
      {children}
    </PullToRefresh>
  ),
);
