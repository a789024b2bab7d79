import { useEffect } from 'react';
import { FirebaseAnalyticsService } from '@/app/analytics/firebaseAnalyticsService';
import { app } from '@/app/platform/app';
import { useAppDispatch, useAppSelector } from './hooks';
import { ratingRestoreState, ratingSetLastCheck } from './sections/rating';

/** Asks for a review in the store when the user has done that many things; each count is judged once. */
export const useAppRating = (thresholds: number[]) => {
  const dispatch = useAppDispatch();
  const { actionCount, lastCheck } = useAppSelector((state) => state.rating);

  useEffect(() => {
    dispatch(ratingRestoreState());
  }, [dispatch]);

  useEffect(() => {
    if (actionCount <= lastCheck) return;
    if (thresholds.includes(actionCount)) {
      app.requestReview().catch(console.error);
      FirebaseAnalyticsService.logEvent('RequestReview', { actionCount });
    }
    dispatch(ratingSetLastCheck(actionCount));
  }, [dispatch, thresholds, actionCount, lastCheck]);
};
