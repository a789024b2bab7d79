import type { ReactNode } from 'react';
import type { AnsweredQuery } from '../ui/Answer';
import { AwaitedPage } from './AwaitedPage';
import { LoadingErrorPage } from './LoadingErrorPage';

interface AnswerPageProps<Data> {
  query: AnsweredQuery<Data> & { error?: unknown };
  /** The way back while there is nothing to show. */
  backButton?: ReactNode;
  /** The page itself. */
  children: (data: Data) => ReactNode;
}

/** A page about what a query brings. */
export const AnswerPage = <Data,>({
  query: { data, isError, isFetching, error, refetch },
  backButton,
  children,
}: AnswerPageProps<Data>) => {
  if (data !== undefined) return children(data);
  if (isError && !isFetching) return <LoadingErrorPage error={error} onRetry={refetch} />;
  return <AwaitedPage backButton={backButton} />;
};
