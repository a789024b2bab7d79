/*
 * Offers the sorting options of a portal in their configured order, together with the active one
 * from the store. Both follow the given type, so lists of different types keep their own sorting.
 */
import { useEffect, useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import type { PortalFilterType } from '@/housing/client/configurationApiSlice';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { changeOffersSorting, selectActiveSorting } from '../offersSlice';

/** The orders to choose from. Without a choice the customer's default becomes the active one. */
export const useOffersSorting = (type: PortalFilterType = 'object') => {
  const dispatch = useAppDispatch();
  const { sortingOptions } = usePortalConfiguration(type);
  const activeSorting = useAppSelector(selectActiveSorting(type));
  const defaultOption = sortingOptions.find(({ isDefault }) => isDefault);

  // Runs only while nothing is active, so a choice already made is never overwritten. Without a
  // default option the sorting stays unset.
  useEffect(() => {
    if (!activeSorting && defaultOption) dispatch(changeOffersSorting({ type, option: defaultOption }));
  }, [dispatch, type, activeSorting, defaultOption]);

  // Copies first, because sort would reorder the configuration's own array.
  const options = useMemo(() => [...sortingOptions].sort((a, b) => a.order - b.order), [sortingOptions]);
  return { options, activeSorting };
};
