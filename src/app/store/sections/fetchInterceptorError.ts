/*
 * Remembers that a request failed and with which response. `setFetchInterceptorError` stores the
 * failure and then logs by what the state holds.
 */
import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { Dispatch } from 'react';
import { LoggingService } from '@/app/logging/loggingService';

/** What is kept of a failed response. */
export interface FailedResponse {
  url: string;
  status: number;
}

interface FetchInterceptorError {
  error: boolean;
  response?: FailedResponse;
}

export const fetchInterceptorErrorSlice = createSlice({
  name: 'fetchInterceptorError',
  initialState: { error: false } as FetchInterceptorError,
  reducers: {
    // A payload without a response keeps the earlier one: after a failure with status 500, `{
    // error: false }` lowers the flag and leaves the 500 in place.
    fetchErrorSet: (state, { payload }: PayloadAction<FetchInterceptorError>) => ({
      error: payload.error,
      response: payload.response ?? state.response,
    }),
  },
});

const { fetchErrorSet } = fetchInterceptorErrorSlice.actions;

export const setFetchInterceptorError =
  (failure: FetchInterceptorError) =>
  (
    dispatch: Dispatch<UnknownAction>,
    getState: () => { fetchInterceptorError: FetchInterceptorError },
  ): void => {
    dispatch(fetchErrorSet(failure));
    // Read after the dispatch, which is synchronous, so this is the merged response.
    const { response } = getState().fetchInterceptorError;
    if (response) LoggingService.error(`ApiServerError ${response.status}`, { response: failure.response });
  };
