import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface RatingState {
  /** Actions of the user that count towards the request for a review. */
  actionCount: number;
  /** The count at which the request was last considered. */
  lastCheck: number;
}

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
});

export const { ratingIncrementActionCount, ratingSetLastCheck } = ratingSlice.actions;
