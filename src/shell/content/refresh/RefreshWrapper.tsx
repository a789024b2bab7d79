import { Children, createContext, isValidElement, type ReactNode, useContext } from 'react';
import { useRefetch } from '@/app/refetch/refetchRegistry';
import { PullToRefresh } from '@/shell/ui/PullToRefresh';
import { refreshSettings, refreshSpinner, showRefreshed } from './refreshSettings';

/** Whether what surrounds a component can be pulled already. */
const InsideRefreshContext = createContext(false);

/** The component itself, taken out of what memoises it. */
const unwrapType = (type: unknown): unknown =>
  typeof type === 'object' && type !== null && 'type' in type ? unwrapType(type.type) : type;

export const hasNestedRefreshWrapperChild = (children: ReactNode): boolean =>
  Children.toArray(children).some(
    (child) =>
      isValidElement<{ children?: ReactNode }>(child) &&
      (unwrapType(child.type) === RefreshWrapper || hasNestedRefreshWrapperChild(child.props.children)),
  );

/** Pulling the content down loads everything on its page again, if there is anything to load. */
export const RefreshWrapper = ({ children }: { children?: ReactNode }) => {
  const { hasRefetch, refetchAll } = useRefetch();
  const isInside = useContext(InsideRefreshContext);
  if (isInside || hasNestedRefreshWrapperChild(children)) return children;

  const refresh = async () => {
    await refetchAll();
    await showRefreshed();
  };
  return (
    <InsideRefreshContext value={true}>
      <PullToRefresh
        {...refreshSettings}
        isEnabled={hasRefetch}
        onRefresh={refresh}
        refreshingContent={refreshSpinner}
      >
        {children}
      </PullToRefresh>
    </InsideRefreshContext>
  );
};
