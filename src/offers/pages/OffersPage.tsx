/*
 * Shows the main offers page, or a notice once the home seeker's end date has passed.
 * OffersTabsComponent decides which tab is open and reports it through setTab; the tab then picks
 * the list, the map, the header and the category to search for. The view comes from the query
 * string with the stored choice behind it, and selects one of the contents built here. Sorting and
 * filters come from the store and together identify the search, so a change in either gives a
 * fresh list.
 */
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useHasPassed } from '@/app/hooks/useClock';
import { useQueryWithStoredFallback } from '@/app/navigation/useQueryWithFallback';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { useZoekende } from '@/housing/hooks/useZoekende';
import { RefreshWrapper } from '@/shell/content/refresh/RefreshWrapper';
import { MainPage } from '@/shell/pages/MainPage';
import { lazyPage } from '@/shell/routing/lazyPage';
import { useKeptPlace } from '@/shell/scroll/useKeptPlace';
import { useScrollUp } from '@/shell/scroll/useScrollUp';
import { Paper } from '@/shell/ui/Paper';
import { MultipleViewsHeaderRadioButtons } from '@/shell/views/MultipleViewsHeaderRadioButtons';
import {
  getEnabledViewNames,
  type SwitchableView,
  useMultipleViewsContent,
} from '@/shell/views/switchableView';
import { OffersPageNotificationsSection } from '../alerts/OffersPageNotificationsSection';
import { selectFilters } from '../filters/filtersSlice';
import { HomeExchangeListView } from '../list/HomeExchangeListView';
import { OffersPageListView } from '../list/OffersPageListView';
import { OffersPaperHeader, ProjectOffersPaperHeader } from '../list/OffersPaperHeader';
import { ProjectOffersListView } from '../list/ProjectOffersListView';
import {
  changeOffersView,
  OffersSortingUpdatedBy,
  type OffersView,
  selectActiveSorting,
  selectActiveSortingUpdatedBy,
  selectOffersView,
} from '../offersSlice';
import { InschrijvingVerlopenOffersBody } from './InschrijvingVerlopenOffersBody';
import { OffersTabsComponent } from './OffersTabsComponent';
import { getTabCategory, OFFERS_VIEW_QUERY_PARAM, OfferTabs, useSelectedTabParam } from './offersTabs';

/**
 * Both map pages name the same import, so the module is loaded once and serves either of them.
 */
const loadMapViews = () => import('../map/OffersPageMapView');
const OffersPageMapView = lazyPage(loadMapViews, 'OffersPageMapView');
const HomeExchangeMapView = lazyPage(loadMapViews, 'HomeExchangeMapView');

/**
 * Tabs without an entry fall back to OffersPageListView, as does the time before a tab is known. A
 * new tab needs a line here only if its list differs.
 */
const listViews: Partial<Record<OfferTabs, typeof OffersPageListView>> = {
  [OfferTabs.WONINGRUIL]: HomeExchangeListView,
  [OfferTabs.PROJECT_AANBOD]: ProjectOffersListView,
};

/**
 * The enabled names limit what the query string may ask for, so the map cannot be picked on the
 * project tab. The callback is memoised to keep its identity between renders, and an empty view is
 * not dispatched.
 */
const useOffersView = (views: SwitchableView<OffersView>[]) => {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectOffersView);
  return useQueryWithStoredFallback<OffersView>(
    OFFERS_VIEW_QUERY_PARAM,
    'list',
    getEnabledViewNames(views),
    '/offers',
    () => stored,
    useCallback((view) => view && dispatch(changeOffersView({ view })), [dispatch]),
  );
};

const OffersBody = () => {
  const { t } = useTranslation();
  // Null until OffersTabsComponent reports its first tab from an effect, so the first render
  // always uses the defaults: the ordinary list, map and header.
  const [tab, setTab] = useState<OfferTabs | null>(null);
  // Filled in by the map view and passed to the header; undefined until a map has reported its
  // number.
  const [offersCount, setOffersCount] = useState<number>();
  const isProjectTab = tab === OfferTabs.PROJECT_AANBOD;
  const isExchangeTab = tab === OfferTabs.WONINGRUIL;

  const list = useRef<HTMLDivElement>(null);
  // Read from the query string and not from the tab state, so it gives 'object' when the tab was
  // restored without a query parameter.
  const sortingType = useSelectedTabParam();
  const sorting = useAppSelector(selectActiveSorting(sortingType));
  const filters = useAppSelector(selectFilters);
  const sortedBy = useAppSelector(selectActiveSortingUpdatedBy);
  useKeptPlace(list);
  const search = { sorting, filters };
  // The flag is true only when another list was the last to be sorted, for example 'unsuitable'.
  // No recorded list, as after a start, counts as this one.
  useScrollUp(search, list, !!sortedBy && sortedBy !== OffersSortingUpdatedBy.SUITABLE);

  const selectedWoningTypeCategorie = getTabCategory(tab);
  const ListView = (tab && listViews[tab]) || OffersPageListView;
  const MapView = isExchangeTab ? HomeExchangeMapView : OffersPageMapView;
  // The list and photo views share this content and differ only in isPhotoView. That flag is not
  // part of the key, so the key alone does not remount the list between them. The search object is
  // new on each render, hence its text form in the key: equal contents give an equal key. A null
  // tab is keyed as WONING, so the list is not remounted when the first report names that tab.
  const renderList = (isPhotoView: boolean) => (
    <>
      {!isProjectTab && <OffersPageNotificationsSection tab={tab} />}
      <Paper.Section breakout>
        <RefreshWrapper>
          {/* Another search makes another list, which begins at its top. */}
          <ListView
            key={JSON.stringify([tab ?? OfferTabs.WONING, search])}
            isPhotoView={isPhotoView}
            selectedWoningTypeCategorie={selectedWoningTypeCategorie}
          />
        </RefreshWrapper>
      </Paper.Section>
    </>
  );
  // Built before the view is resolved, because the view may only be one that is enabled here.
  const views: SwitchableView<OffersView>[] = [
    { name: 'list', buttonTitle: t('offersPage.views.list'), content: renderList(false) },
    { name: 'photo', buttonTitle: t('offersPage.views.photo'), content: renderList(true) },
    {
      name: 'map',
      buttonTitle: t('offersPage.views.map'),
      isEnabled: !isProjectTab,
      content: (
        <Paper.Section breakout className="vox-flex-grow-1">
          <MapView
            selectedWoningTypeCategorie={selectedWoningTypeCategorie}
            setOffersCount={setOffersCount}
          />
        </Paper.Section>
      ),
    },
  ];
  const view = useOffersView(views);
  const content = useMultipleViewsContent(views, view);
  const Header = isProjectTab ? ProjectOffersPaperHeader : OffersPaperHeader;

  return (
    <MainPage
      appbarProps={{
        title: t('footerMenu.offers'),
        id: 'offers-title',
        contentRight: (
          <MultipleViewsHeaderRadioButtons
            queryParameter={OFFERS_VIEW_QUERY_PARAM}
            selectedViewName={view}
            views={views}
          />
        ),
      }}
    >
      <OffersTabsComponent onChange={setTab} />
      <Paper
        ref={list}
        header={
          <Header
            offersSortingUpdater={OffersSortingUpdatedBy.SUITABLE}
            headerType={view === 'map' ? 'count' : 'sort'}
            showFilters={!isExchangeTab && !isProjectTab}
            offersCount={offersCount}
            hasMarginBottom={view !== 'map'}
          />
        }
      >
        {content}
      </Paper>
    </MainPage>
  );
};

/** The offer that suits the home seeker: as a list, as photos or on a map. */
export const OffersPage = () => {
  // The choice is made above OffersBody, so that its hooks do not run at all once the date has
  // passed. Until the home seeker is loaded, the date passed on is undefined.
  const { data: zoekende } = useZoekende();
  const isOver = useHasPassed(zoekende?.inschrijfgegevens.maximaleInschrijftijdEinddatum);
  return isOver ? <InschrijvingVerlopenOffersBody /> : <OffersBody />;
};
