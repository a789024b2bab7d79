import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetZoekprofielOptionsQuery } from '@/housing/client/zoekprofielEndpoints';
import { after } from '@/housing/hooks/after';
import { usePortalConfiguration } from '@/housing/hooks/usePortalConfiguration';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import { createFilterConfigurations } from './filterConfigurations';
import { type FilterDefinition, type FilterKey, filterDefinitions } from './filterDefinitions';

/** What the back end can search for. */
export const useZoekprofielOptions = () => {
  const { language, skip, required } = useZoekendeArguments();
  const query = useGetZoekprofielOptionsQuery({ language }, { skip });
  return { ...after(required, query), data: query.currentData };
};

/** The filters; null until it is known what there is to choose. */
export const useFilterConfigurations = () => {
  const { t } = useTranslation();
  const { data: options } = useZoekprofielOptions();
  const { filterConfigurationRent: entries } = usePortalConfiguration();
  return useMemo(
    () => (options ? createFilterConfigurations(options, entries, t) : null),
    [options, entries, t],
  );
};

export const useFilterConfiguration = <Key extends FilterKey>(key: Key) =>
  useFilterConfigurations()?.[key] ?? null;

/** What the portal adds to a filter: links, an explanation, the range of rents. */
export const useExtraFilterConfiguration = (key: FilterKey) => {
  const { filterConfigurationRent: entries } = usePortalConfiguration();
  const { portalName }: FilterDefinition = filterDefinitions[key];
  return entries.find(({ zoekprofielName }) => zoekprofielName === portalName) ?? null;
};
