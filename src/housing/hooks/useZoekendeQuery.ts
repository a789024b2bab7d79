import { skipToken, type TypedUseQuery } from '@reduxjs/toolkit/query/react';
import type { AppBaseQuery } from '@/app/request/makeBaseQuery';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import type { Zoekende } from '../records/zoekende';
import { type Answer, useAnswerFor } from './useAnswerFor';
import { useZoekende } from './useZoekende';

const upToDate = { refetchOnFocus: true, refetchOnReconnect: true };

interface Surroundings {
  /** What the answer is about: one about another subject never stands in for it. */
  subject?: number | string;
  /** Answers that the arguments are made of. */
  needs?: Answer<unknown>[];
}

/**
 * Asks something for the home seeker, while the app is unlocked. Nothing is sent until there are arguments.
 * When a need fails, the question fails with it, and refetching begins there.
 */
export const useZoekendeQuery = <Args, Data>(
  useQuery: TypedUseQuery<Data, Args, AppBaseQuery>,
  getArgs: (zoekende: Zoekende, language: string) => Args | 0 | false | null | undefined,
  { subject, needs = [] }: Surroundings = {},
): Answer<Data> => {
  const zoekende = useZoekende();
  const language = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();
  const args = sessionIsValid && zoekende.currentData && getArgs(zoekende.currentData, language);
  const answer = useAnswerFor(
    zoekende.data && `${zoekende.data.id} ${subject}`,
    useQuery(args || skipToken, upToDate),
  );

  const missing = [zoekende, ...needs].filter(({ currentData }) => currentData === undefined);
  const failed = missing.find(({ isError }) => isError);
  return failed
    ? { ...answer, isError: true, error: failed.error, refetch: failed.refetch }
    : { ...answer, isLoading: answer.isLoading || missing.some(({ isLoading }) => isLoading) };
};
