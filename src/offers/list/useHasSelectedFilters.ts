import { useAppSelector } from '@/app/store/hooks';
import { selectFilters } from '../filters/filtersSlice';

/** Whether anything is chosen in the filters. */
export const useHasSelectedFilters = () => {
  const { lists, additionalCategories } = useAppSelector(selectFilters);
  return additionalCategories.length > 0 || Object.values(lists).some((list) => list?.length);
};
