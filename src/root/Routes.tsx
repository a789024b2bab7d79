/*
 * Puts a registration check and the portal configuration around the routes and hands the table to
 * the router. The wrapping is done once, when the module loads; the footer paths follow the
 * navigation items on each render.
 */
import { getConfig } from '@/app/config/config';
import { toFooterPaths, useNavItems } from '@/housing/hooks/useNavItems';
import { PortalConfigurationProvider } from '@/housing/hooks/usePortalConfiguration';
import { ErrorPage } from '@/shell/frame/ErrorPage';
import { Routing } from '@/shell/routing/Routing';
import type { RouteTable } from '@/shell/routing/routeTable';
import { ActieveInschrijvingVereist } from './ActieveInschrijvingVereist';
import { routes } from './routeTable';

/** Shown to those without a registration too. */
const unguarded = ['/', '/inschrijving-verlopen', '/login', '/onboarding', '/activate'];

/**
 * Paths are compared whole: '/login' passes unchanged, '/login/x' would be wrapped. The page
 * '/inschrijving-verlopen' must stay unguarded, because the check redirects to it and would
 * otherwise send it to itself.
 */
const guardedRoutes: RouteTable = Object.fromEntries(
  Object.entries(routes).map(([path, { render, ...route }]) => [
    path,
    !render || unguarded.includes(path)
      ? { ...route, render }
      : {
          ...route,
          render: (props) => (
            <ActieveInschrijvingVereist>
              <PortalConfigurationProvider>{render(props)}</PortalConfigurationProvider>
            </ActieveInschrijvingVereist>
          ),
        },
  ]),
);

export const Routes = () => {
  const footerPaths = toFooterPaths(useNavItems());
  return (
    <Routing
      routes={guardedRoutes}
      disabledSwipePaths={[...footerPaths, '/onboarding', '/login', '/activate']}
      sessionLifetime={getConfig().sessionLifetime}
      errorPage={ErrorPage}
      footerMenuRoutes={footerPaths}
    />
  );
};
