/*
 * Builds the sticky bar above a list of offers. Its left side shows either the active sorting, as
 * a link to the sorting page, or the number of offers; its right side can hold a link to the
 * filters with the number in use. Sorting and filters are read from shared state, while the number
 * of offers comes from the caller. Regular and project offers share the bar and differ in the
 * sorting component passed to it.
 */
import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxLink, VoxSkeletonText } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppSelector } from '@/app/store/hooks';
import { Icon } from '@/shell/ui/Icon';
import { Paper } from '@/shell/ui/Paper';
import { useWordFor } from '@/translations/useWordFor';
import { selectFilters } from '../filters/filtersSlice';
import type { FilterConfigurations, FilterState } from '../filters/model';
import { useFilterConfigurations } from '../filters/useFilterConfigurations';
import { useSavedZoekprofiel } from '../filters/useSavedZoekprofiel';
import type { OffersSortingUpdatedBy, SortingType } from '../offersSlice';
import { useOffersSorting } from '../useOffersSorting';
import { ButtonDivider } from './ButtonDivider';
import { SortPaperHeaderButton } from './SortPaperHeaderButton';
import './OffersPaperHeader.css';

interface SortingProps {
  offersSortingUpdater: OffersSortingUpdatedBy;
}

const Sorting = ({
  type,
  path,
  offersSortingUpdater,
}: SortingProps & { type?: SortingType; path: string }) => {
  const { options, activeSorting } = useOffersSorting(type);
  // The label comes from the option with the same name as the active sorting. If no option
  // matches, the active sorting's own label is used, and without an active sorting the label is
  // empty.
  const label = (options.find(({ name }) => name === activeSorting?.name) ?? activeSorting)?.label ?? '';
  return (
    <SortPaperHeaderButton
      label={label}
      onClick={() => historyRef.current.push(path, { referer: offersSortingUpdater })}
    />
  );
};

const OffersSorting = (props: SortingProps) => <Sorting {...props} path="/offers/sorting" />;

const ProjectOffersSorting = (props: SortingProps) => (
  <Sorting {...props} type="project" path="/offers/sorting/project" />
);

/** Types of dwellings count as one filter, other kinds of offers one by one. */
export const countActiveFilters = (
  { lists: { woningTypes = [], ...lists }, additionalCategories }: FilterState,
  configurations: FilterConfigurations | null,
) => {
  // Without configurations no dwelling type can be recognised, so the chosen woningTypes add
  // nothing to the count until these are there.
  const dwellingTypes = configurations?.dwellingTypes.options ?? [];
  // Chosen ids that aren't among the configured dwelling types don't count here. Two chosen
  // dwelling types, one other list with three entries and two additional categories make 1 + 1 + 2
  // = 4.
  const hasDwellingType = woningTypes.some(({ id }) => dwellingTypes.some((type) => type.id === id));
  // A list counts once however many entries it has. The woningTypes were taken out of lists in the
  // parameters, or they would be counted here as well.
  const filled = Object.values(lists).filter((list) => list?.length).length;
  return filled + (hasDwellingType ? 1 : 0) + additionalCategories.length;
};

const FilterLink = () => {
  const { t } = useTranslation();
  const count = countActiveFilters(useAppSelector(selectFilters), useFilterConfigurations());
  return (
    <VoxLink
      className={`offers-header__link ${count > 0 ? 'vox-bold' : ''}`.trimEnd()}
      onVoxClick={() => historyRef.current.push('/offers/filters')}
    >
      <span>
        {t('offerList.filter.filters')} ({count})
      </span>
    </VoxLink>
  );
};

const OffersCount = ({ count }: { count?: number }) => {
  const { t } = useTranslation();
  const wordFor = useWordFor();
  // Only undefined means that the number is still to come; 0 is shown as a number.
  if (count === undefined) return <VoxSkeletonText className="offers-header__count" style={{ width: 160 }} />;
  return (
    <div className="offers-header__count">
      <Icon name="my-offers" color="var(--vox-color-success)" />
      {t('offerList.title.myOffers.title', {
        amount: count,
        offer: wordFor(count, 'offerList.offer', 'offerList.offers'),
      })}
    </div>
  );
};

interface OffersPaperHeaderProps extends SortingProps {
  showFilters?: boolean;
  /**
   * With 'sort' the offersCount is ignored, and with 'count' the SortComponent isn't drawn.
   */
  headerType?: 'sort' | 'count';
  offersCount?: number;
  hasMarginBottom?: boolean;
  SortComponent?: ComponentType<SortingProps>;
}

/** Stays above a list of offers: its order, or its length, and the way to the filters. */
export const OffersPaperHeader = ({
  showFilters = false,
  offersSortingUpdater,
  headerType = 'sort',
  offersCount,
  hasMarginBottom = true,
  SortComponent = OffersSorting,
}: OffersPaperHeaderProps) => {
  // Has it at hand when the filters open.
  useSavedZoekprofiel();
  return (
    <Paper.Header breakout sticky hasMarginBottom={hasMarginBottom}>
      <div className="offers-header">
        {headerType === 'sort' ? (
          <SortComponent offersSortingUpdater={offersSortingUpdater} />
        ) : (
          <OffersCount count={offersCount} />
        )}
        {showFilters && (
          <div className="offers-header__end">
            <ButtonDivider whiteSpace="2" />
            <FilterLink />
          </div>
        )}
      </div>
    </Paper.Header>
  );
};

/**
 * SortComponent is left out of the props and set after the spread, so a caller can't replace the
 * project sorting.
 */
export const ProjectOffersPaperHeader = (props: Omit<OffersPaperHeaderProps, 'SortComponent'>) => (
  <OffersPaperHeader {...props} SortComponent={ProjectOffersSorting} />
);
