import type { SlugRoute } from '@/app/content/slugRoutes';
import { lazyPage } from '@/shell/routing/lazyPage';
import { Redirect } from '@/shell/routing/Redirect';
import type { RouteConfig, RouteTable } from '@/shell/routing/routeTable';
import { AppContentPage } from './AppContentPage';
import { DynamicContentPage } from './pages';
import { EmptyPage } from './slots/EmptyPage';
import { SLUG_ROUTES } from './slugRoutes';

const AppOnboardingPage = lazyPage(
  () => import('@/access/onboarding/AppOnboardingPage'),
  'AppOnboardingPage',
);
const LoginPage = lazyPage(() => import('@/access/login/LoginPage'), 'LoginPage');
const AppActivatePage = lazyPage(() => import('@/access/unlock/AppActivatePage'), 'AppActivatePage');
const MeekijkenRedirectPage = lazyPage(
  () => import('@/access/meekijken/MeekijkenRedirectPage'),
  'MeekijkenRedirectPage',
);

const toRoute = (slug: string, route: SlugRoute): RouteConfig => ({
  exact: true,
  strict: true,
  privateRoute: route.privateRoute !== false,
  routeTransition: route.routeTransition,
  render: () =>
    route.component ?? (
      <DynamicContentPage slug={slug} showPaper={route.showPaper} backButton={route.backButton} />
    ),
});

const slugRoutes: RouteTable = Object.fromEntries(
  Object.entries(SLUG_ROUTES).map(([slug, route]) => [route.path, toRoute(slug, route)]),
);

const privatePage = { exact: true, privateRoute: true, render: () => <EmptyPage /> } satisfies RouteConfig;

/** The first pattern that matches counts. */
export const routes: RouteTable = {
  '/': { exact: true, strict: true, render: () => <Redirect to="/onboarding" /> },
  '/onboarding': { exact: true, render: () => <AppOnboardingPage /> },
  '/login': { exact: true, render: () => <LoginPage /> },
  '/activate': { exact: true, render: () => <AppActivatePage /> },
  '/content/:id': { ...privatePage, render: ({ match }) => <AppContentPage match={match} /> },
  // Keeps the place of its slug route.
  '/inschrijving-verlopen': {},
  '/offers': privatePage,
  '/offers/filters': { ...privatePage, routeTransition: 'overlay' },
  '/offers/filter-notifications': privatePage,
  '/offers/filters/:filterId': privatePage,
  '/offers/filters/:filterId/:optionType/:optionId': privatePage,
  '/offers/sorting/:sortingType?': { ...privatePage, routeTransition: 'overlay' },
  '/offers/filtered-out-offers': privatePage,
  '/offers/unsuitable-offers': { ...privatePage, routeTransition: 'horizontal' },
  '/offers/tipbericht-offers': { ...privatePage, routeTransition: 'horizontal' },
  '/offers/:id(\\d+)': { ...privatePage, routeTransition: 'horizontal' },
  '/verzameladvertentie/:id(\\d+)': privatePage,
  '/project/:id(\\d+)': privatePage,
  '/:type/:id/map': { ...privatePage, routeTransition: 'overlay' },
  '/track-reactions': privatePage,
  '/reactions/sorting/:sortingType': { ...privatePage, routeTransition: 'overlay' },
  '/reactions/search': privatePage,
  '/reactions/:id([0-9]+)': privatePage,
  '/aanbiedingen/:id': privatePage,
  '/meekijken': { exact: true, component: MeekijkenRedirectPage },
  ...slugRoutes,
};
