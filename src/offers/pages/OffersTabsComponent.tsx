/*
 * Draws the tabs with their counts, decides which one is selected and tells the page through
 * onChange. The selection comes from the query string or session storage, limited to the enabled
 * tabs once the saved filters are final. The counts come from searches of their own, one for each
 * kind of offer, and are renewed together with the page. When the query names no tab and the
 * selected one has nothing, while a filtered tab has offers, an effect writes that other tab into
 * the query, and the selection follows from there.
 */
import { useIonViewWillEnter } from '@ionic/react';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { historyRef } from '@/app/navigation/historyRef';
import { useQuery } from '@/app/navigation/useQuery';
import { useQueryWithSessionStorageFallback } from '@/app/navigation/useQueryWithFallback';
import { useRegisterRefetch } from '@/app/refetch/refetchRegistry';
import { useAppSelector } from '@/app/store/hooks';
import { useAppTheme } from '@/app/theme/themeContext';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { DwellingTypeCategorie } from '@/housing/records/advertentie';
import { MultipleViewsTabButtons } from '@/shell/views/MultipleViewsTabButtons';
import { getEnabledViewNames, type SwitchableView } from '@/shell/views/switchableView';
import { selectFilters } from '../filters/filtersSlice';
import type { ExtraCategory } from '../filters/model';
import { useSavedZoekprofielAsFilters } from '../filters/useSavedZoekprofiel';
import { type ListSearch, useAdvertenties, useHomeExchange, useProjectOffers } from '../offerQueries';
import { useOffersSorting } from '../useOffersSorting';
import './offersTabs.css';
import { OFFERS_TAB_QUERY_PARAM, OfferTabs } from './offersTabs';

/** Counted anew with each set of filters, and each time the page is opened or pulled down. */
const useCount = ({ data, isFetching, isUninitialized, refetch }: ListSearch) => {
  useRegisterRefetch(refetch, isUninitialized);
  useIonViewWillEnter(() => {
    // Going back to the page keeps the counts as they are; only a forward navigation asks for them
    // again. A search that was skipped has nothing to refetch.
    if (!isUninitialized && historyRef.current.action === 'PUSH') refetch();
  }, [isUninitialized]);
  return { count: data?._metadata.total_search_count, isFetching };
};

/**
 * A limit of 0 asks for no adverts, since only the total in the metadata is used. A category that
 * is not offered is skipped, and its count stays undefined.
 */
const useCategoryCount = (woningTypeCategorie: DwellingTypeCategorie, isOffered = true) =>
  useCount(useAdvertenties({ woningTypeCategorie, limit: 0, skip: !isOffered }));

const useCounts = (additionalCategories: ExtraCategory[]) => {
  const isExchanging = !!useZoekende().data?.profiel.heeftActiefWoningruilprofiel;
  // The argument is true for those without an active exchange profile, and also while the home
  // seeker is still loading.
  const exchange = useHomeExchange(!isExchanging);
  useRegisterRefetch(exchange.refetch, exchange.isUninitialized);
  const projects = useCount(useProjectOffers());
  const dwellings = useCategoryCount(DwellingTypeCategorie.WONING);
  const parking = useCategoryCount(
    DwellingTypeCategorie.VOOR_VOERTUIG,
    additionalCategories.includes('parkingStorage'),
  );
  const offices = useCategoryCount(
    DwellingTypeCategorie.BEDRIJFSRUIMTE,
    additionalCategories.includes('officeSpace'),
  );
  // The exchange search takes no part in isFetching, which serves to hold back the switch between
  // filtered tabs; its tab is not among those.
  return {
    counts: {
      [OfferTabs.WONING]: dwellings.count,
      [OfferTabs.WONINGRUIL]: exchange.woningIds?.length,
      [OfferTabs.VOOR_VOERTUIG]: parking.count,
      [OfferTabs.PROJECT_AANBOD]: projects.count,
      [OfferTabs.BEDRIJFSRUIMTE]: offices.count,
    },
    isFetching: [dwellings, parking, offices, projects].some(({ isFetching }) => isFetching),
  };
};

/** The tabs that a change of the filters can empty or fill, in their order. */
const filteredTabs = [OfferTabs.WONING, OfferTabs.VOOR_VOERTUIG, OfferTabs.BEDRIJFSRUIMTE];

/** The kinds of offers, each with its number. */
export const OffersTabsComponent = ({ onChange }: { onChange: (tab: OfferTabs) => void }) => {
  const { t } = useTranslation();
  const { palette } = useAppTheme();
  const { data: zoekende } = useZoekende();
  const { additionalCategories } = useAppSelector(selectFilters);
  const { areKnown, areFinal } = useSavedZoekprofielAsFilters();
  const { counts, isFetching } = useCounts(additionalCategories);
  // Known before their tab opens, which would search once more.
  useOffersSorting('project');
  const [query, setQuery] = useQuery();

  // A count of 0 is shown as "(0)", while an unknown count leaves the bare label.
  const tab = (name: OfferTabs, label: string, isEnabled?: boolean): SwitchableView<OfferTabs> => ({
    name,
    buttonTitle: counts[name] === undefined ? t(label) : `${t(label)} (${counts[name]})`,
    isEnabled,
  });
  const tabs = [
    tab(OfferTabs.WONING, 'offersPage.tabs.dwelling'),
    tab(OfferTabs.WONINGRUIL, 'offersPage.tabs.homeExchange', zoekende?.profiel.heeftActiefWoningruilprofiel),
    tab(
      OfferTabs.VOOR_VOERTUIG,
      'offersPage.tabs.parkingStorage',
      additionalCategories.includes('parkingStorage'),
    ),
    tab(OfferTabs.PROJECT_AANBOD, 'offersPage.tabs.projectOffers'),
    tab(
      OfferTabs.BEDRIJFSRUIMTE,
      'offersPage.tabs.officeSpace',
      additionalCategories.includes('officeSpace'),
    ),
  ];

  // Depends on the home seeker and the filters, so it can grow after the first render. That is why
  // the lookup below accepts every tab until areFinal is true.
  const enabled = getEnabledViewNames(tabs);
  const chosen = useQueryWithSessionStorageFallback(
    OFFERS_TAB_QUERY_PARAM,
    OfferTabs.WONING,
    // The saved filters can bring the tab that the user was on.
    areFinal ? enabled : Object.values(OfferTabs),
    '/offers',
    'OffersPage.tab',
  );
  // When they are late, dwellings are shown meanwhile.
  const selected = chosen && areKnown && !enabled.includes(chosen) ? OfferTabs.WONING : chosen;
  // Holds the newest callback, so that the effect below need not depend on it and does not report
  // again when the parent passes a new function. Effects run in order, so the callback is renewed
  // before it is used.
  const latestOnChange = useRef(onChange);
  useEffect(() => {
    latestOnChange.current = onChange;
  });
  // Reports the first selection and each change after it, whether it came from a click, from
  // storage or from the switch below.
  useEffect(() => {
    if (selected) latestOnChange.current(selected);
  }, [selected]);

  // Back from the filters: the kind that was shown may have nothing left while another has.
  const hasTab = query.has(OFFERS_TAB_QUERY_PARAM);
  // Leaves out counts of 0 as well as unknown ones. With 0 dwellings, 4 for VOOR_VOERTUIG and
  // WONING selected, better becomes VOOR_VOERTUIG. If nothing is filled, better is undefined and
  // the tab stays.
  const filled = filteredTabs.filter((name) => counts[name]);
  const better = selected && filled.length > 0 && !filled.includes(selected) ? filled[0] : undefined;
  // Waits until the counts are in, as numbers from the former filters could point to the wrong
  // tab. A tab named in the query is never overruled, so the switch does not repeat once it has
  // been written there.
  useEffect(() => {
    if (!hasTab && !isFetching && better) setQuery({ [OFFERS_TAB_QUERY_PARAM]: better });
  }, [hasTab, isFetching, better, setQuery]);

  return (
    <div className="offers-tabs" style={{ color: palette.appBackgroundContrast }}>
      <MultipleViewsTabButtons
        queryParameter={OFFERS_TAB_QUERY_PARAM}
        selectedViewName={selected}
        views={tabs}
        inherit
      />
    </div>
  );
};
