import type { SlugRoutes } from '@/app/content/slugRoutes';
import { lazyPage } from '@/shell/routing/lazyPage';

const InschrijvingVerlopenPage = lazyPage(
  () => import('@/access/unlock/InschrijvingVerlopenPage'),
  'InschrijvingVerlopenPage',
);

/** Pages of the portal with a path of their own in the app. */
export const SLUG_ROUTES: SlugRoutes = {
  contact: { path: '/app/contact' },
  profiel: { path: '/profile', showPaper: true },
  meer: { path: '/more-menu', showPaper: true },
  'inschrijving-verlopen': {
    path: '/inschrijving-verlopen',
    showPaper: true,
    privateRoute: false,
    routeTransition: 'fade',
    component: <InschrijvingVerlopenPage />,
  },
};
