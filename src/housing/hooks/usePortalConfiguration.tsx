import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useAppSelector } from '@/app/store/hooks';
import { languageMapping } from '@/app/text/serviceLocales';
import {
  useGetFilterAndSortConfigurationQuery,
  useGetPortalConfigurationQuery,
} from '../client/configurationApiSlice';
import {
  builtInPortalConfiguration,
  type FilterType,
  toPortalConfiguration,
} from '../portal/portalConfiguration';
import { type Reactie, ReactionType } from '../records/reactie';
import { keepFresh } from './keepFresh';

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

/** The ways to sort a kind of offers. */
export const useSortingOptions = (filterType?: FilterType) =>
  useAskedConfiguration(filterType).sortingOptions;

const PortalConfigurationContext = createContext(builtInPortalConfiguration);

/** Asks for the whole page: if each advert of a long list asked for itself, it would get slow. */
export const PortalConfigurationProvider = ({ children }: { children: ReactNode }) => (
  <PortalConfigurationContext value={useAskedConfiguration()}>{children}</PortalConfigurationContext>
);

/** What the customer has switched on and off; a built-in record until the portal has told. */
export const usePortalConfiguration = () => useContext(PortalConfigurationContext);

/** Whether the progress of an allocation may be shown. */
export const useShowTrackAndTrace = () => usePortalConfiguration().toonTrackTrace ?? false;

export const useShowTrackAndTraceForReaction = (reactie?: Pick<Reactie, 'type'>) => {
  const isShown = useShowTrackAndTrace();
  return isShown && reactie?.type === ReactionType.IN_TREATMENT;
};
