/*
 * Holds the last error set, for the interface to show. `setError` is the way in: it reports to the
 * console and the logging service before the state changes.
 */
import { createSlice, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import type { Dispatch } from 'react';
import { LoggingService } from '@/app/logging/loggingService';

export interface ErrorState {
  hasError: boolean;
  error?: Error;
}

export const errorSlice = createSlice({
  name: 'error',
  initialState: { hasError: false } as ErrorState,
  reducers: {
    // Takes the place of an earlier error; there is no queue.
    errorSet: (_, { payload }: PayloadAction<Error>) => ({ hasError: true, error: payload }),
    clearError: () => ({ hasError: false }),
  },
});

export const { clearError } = errorSlice.actions;

export const setError = (error: Error) => (dispatch: Dispatch<UnknownAction>) => {
  console.error(error);
  LoggingService.error(error.message, { stack: error.stack });
  dispatch(errorSlice.actions.errorSet(error));
};
