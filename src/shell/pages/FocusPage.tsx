/*
 * Lays out one task as a page whose app bar and footer are both optional. The footer comes as a
 * function, called at each render with `nextStep` and `isActive`, so its button can move a wizard
 * on without knowing which one.
 */
import type { ReactNode } from 'react';
import { LoadingWaitGroupProvider } from '@/app/hooks/loadingWaitGroup';
import { ContentWrapper, contentClasses } from './ContentWrapper';
import { PageAppBar } from './PageAppBar';
import { PageFooter, type PageFooterProps } from './PageFooter';
import type { FooterContent, WizardStepProps } from './wizard';

/**
 * The frame does nothing with `transitions`; `WizardPage` takes it back in for its focus.
 */
export interface FocusPageProps extends Omit<WizardStepProps, 'transitions'> {
  id?: string;
  children?: ReactNode;
  className?: string;
  FooterContent?: FooterContent;
  pageFooterProps?: PageFooterProps;
}

/**
 * Stands in outside a group of steps, so that `FooterContent` can call `nextStep` without a check.
 */
const goNowhere = () => {};

/** A page for one task, such as a step of a wizard. Without `appbarProps` it has no app bar. */
export const FocusPage = ({
  id,
  isActive = true,
  nextStep = goNowhere,
  children,
  className,
  appbarProps,
  FooterContent,
  pageFooterProps,
}: FocusPageProps) => (
  <LoadingWaitGroupProvider>
    <div className="page">
      {appbarProps && <PageAppBar {...appbarProps} />}
      <ContentWrapper
        id={id}
        className={contentClasses(className, appbarProps?.titlePosition, !!FooterContent)}
      >
        {children}
      </ContentWrapper>
      {FooterContent && <PageFooter {...pageFooterProps}>{FooterContent(nextStep, isActive)}</PageFooter>}
    </div>
  </LoadingWaitGroupProvider>
);
