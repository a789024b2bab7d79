/*
 * Maps each path pattern of the app to the page it shows, who may open it and how it moves into
 * view. Most pages load their code on demand through `lazyPage`, and small helpers turn them into
 * route entries with the same defaults. Pages with a portal slug are built from `SLUG_ROUTES` and
 * spread in last. The order of the keys matters, since a path can fit more than one pattern:
 * `/offers/filters/map` fits both `/offers/filters/:filterId` and `/:type/:id/map`, and gets the
 * first.
 */
import { AppOnboardingPage } from '@/access/onboarding/AppOnboardingPage';
import type { SlugRoute } from '@/app/content/slugRoutes';
import { InsidePageContext, lazyPage } from '@/shell/routing/lazyPage';
import { Redirect } from '@/shell/routing/Redirect';
import type { RouteConfig, RouteMatch, RouteTable } from '@/shell/routing/routeTable';
import { AppContentPage } from './AppContentPage';
import { SLUG_ROUTES } from './slugRoutes';

/**
 * Shows the portal's content for a slug, for slug routes without a component of their own.
 */
const DynamicContentPage = lazyPage(
  () => import('@/shell/content/pages/DynamicContentPage'),
  'DynamicContentPage',
);
const LoginPage = lazyPage(() => import('@/access/login/LoginPage'), 'LoginPage');
const AppActivatePage = lazyPage(() => import('@/access/unlock/AppActivatePage'), 'AppActivatePage');
/**
 * Handed to its route as `component`, while the other pages here are made in a `render` function.
 */
const MeekijkenRedirectPage = lazyPage(
  () => import('@/access/meekijken/MeekijkenRedirectPage'),
  'MeekijkenRedirectPage',
);

const OffersPage = lazyPage(() => import('@/offers/pages/OffersPage'), 'OffersPage');
const OffersFiltersPage = lazyPage(
  () => import('@/offers/filters/pages/OffersFiltersPage'),
  'OffersFiltersPage',
);
const OffersFilterPage = lazyPage(
  () => import('@/offers/filters/pages/OffersFilterPage'),
  'OffersFilterPage',
);
const OffersFilterRefinePage = lazyPage(
  () => import('@/offers/filters/pages/OffersFilterRefinePage'),
  'OffersFilterRefinePage',
);
const OffersFilterNotificationPage = lazyPage(
  () => import('@/offers/filters/pages/OffersFilterNotificationPage'),
  'OffersFilterNotificationPage',
);
/**
 * Its type is optional in the path, so `/offers/sorting` opens this page too, with an undefined
 * `sortingType`.
 */
const OffersSortingPage = lazyPage(() => import('@/offers/pages/OffersSortingPage'), 'OffersSortingPage');
const FilteredOutOffersPage = lazyPage(
  () => import('@/offers/pages/FilteredOutOffersPage'),
  'FilteredOutOffersPage',
);
const UnsuitableOffersPage = lazyPage(
  () => import('@/offers/pages/UnsuitableOffersPage'),
  'UnsuitableOffersPage',
);
const TipberichtOffersPage = lazyPage(
  () => import('@/offers/pages/TipberichtOffersPage'),
  'TipberichtOffersPage',
);
/**
 * Gets its id as text, straight from the path, where the offer and project pages get a number.
 */
const AdvertentieMapPage = lazyPage(() => import('@/offers/map/AdvertentieMapPage'), 'AdvertentieMapPage');
const OfferPage = lazyPage(() => import('@/offer-details/offer/OfferPage'), 'OfferPage');
const ProjectOfferPage = lazyPage(
  () => import('@/offer-details/project/ProjectOfferPage'),
  'ProjectOfferPage',
);
const VerzamelAdvertentiePage = lazyPage(
  () => import('@/offer-details/collective/VerzamelAdvertentiePage'),
  'VerzamelAdvertentiePage',
);

const TrackReactionsPage = lazyPage(
  () => import('@/reactions/lists/TrackReactionsPage'),
  'TrackReactionsPage',
);
/**
 * Unlike the sorting page of the offers, this one needs a type in its path: `/reactions/sorting`
 * alone matches nothing.
 */
const ReactionsSortingPage = lazyPage(
  () => import('@/reactions/search/ReactionsSortingPage'),
  'ReactionsSortingPage',
);
const ReactionsSearchPage = lazyPage(
  () => import('@/reactions/search/ReactionsSearchPage'),
  'ReactionsSearchPage',
);
const ReactionPage = lazyPage(() => import('@/reactions/reaction/ReactionPage'), 'ReactionPage');
const AanbiedingPage = lazyPage(() => import('@/reactions/offers-made/AanbiedingPage'), 'AanbiedingPage');

/**
 * A slug route is private unless it says `privateRoute: false`, so leaving the setting out keeps a
 * page behind the login. With `strict`, `/profile` matches and `/profile/` does not.
 */
const toRoute = (slug: string, route: SlugRoute): RouteConfig => ({
  exact: true,
  strict: true,
  privateRoute: route.privateRoute !== false,
  routeTransition: route.routeTransition,
  // A component of its own wins over the portal's content. `showPaper` and `backButton` only reach
  // the dynamic page.
  render: () =>
    route.component ?? (
      <DynamicContentPage slug={slug} showPaper={route.showPaper} backButton={route.backButton} />
    ),
});

/**
 * Keyed by path, not by slug: `profiel` becomes `/profile`. Spreading this into the table replaces
 * the value of a path that is already there but leaves it in its place, while new paths join at
 * the end. Two slugs with the same path would leave only the later one.
 */
const slugRoutes: RouteTable = Object.fromEntries(
  Object.entries(SLUG_ROUTES).map(([slug, route]) => [route.path, toRoute(slug, route)]),
);

type Render = NonNullable<RouteConfig['render']>;
/**
 * Without `strict`, so a closing slash is fine here, unlike in the slug routes. A left-out
 * transition stays undefined.
 */
const toPrivatePage = (render: Render, routeTransition?: RouteConfig['routeTransition']): RouteConfig => ({
  exact: true,
  privateRoute: true,
  render,
  routeTransition,
});

/**
 * Turns the path's text into a number, so `12` becomes 12. A missing id, or one that does not
 * start with digits, gives NaN; patterns with `\\d+` rule that out before the page is made.
 */
const toId = ({ params }: RouteMatch) => Number.parseInt(params.id ?? '', 10);

/** The first pattern that matches counts. */
export const routes: RouteTable = {
  '/': { exact: true, strict: true, render: () => <Redirect to="/onboarding" /> },
  // Each start from the phone's home screen goes by way of this page: its code comes with the app's own.
  '/onboarding': {
    exact: true,
    // This page is imported directly instead of through `lazyPage`, so the context from that
    // module is provided here.
    render: () => (
      <InsidePageContext value={true}>
        <AppOnboardingPage />
      </InsidePageContext>
    ),
  },
  '/login': { exact: true, render: () => <LoginPage /> },
  '/activate': { exact: true, render: () => <AppActivatePage /> },
  '/content/:id': toPrivatePage(({ match }) => <AppContentPage match={match} />),
  // Keeps the place of its slug route.
  '/inschrijving-verlopen': {},
  '/offers': toPrivatePage(() => <OffersPage />),
  '/offers/filters': toPrivatePage(() => <OffersFiltersPage />, 'overlay'),
  '/offers/filter-notifications': toPrivatePage(() => <OffersFilterNotificationPage />),
  '/offers/filters/:filterId': toPrivatePage(({ match: { params } }) => (
    <OffersFilterPage filterId={params.filterId ?? ''} />
  )),
  '/offers/filters/:filterId/:optionType/:optionId': toPrivatePage(({ match: { params } }) => (
    <OffersFilterRefinePage
      filterId={params.filterId ?? ''}
      optionType={params.optionType ?? ''}
      optionId={params.optionId ?? ''}
    />
  )),
  '/offers/sorting/:sortingType?': toPrivatePage(
    ({ match: { params } }) => <OffersSortingPage sortingType={params.sortingType} />,
    'overlay',
  ),
  '/offers/filtered-out-offers': toPrivatePage(() => <FilteredOutOffersPage />),
  '/offers/unsuitable-offers': toPrivatePage(() => <UnsuitableOffersPage />, 'horizontal'),
  '/offers/tipbericht-offers': toPrivatePage(() => <TipberichtOffersPage />, 'horizontal'),
  '/offers/:id(\\d+)': toPrivatePage(({ match }) => <OfferPage id={toId(match)} />, 'horizontal'),
  '/verzameladvertentie/:id(\\d+)': toPrivatePage(({ match }) => (
    <VerzamelAdvertentiePage id={toId(match)} />
  )),
  '/project/:id(\\d+)': toPrivatePage(({ match }) => <ProjectOfferPage id={toId(match)} />),
  '/:type/:id/map': toPrivatePage(
    ({ match: { params } }) => <AdvertentieMapPage type={params.type ?? ''} id={params.id ?? ''} />,
    'overlay',
  ),
  '/track-reactions': toPrivatePage(() => <TrackReactionsPage />),
  '/reactions/sorting/:sortingType': toPrivatePage(
    ({ match: { params } }) => <ReactionsSortingPage sortingType={params.sortingType ?? ''} />,
    'overlay',
  ),
  '/reactions/search': toPrivatePage(() => <ReactionsSearchPage />),
  '/reactions/:id([0-9]+)': toPrivatePage(({ match }) => <ReactionPage id={toId(match)} />),
  '/aanbiedingen/:id': toPrivatePage(({ match }) => <AanbiedingPage id={toId(match)} />),
  '/meekijken': { exact: true, component: MeekijkenRedirectPage },
  ...slugRoutes,
};
