/*
 * Replaces the current filters by those of the saved profile and returns to the offers. The count
 * on the button is asked for with the profile's own filters, so it can differ from the count on
 * the filters tab.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useAdvertenties } from '../../offerQueries';
import { useZoekprofielOptions } from '../useFilterConfigurations';
import {
  applySavedZoekprofiel,
  useSavedZoekprofiel,
  useSavedZoekprofielFilterState,
} from '../useSavedZoekprofiel';
import { returnToOffers } from './returnToOffers';

/** Searches with the saved profile. */
export const ZoekprofielSearchButton = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { data: saved } = useSavedZoekprofiel();
  const { data: options } = useZoekprofielOptions();
  const queryFilters = useSavedZoekprofielFilterState();
  const isSaved = saved?.id !== undefined;
  // Skipped without a saved profile, when there are no saved filters to count with; the button
  // then has no number and is disabled.
  const count = useAdvertenties({ queryFilters, limit: 0, skip: !isSaved }).data?._metadata
    .total_search_count;

  const search = () => {
    if (!saved || !options) return;
    // Applied before leaving, so that the offers open with the filters of the profile.
    dispatch(applySavedZoekprofiel(saved, options));
    dispatch(toastSetMessage({ message: t('filterPage.savedFiltersLoaded'), type: ToastType.INFO }));
    returnToOffers();
  };
  return (
    <VoxButton preset="primary" className="vox-width-full" disabled={!isSaved} onVoxClick={search}>
      {t('filterPage.showResultsSearchProfile')}
      {count !== undefined && ` (${count})`}
    </VoxButton>
  );
};
