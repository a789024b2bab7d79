import { useState } from 'react';

interface QueryState<Answer> {
  data?: Answer;
  currentData?: Answer;
  isFetching: boolean;
  isError: boolean;
  error?: unknown;
  refetch: () => { unwrap(): Promise<Answer> };
}

/**
 * Keeps an answer while it is asked again, in another language for instance. The query itself would also
 * keep it for the next user of the phone.
 */
export const useAnswerFor = <Answer>(zoekendeId: number | undefined, query: QueryState<Answer>) => {
  const { currentData, isFetching, isError, error, refetch } = query;
  const [last, setLast] = useState({ zoekendeId, answer: currentData });
  const answer = currentData ?? (last.zoekendeId === zoekendeId ? last.answer : undefined);
  if (last.zoekendeId !== zoekendeId || last.answer !== answer) setLast({ zoekendeId, answer });
  return {
    data: answer,
    currentData,
    isLoading: isFetching && answer === undefined,
    isFetching,
    isError,
    error,
    refetch,
  };
};
