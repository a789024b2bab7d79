import { createContext, useContext, useMemo } from 'react';
import { useAppSelector } from '@/app/store/hooks';
import { languageMapping } from '@/app/text/serviceLocales';
import {
  useGetFilterAndSortConfigurationQuery,
  useGetPortalConfigurationQuery,
} from '../client/configurationApiSlice';
import {
  builtInPortalConfiguration,
  type FilterType,
  type PortalConfiguration,
  toPortalConfiguration,
} from '../portal/portalConfiguration';
import { type Reactie, ReactionType } from '../records/reactie';

const keepFresh = { refetchOnFocus: true, refetchOnReconnect: true };

const isFilled = <Answer extends object>(answer: Answer | null | undefined): answer is Answer =>
  !!answer && Object.keys(answer).length > 0;

const usePortalDocuments = (filterType: FilterType = 'object') => {
  const language = useAppSelector((state) => state.language.language);
  const portalLocale = languageMapping[language] ?? '';
  return [
    useGetPortalConfigurationQuery({ portalLocale }, keepFresh),
    useGetFilterAndSortConfigurationQuery({ portalLocale, filterType }, keepFresh),
  ] as const;
};

/** Whether the built-in record may still give way to the portal's. Once that has failed, nothing waits for it again. */
export const usePortalIsAwaited = (filterType?: FilterType) =>
  usePortalDocuments(filterType).some(({ isLoading, error }) => isLoading && !error);

/** What a list has read for all its adverts: if each asked for itself, a long list would get slow. */
export const PortalConfigurationContext = createContext<PortalConfiguration | undefined>(undefined);

const useAskedConfiguration = (filterType?: FilterType) => {
  const [{ currentData: portal }, { currentData: filterAndSort }] = usePortalDocuments(filterType);
  return useMemo(
    () =>
      isFilled(portal) && isFilled(filterAndSort)
        ? toPortalConfiguration(portal, filterAndSort)
        : builtInPortalConfiguration,
    [portal, filterAndSort],
  );
};

/** What the customer has switched on and off; a built-in record until the portal has told. */
export const usePortalConfiguration = (filterType?: FilterType) => {
  const listed = useContext(PortalConfigurationContext);
  // biome-ignore lint/correctness/useHookAtTopLevel: a component stays in the list, or outside, for all its time
  return listed && !filterType ? listed : useAskedConfiguration(filterType);
};

/** Whether the progress of an allocation may be shown. */
export const useShowTrackAndTrace = () => usePortalConfiguration().toonTrackTrace ?? false;

export const useShowTrackAndTraceForReaction = (reactie?: Pick<Reactie, 'type'>) => {
  const isShown = useShowTrackAndTrace();
  return isShown && reactie?.type === ReactionType.IN_TREATMENT;
};
