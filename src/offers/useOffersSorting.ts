import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { changeOffersSorting, type SortingType, selectActiveSorting } from './offersSlice';

/** The ways to sort a list, in order, and the one in use; at first that is the portal's default. */
export const useOffersSorting = (type?: SortingType) => {
  const dispatch = useAppDispatch();
  const { sortingOptions = [] } = usePortalConfiguration(type);
  const activeSorting = useAppSelector(selectActiveSorting(type));
  const defaultOption = sortingOptions.find(({ isDefault }) => isDefault);

  useEffect(() => {
    if (!activeSorting && defaultOption) dispatch(changeOffersSorting({ type, option: defaultOption }));
  }, [dispatch, type, activeSorting, defaultOption]);

  return { options: [...sortingOptions].sort((a, b) => a.order - b.order), activeSorting };
};
