/*
 * Puts together the main page of the filters in one of two forms. Who is in the priority queue
 * gets a single list with a reset button; others get two tabs, one for the current filters and one
 * for the saved profile. The selected tab also decides the header and footer, so that the actions
 * belong to what is shown. The tabs share no state here: the filters and the saved profile are
 * read through hooks by each component that needs them.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { useQueryWithStateFallback } from '@/app/navigation/useQueryWithFallback';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { ModalPage } from '@/shell/pages/ModalPage';
import { Answer } from '@/shell/ui/Answer';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { MultipleViewsTabButtons } from '@/shell/views/MultipleViewsTabButtons';
import {
  getEnabledViewNames,
  type SwitchableView,
  useMultipleViewsContent,
} from '@/shell/views/switchableView';
import { useHasSelectedFilters } from '../../list/useHasSelectedFilters';
import { FilterList } from '../list/FilterList';
import { useZoekprofielOptions } from '../useFilterConfigurations';
import { useFilters, useSavedZoekprofiel } from '../useSavedZoekprofiel';
import { DeleteZoekprofielButton } from './DeleteZoekprofielButton';
import { FilterSearchButton } from './FilterSearchButton';
import { NotificationsComponent } from './NotificationsComponent';
import { ResetAllFiltersButton } from './ResetAllFiltersButton';
import { SaveFiltersButton } from './SaveFiltersButton';
import { useResetFilters } from './useResetFilters';
import { ZoekprofielSearchButton } from './ZoekprofielSearchButton';
import { ZoekprofielTab } from './ZoekprofielTab';

type Tab = 'filters' | 'zoekprofiel';

/**
 * FilterList is rendered only once the options have been answered, and without a zoekprofiel
 * property, unlike in the profile tab.
 */
const FiltersTab = () => (
  <>
    <VariableHeightDivider dividerHeight={3} />
    <Answer query={useZoekprofielOptions()}>{() => <FilterList />}</Answer>
  </>
);

/**
 * Acts at once, without the drawer of ResetAllFiltersButton: with no saved profile to go back to,
 * there is nothing to choose between.
 */
const HaastrijResetFiltersButton = () => {
  const { t } = useTranslation();
  const reset = useResetFilters();
  return (
    <VoxButton variant="text" disabled={!useHasSelectedFilters()} onVoxClick={reset}>
      {t('offerList.filter.delete')}
    </VoxButton>
  );
};

/** Who is in the priority queue has no search profile. */
const OffersHaastrijFiltersPage = () => {
  const { t } = useTranslation();
  return (
    <ModalPage
      title={t('filterPage.filtersTab')}
      navButton="close"
      headerEndContent={<HaastrijResetFiltersButton />}
      footerContent={<FilterSearchButton />}
    >
      <NotificationsComponent />
      <FiltersTab />
    </ModalPage>
  );
};

const FilterActions = () => {
  const hasFilters = useHasSelectedFilters();
  const { data: saved } = useSavedZoekprofiel();
  const { areDifferentFromSaved } = useFilters();
  // True when the answer came, holds no id and some filter is chosen. A first profile can then be
  // saved even if areDifferentFromSaved is false. Before the answer, saved is undefined and only
  // the difference counts.
  const isNew = saved && saved.id === undefined && hasFilters;
  return (
    <>
      <SaveFiltersButton disabled={!areDifferentFromSaved && !isNew} />
      <ResetAllFiltersButton canResetToSaved={areDifferentFromSaved} canResetAll={hasFilters} />
    </>
  );
};

const OffersZoekprofielFiltersPage = () => {
  const { t } = useTranslation();
  // The names are also the values of "tab" in the address: SaveFiltersButton goes to
  // "?tab=zoekprofiel" after saving, so a renamed tab must be renamed there too.
  const tabs: SwitchableView<Tab>[] = [
    { name: 'filters', buttonTitle: t('filterPage.filtersTab'), content: <FiltersTab /> },
    { name: 'zoekprofiel', buttonTitle: t('filterPage.zoekprofielTab'), content: <ZoekprofielTab /> },
  ];
  // Only the names of enabled views are passed as possible values, with "filters" as the one to
  // fall back on.
  const selected = useQueryWithStateFallback<Tab>(
    'tab',
    'filters',
    getEnabledViewNames(tabs),
    '/offers/filters',
  );
  const content = useMultipleViewsContent(tabs, selected);
  // Header and footer switch together: on the profile tab they delete and search with the saved
  // profile, on the other they save, reset and search with the current filters.
  const isProfileTab = selected === 'zoekprofiel';
  return (
    <ModalPage
      label={t('filterPage.filtersTab')}
      navButton="close"
      headerEndContent={isProfileTab ? <DeleteZoekprofielButton /> : <FilterActions />}
      footerContent={isProfileTab ? <ZoekprofielSearchButton /> : <FilterSearchButton />}
    >
      <MultipleViewsTabButtons queryParameter="tab" selectedViewName={selected} views={tabs} />
      {content}
    </ModalPage>
  );
};

/** All filters, and the search profile that they can be saved to. */
export const OffersFiltersPage = () =>
  useZoekende().data?.profiel.neemtDeelAanHaastrij ? (
    <OffersHaastrijFiltersPage />
  ) : (
    <OffersZoekprofielFiltersPage />
  );
