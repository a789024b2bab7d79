import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetZoekprofielOptionsQuery } from '@/housing/client/zoekprofielEndpoints';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { useZoekendeQuery } from '@/housing/hooks/useZoekendeQuery';
import { FilterConfigurationZoekprofielName } from '@/housing/portal/portalConfiguration';
import {
  createFilterConfigurations,
  type FilterConfigurations,
  type FilterKey,
} from './filterConfigurations';

/** What the home seeker can choose from. */
export const useZoekprofielOptions = () =>
  useZoekendeQuery(useGetZoekprofielOptionsQuery, (_zoekende, language) => ({ language }));

/** The filters; null until the choices are known. */
export const useFilterConfigurations = () => {
  const { t } = useTranslation();
  const { data: options } = useZoekprofielOptions();
  const { filterConfigurationRent } = usePortalConfiguration();
  return useMemo(
    () => (options ? createFilterConfigurations(options, filterConfigurationRent, t) : null),
    [options, filterConfigurationRent, t],
  );
};

const isFilterKey = (configurations: FilterConfigurations, key: string): key is FilterKey =>
  Object.hasOwn(configurations, key);

/** The filter of a key, which can come from an address. */
export const useFilterConfiguration = (filterKey: string) => {
  const configurations = useFilterConfigurations();
  return configurations && isFilterKey(configurations, filterKey) ? configurations[filterKey] : null;
};

/** The links and the explanation that the portal adds to a filter. */
export const useExtraFilterConfiguration = (filterKey: string) =>
  usePortalConfiguration().filterConfigurationRent.find(
    ({ zoekprofielName }) => FilterConfigurationZoekprofielName[zoekprofielName] === filterKey,
  ) ?? null;
