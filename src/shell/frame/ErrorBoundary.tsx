import { Component, type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { LinkService } from '@/app/browser/linkService';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { clearError, setError } from '@/app/store/sections/error';
import { ErrorPageContent, type ErrorPageContentProps } from './ErrorPageContent';

interface ErrorDispatchBaseProps {
  dispatchError: (error: Error) => void;
  children?: ReactNode;
}

/** Reports what its children throw while they are drawn. What is shown then is for the page around it. */
export class ErrorDispatchBase extends Component<ErrorDispatchBaseProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    this.props.dispatchError(error instanceof Error ? error : new Error(String(error)));
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

export const ErrorDispatch = ({ children }: { children?: ReactNode }) => {
  const dispatch = useAppDispatch();
  return (
    <ErrorDispatchBase dispatchError={(error) => dispatch(setError(error))}>{children}</ErrorDispatchBase>
  );
};

const reloadPage = () => window.location.reload();
const openPortal = () => window.location.assign(LinkService.getPublicUrl());

interface ErrorDisplayProps {
  children?: ReactNode;
  /** Whether only this part of the app failed. */
  recoverableError?: boolean;
  errorPageContentProps?: Partial<ErrorPageContentProps>;
}

/** Shows the error page in place of its children while there is an error. */
export const ErrorDisplay = ({
  children,
  recoverableError = false,
  errorPageContentProps,
}: ErrorDisplayProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { hasError, error } = useAppSelector((state) => state.error);

  // An error from before belongs to a screen that is gone.
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    if (!hasError) return;
    dispatch(clearError());
    historyRef.current.push('/');
  }, []);

  // Cleared any sooner, the page that failed would fail once more.
  useEffect(() => {
    if (!hasError) return;
    return historyRef.current.listen(() => dispatch(clearError()));
  }, [hasError, dispatch]);

  if (!hasError) return children;
  const texts = recoverableError
    ? {
        secondaryText: t('error.generic.retryNavigating'),
        actionText: t('error.generic.useTheWebsite'),
        buttonText: t('error.generic.websiteButton'),
        buttonClick: openPortal,
        homeButtonText: t('error.generic.homeButton'),
      }
    : {
        secondaryText: t('error.generic.noLongerWorking'),
        actionText: t('error.generic.errorWillBeReported'),
        buttonClick: reloadPage,
        homeButtonText: t('error.generic.tryAgainButton'),
      };
  return (
    <div className="ion-page">
      <ErrorPageContent
        error={String(error)}
        titleText={t('error.generic.somethingWentWrong')}
        {...texts}
        {...errorPageContentProps}
        homeLocation="/"
      />
    </div>
  );
};

export const ErrorBoundary = ({ children }: { children?: ReactNode }) => (
  <ErrorDisplay>
    <ErrorDispatch>{children}</ErrorDispatch>
  </ErrorDisplay>
);
