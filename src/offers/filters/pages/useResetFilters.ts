/*
 * Gives a function that clears the filters in the store and then shows a toast; nothing happens
 * until the caller, such as a button, calls it.
 */
import { useTranslation } from 'react-i18next';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { resetAllFilterStateLists } from '../filtersSlice';

/** Empties all filters, and says so. */
export const useResetFilters = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return () => {
    dispatch(resetAllFilterStateLists());
    dispatch(
      toastSetMessage({ message: t('filterPage.allFiltersReset'), type: ToastType.INFO, includeClose: true }),
    );
  };
};
