import { weakMapMemoize } from '@reduxjs/toolkit';
import { useAppSelector } from '@/app/store/hooks';
import { portalLocaleMapping } from '@/translations/requestLocales';
import {
  type PortalFilterType,
  useGetFilterAndSortConfigurationQuery,
  useGetPortalConfigurationQuery,
} from '../client/configurationApiSlice';
import { toPortalConfiguration } from '../portal/portalConfiguration';
import { type Reactie, ReactionType } from '../records/reactie';

/** Every card of a long list reads the same record. */
const sharedPortalConfiguration = weakMapMemoize(toPortalConfiguration);

/** What the customer chose in the portal, in the language of the app. */
export const usePortalConfiguration = (filterType: PortalFilterType = 'object') => {
  const portalLocale = useAppSelector((state) => portalLocaleMapping[state.language.language]);
  const settings = useGetPortalConfigurationQuery({ portalLocale });
  const filterAndSort = useGetFilterAndSortConfigurationQuery({ portalLocale, filterType });
  return sharedPortalConfiguration(settings.currentData, filterAndSort.currentData);
};

/** Whether the customer shows how far a reaction in treatment has come. */
export const useShowTrackAndTrace = () => usePortalConfiguration().toonTrackTrace ?? false;

export const useShowTrackAndTraceForReaction = ({ type }: Pick<Reactie, 'type'>) => {
  const showTrackAndTrace = useShowTrackAndTrace();
  return type === ReactionType.IN_TREATMENT && showTrackAndTrace;
};
