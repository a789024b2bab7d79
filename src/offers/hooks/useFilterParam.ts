import { useAppSelector } from '@/app/store/hooks';
import { FilterService } from '../filters/filterService';
import type { FilterState } from '../filters/filterState';
import { selectFilters } from '../filters/filtersSlice';
import { useFilterConfigurations } from '../filters/useFilterConfigurations';

/** The filters in force, or those given, as the offer search takes them. */
export const useFilterParam = (given?: FilterState, isNegated = false) => {
  const inForce = useAppSelector(selectFilters);
  const configurations = useFilterConfigurations();
  return configurations && FilterService.createFilterParam(given ?? inForce, configurations, isNegated);
};
