import { skipToken, type TypedUseQuery } from '@reduxjs/toolkit/query/react';
import type { AppBaseQuery } from '@/app/request/makeBaseQuery';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import type { Zoekende } from '../records/zoekende';
import { useAnswerFor } from './useAnswerFor';
import { useZoekende } from './useZoekende';

const upToDate = { refetchOnFocus: true, refetchOnReconnect: true };

/**
 * Asks something for the home seeker, while the app is unlocked. Nothing is sent until there are arguments.
 * An answer about one subject never stands in for that about another.
 */
export const useZoekendeQuery = <Args, Answer>(
  useQuery: TypedUseQuery<Answer, Args, AppBaseQuery>,
  getArgs: (zoekende: Zoekende, language: string) => Args | 0 | false | undefined,
  subject?: number | string,
) => {
  const { data, currentData: zoekende } = useZoekende();
  const language = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();
  const args = sessionIsValid && zoekende && getArgs(zoekende, language);
  return useAnswerFor(data && `${data.id} ${subject}`, useQuery(args || skipToken, upToDate));
};
