import { type ReactNode, useEffect, useState } from 'react';
import type { AnsweredQuery } from '../ui/Answer';
import { CentredSpinner } from '../ui/CentredSpinner';
import { GoBackButton } from '../ui/GoBackButton';
import { Paper } from '../ui/Paper';
import { DefaultPage } from './DefaultPage';
import { LoadingErrorPage } from './LoadingErrorPage';

/** For this long a page waits for its content before it slides in. */
const PATIENCE = 250;

interface AnswerPageProps<Data> {
  query: AnsweredQuery<Data> & { error?: unknown };
  /** The way back while there is nothing to show. */
  backButton?: ReactNode;
  /** The page itself. */
  children: (data: Data) => ReactNode;
}

/** A page about what a query brings. Who has to wait longer sees so, and can go back. */
export const AnswerPage = <Data,>({
  query: { data, isError, isFetching, error, refetch },
  backButton = <GoBackButton />,
  children,
}: AnswerPageProps<Data>) => {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  if (data !== undefined) return children(data);
  if (isError && !isFetching) return <LoadingErrorPage error={error} onRetry={refetch} />;
  return (
    isLate && (
      <DefaultPage appbarProps={{ contentLeft: backButton }}>
        <Paper>
          <CentredSpinner />
        </Paper>
      </DefaultPage>
    )
  );
};
