import { useState } from 'react';

interface QueryState<Answer, Refetch> {
  data?: Answer;
  currentData?: Answer;
  isFetching: boolean;
  isError: boolean;
  error?: unknown;
  refetch: Refetch;
}

/**
 * Keeps an answer while it is asked again, in another language for instance. The query itself would also
 * keep it for the next user of the phone.
 */
export const useAnswerFor = <Answer, Refetch>(
  subject: string | number | undefined,
  query: QueryState<Answer, Refetch>,
) => {
  const { currentData, isFetching, isError, error, refetch } = query;
  const [last, setLast] = useState({ subject, answer: currentData });
  const answer = currentData ?? (last.subject === subject ? last.answer : undefined);
  if (last.subject !== subject || last.answer !== answer) setLast({ subject, answer });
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
