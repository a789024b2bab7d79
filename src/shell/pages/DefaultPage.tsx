/*
 * Frames a page as an app bar, a content part and, if `StickyFooter` is given, a footer, inside
 * providers for loading and refetching. `titlePosition` goes both to the bar and into the classes
 * of the content, so that the two agree on where the title stands.
 */
import type { ReactNode } from 'react';
import { LoadingWaitGroupProvider } from '@/app/hooks/loadingWaitGroup';
import { RefetchProvider } from '@/app/refetch/refetchRegistry';
import { ContentWrapper, contentClasses } from './ContentWrapper';
import { type AppBarProps, PageAppBar } from './PageAppBar';
import { PageFooter, type PageFooterProps } from './PageFooter';

export interface DefaultPageProps {
  children?: ReactNode;
  className?: string;
  /**
   * Spread after `dataOverlay` on the bar, so a `dataOverlay` given here goes over what follows
   * from `neutralPage`.
   */
  appbarProps?: AppBarProps;
  StickyFooter?: ReactNode;
  pageFooterProps?: PageFooterProps;
  /** White, without the app's own background. */
  neutralPage?: boolean;
}

export const DefaultPage = ({
  children,
  className,
  appbarProps = {},
  StickyFooter,
  pageFooterProps,
  neutralPage = false,
}: DefaultPageProps) => (
  <LoadingWaitGroupProvider>
    <RefetchProvider>
      <div className={`page ${neutralPage ? 'vox-bg-white' : ''}`.trimEnd()}>
        <PageAppBar dataOverlay={neutralPage} {...appbarProps} />
        <ContentWrapper className={contentClasses(className, appbarProps.titlePosition, !!StickyFooter)}>
          {children}
        </ContentWrapper>
        {StickyFooter && <PageFooter {...pageFooterProps}>{StickyFooter}</PageFooter>}
      </div>
    </RefetchProvider>
  </LoadingWaitGroupProvider>
);
