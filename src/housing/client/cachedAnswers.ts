import { isRefusal } from '@/app/request/isAnswer';
import type { AppThunk } from '@/app/store/store';
import { apiSlice } from './apiSlice';

/** A query, as its file of endpoints has it. */
interface Query<Args, Answer> {
  name: string;
  Types: { QueryArg: Args; ResultType: Answer };
}

type Patch = { op: 'replace'; path: []; value: unknown };

/** The cache's own functions, which know the queries that were there when they were made. */
const { selectCachedArgsForQuery, updateQueryData, patchQueryData } = apiSlice.util as unknown as {
  selectCachedArgsForQuery: (state: unknown, name: string) => unknown[];
  updateQueryData: (name: string, args: unknown, change: (answer: never) => void) => AppThunk;
  patchQueryData: (name: string, args: unknown, patches: Patch[]) => AppThunk;
};

/**
 * Changes all answers that are held to a query, in whatever language or order they were asked for, or replaces them
 * by what `change` returns.
 */
export const changeAnswers =
  <Args, Answer>({ name }: Query<Args, Answer>, change: (answer: Answer, args: Args) => void): AppThunk =>
  (dispatch, getState) => {
    for (const args of selectCachedArgsForQuery(getState(), name)) {
      dispatch(updateQueryData(name, args, (answer) => change(answer, args as Args)));
    }
  };

/** Drops them: what is asked again meanwhile, or fails to come, is not known. */
export const dropAnswers =
  ({ name }: Pick<Query<unknown, unknown>, 'name'>): AppThunk =>
  (dispatch, getState) => {
    for (const args of selectCachedArgsForQuery(getState(), name)) {
      dispatch(patchQueryData(name, args, [{ op: 'replace', path: [], value: undefined }]));
    }
  };

/** How a change ended. Refused, or without a network to leave the phone by, it leaves all answers true. */
export const outcomeOf = async (
  queryFulfilled: Promise<unknown>,
): Promise<'done' | 'refused' | 'unknown'> => {
  const wasOffline = globalThis.navigator?.onLine === false;
  try {
    await queryFulfilled;
    return 'done';
  } catch (failure) {
    return wasOffline || isRefusal((failure as { error?: unknown }).error) ? 'refused' : 'unknown';
  }
};
