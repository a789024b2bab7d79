import type { SlugRoutes } from '@/app/content/slugRoutes';
import { DynamicContentPage } from './pages';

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
    component: <DynamicContentPage slug="inschrijving-verlopen" showPaper />,
  },
};
