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
import { useAdvertenties, useHomeExchange, useProjectOffers } from '../offerQueries';
import './offersTabs.css';
import { getOffersCounts, OFFERS_TAB_QUERY_PARAM, OfferTabs } from './offersTabs';

/** The tabs that the count search can fill, in their order. */
const countedTabs: [OfferTabs, DwellingTypeCategorie][] = [
  [OfferTabs.WONING, DwellingTypeCategorie.WONING],
  [OfferTabs.VOOR_VOERTUIG, DwellingTypeCategorie.VOOR_VOERTUIG],
  [OfferTabs.BEDRIJFSRUIMTE, DwellingTypeCategorie.BEDRIJFSRUIMTE],
];

const useCounts = () => {
  const isExchanging = !!useZoekende().data?.profiel.heeftActiefWoningruilprofiel;
  const exchange = useHomeExchange(!isExchanging);
  const adverts = useAdvertenties();
  const projects = useProjectOffers();
  useRegisterRefetch(adverts.refetch, adverts.isUninitialized);
  useRegisterRefetch(exchange.refetch, exchange.isUninitialized);
  useIonViewWillEnter(() => {
    if (!adverts.isUninitialized && historyRef.current.action === 'PUSH') adverts.refetch();
  }, [adverts.isUninitialized]);
  return {
    byCategory: adverts.data && getOffersCounts(adverts.data.data),
    exchange: exchange.woningIds?.length,
    projects: projects.data?._metadata.total_search_count,
    isFetching: adverts.isFetching || projects.isFetching,
  };
};

/** The kinds of offers, each with its number. */
export const OffersTabsComponent = ({ onChange }: { onChange: (tab: OfferTabs) => void }) => {
  const { t } = useTranslation();
  const { palette } = useAppTheme();
  const { data: zoekende } = useZoekende();
  const { additionalCategories } = useAppSelector(selectFilters);
  const { byCategory, exchange, projects, isFetching } = useCounts();
  const [query, setQuery] = useQuery();

  const tab = (
    name: OfferTabs,
    label: string,
    count: number | undefined,
    isEnabled?: boolean,
  ): SwitchableView<OfferTabs> => ({
    name,
    buttonTitle: count === undefined ? t(label) : `${t(label)} (${count})`,
    isEnabled,
  });
  const countOf = (category: DwellingTypeCategorie) => byCategory && (byCategory.get(category) ?? 0);
  const { WONING, VOOR_VOERTUIG, BEDRIJFSRUIMTE } = DwellingTypeCategorie;
  const tabs = [
    tab(OfferTabs.WONING, 'offersPage.tabs.dwelling', countOf(WONING)),
    tab(
      OfferTabs.WONINGRUIL,
      'offersPage.tabs.homeExchange',
      exchange,
      zoekende?.profiel.heeftActiefWoningruilprofiel,
    ),
    tab(
      OfferTabs.VOOR_VOERTUIG,
      'offersPage.tabs.parkingStorage',
      countOf(VOOR_VOERTUIG),
      additionalCategories.includes('parkingStorage'),
    ),
    tab(OfferTabs.PROJECT_AANBOD, 'offersPage.tabs.projectOffers', projects),
    tab(
      OfferTabs.BEDRIJFSRUIMTE,
      'offersPage.tabs.officeSpace',
      countOf(BEDRIJFSRUIMTE),
      additionalCategories.includes('officeSpace'),
    ),
  ];

  const selected = useQueryWithSessionStorageFallback(
    OFFERS_TAB_QUERY_PARAM,
    OfferTabs.WONING,
    getEnabledViewNames(tabs),
    '/offers',
    'OffersPage.tab',
  );
  const latestOnChange = useRef(onChange);
  useEffect(() => {
    latestOnChange.current = onChange;
  });
  useEffect(() => {
    if (selected) latestOnChange.current(selected);
  }, [selected]);

  // Back from the filters: the kind that was shown may have nothing left while another has.
  const hasTab = query.has(OFFERS_TAB_QUERY_PARAM);
  const filled = countedTabs.filter(([, category]) => countOf(category)).map(([name]) => name);
  const better = selected && filled.length > 0 && !filled.includes(selected) ? filled[0] : undefined;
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
