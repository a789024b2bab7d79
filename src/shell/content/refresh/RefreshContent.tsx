import { memo, type ReactNode } from 'react';
import { useRefetch } from '@/app/refetch/refetchRegistry';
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

/** Pulling the content down loads again what the page says, and what the parts in it have registered. */
export const RefreshContent = memo(
  ({ onRefresh, children, marginTop = false, className = '', backgroundColor }: RefreshContentProps) => {
    const { refetchAll } = useRefetch();
    return (
      <PullToRefresh
        {...refreshSettings}
        className={`refresh-content ${className}`.trimEnd()}
        backgroundColor={backgroundColor}
        onRefresh={async () => {
          onRefresh();
          refetchAll().catch(console.error);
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
    );
  },
);
