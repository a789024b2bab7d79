import type { ReactNode } from 'react';
import { useRefetch, useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { ErrorComponent } from '../frame/ErrorComponent';
import { CentredSpinner } from './CentredSpinner';

export interface AnsweredQuery<Data> {
  /** What there is to show: of the same subject, though perhaps from before. */
  data?: Data;
  isError: boolean;
  isFetching: boolean;
  refetch: () => unknown;
}

/** Trying again repeats all that has failed on the page. */
const Failure = ({ refetch }: { refetch: () => unknown }) => {
  useRegisterRefetch(refetch);
  const { refetchAll, hasRefetch } = useRefetch();
  const retry = async () => (hasRefetch ? refetchAll() : refetch());
  return <ErrorComponent className="error-block--fill" retryFunction={() => retry().catch(console.error)} />;
};

interface AnswerProps<Data> {
  query: AnsweredQuery<Data>;
  /** Of the size of what comes. */
  skeleton?: ReactNode;
  children: (data: Data) => ReactNode;
}

/** What a query has brought. A refresh that fails leaves it; an error stands only where there is nothing to show. */
export const Answer = <Data,>({ query, skeleton = <CentredSpinner />, children }: AnswerProps<Data>) => {
  const { data, isError, isFetching, refetch } = query;
  if (data !== undefined) return children(data);
  return isError && !isFetching ? <Failure refetch={refetch} /> : skeleton;
};
