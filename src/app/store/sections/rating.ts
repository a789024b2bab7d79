import { createAsyncThunk, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { SecureStorageService } from '@/app/storage/secureStorageService';
import { startAppListening } from '../listeners';

export const RATING_ACTION_COUNT_KEY = 'RATING_ACTION_COUNT';
export const RATING_LAST_CHECK_KEY = 'RATING_LAST_CHECK';

export interface RatingState {
  /** Actions of the user that count towards the request for a review. */
  actionCount: number;
  /** The count at which the request was last considered. */
  lastCheck: number;
}

/** Takes the counters up again where the last run of the app left them. */
export const ratingRestoreState = createAsyncThunk(
  'rating/restoreState',
  async (): Promise<RatingState> => ({
    actionCount: (await SecureStorageService.tryGet<number>(RATING_ACTION_COUNT_KEY)) ?? 0,
    lastCheck: (await SecureStorageService.tryGet<number>(RATING_LAST_CHECK_KEY)) ?? 0,
  }),
);

export const ratingSlice = createSlice({
  name: 'rating',
  initialState: { actionCount: 0, lastCheck: 0 } as RatingState,
  reducers: {
    ratingIncrementActionCount: (state) => {
      state.actionCount += 1;
    },
    ratingSetLastCheck: (state, { payload }: PayloadAction<number>) => {
      state.lastCheck = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(ratingRestoreState.fulfilled, (_, { payload }) => payload);
  },
});

export const { ratingIncrementActionCount, ratingSetLastCheck } = ratingSlice.actions;

startAppListening({
  matcher: isAnyOf(ratingIncrementActionCount, ratingSetLastCheck),
  effect: async (_, { getState }) => {
    const { actionCount, lastCheck } = getState().rating;
    await SecureStorageService.set(RATING_ACTION_COUNT_KEY, actionCount);
    await SecureStorageService.set(RATING_LAST_CHECK_KEY, lastCheck);
  },
});
