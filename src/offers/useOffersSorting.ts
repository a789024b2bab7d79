import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { usePortalIsAwaited, useSortingOptions } from '@/housing/hooks/usePortalConfiguration';
import { builtInPortalConfiguration } from '@/housing/portal/portalConfiguration';
import { changeOffersSorting, type SortingType, selectActiveSorting } from './offersSlice';

/** The ways to sort a list, in order, and the one in use; at first that is the portal's default. */
export const useOffersSorting = (type?: SortingType) => {
  const dispatch = useAppDispatch();
  const sortingOptions = useSortingOptions(type);
  const isAwaited = usePortalIsAwaited(type);
  const activeSorting = useAppSelector(selectActiveSorting(type));
  const defaultOption = sortingOptions.find(({ isDefault }) => isDefault);
  // What the built-in record lacks, the portal may have.
  const isOffered =
    sortingOptions === builtInPortalConfiguration.sortingOptions ||
    sortingOptions.some(({ name }) => name === activeSorting?.name);

  useEffect(() => {
    // Stored, it stays while the portal has it: it must not be the built-in default when that has another.
    if ((activeSorting && isOffered) || isAwaited || !defaultOption) return;
    dispatch(changeOffersSorting({ type, option: defaultOption }));
  }, [dispatch, type, activeSorting, isOffered, isAwaited, defaultOption]);

  return { options: [...sortingOptions].sort((a, b) => a.order - b.order), activeSorting };
};
