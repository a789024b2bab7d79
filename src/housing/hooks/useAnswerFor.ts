import { useState } from 'react';

export interface Answer<Data> {
  /** The last answer, which may be to an earlier question. */
  data: Data | undefined;
  /** The answer to this very question. */
  currentData: Data | undefined;
  /** There is nothing to show yet. */
  isLoading: boolean;
  isFetching: boolean;
  isSuccess: boolean;
  isError: boolean;
  error: unknown;
  refetch: () => unknown;
}

type QueryState<Data> = Pick<Answer<Data>, 'isFetching' | 'isSuccess' | 'isError' | 'refetch'> & {
  currentData?: Data;
  isUninitialized: boolean;
  error?: unknown;
};

/** The query itself would throw when it has not been sent yet. */
const nothingToRefetch = () => {};

/**
 * Keeps an answer while it is asked again, in another language for instance. The query itself would also
 * keep it for the next user of the phone.
 */
export const useAnswerFor = <Data>(
  owner: number | string | undefined,
  query: QueryState<Data>,
): Answer<Data> => {
  const { currentData, isUninitialized, isFetching, isSuccess, isError, error, refetch } = query;
  const [last, setLast] = useState({ owner, answer: currentData });
  const answer = currentData ?? (last.owner === owner ? last.answer : undefined);
  if (last.owner !== owner || last.answer !== answer) setLast({ owner, answer });
  return {
    data: answer,
    currentData,
    isLoading: isFetching && answer === undefined,
    isFetching,
    isSuccess,
    isError,
    error,
    refetch: isUninitialized ? nothingToRefetch : refetch,
  };
};
