import './pageFramework';
import './routing.css';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { goBack, historyIndex, historyRef } from '@/app/navigation/historyRef';
import { useCurrentLocation } from '@/app/navigation/pageLocation';
import { app } from '@/app/platform/app';
import { Command, CommandService } from '@/app/session/commandService';
import { SessionService } from '@/app/session/sessionService';
import { useInsideLinks } from './insideLinks';
import { useOutsideLinks } from './outsideLinks';
import { PageOutlet } from './PageOutlet';
import { PageStack } from './pageStack';
import { findRoute, type RouteTable } from './routeTable';
import { chooseTransition, transitionAnimation } from './transitions';
import { useGuardPrivateRoute } from './useGuardPrivateRoute';

export interface RoutingProps {
  routes: RouteTable;
  /** Pages from which no swipe leads back. */
  disabledSwipePaths?: readonly string[];
  /** The page for a location without a route. */
  errorPage?: ComponentType;
  /** Seconds without input after which private pages lock. */
  sessionLifetime?: number;
  footerMenuRoutes: readonly string[];
}

// Heard before any page is drawn: the footers of the new page then set it again.
historyRef.current.listen(() => document.documentElement.style.removeProperty('--footer-space'));

/** The phone's own button leaves the app where there is no page to go back to. */
const goBackOrLeave = () => (historyIndex() > 0 ? goBack() : app.exit());

const lockApp = async () => {
  const isCleared = SessionService.clearSession();
  historyRef.current.replace('/activate?logout=true');
  await isCleared;
};

/** The app's pages: shows the one of the current location, and guards the private ones. */
export const Routing = ({
  routes,
  disabledSwipePaths = [],
  errorPage,
  sessionLifetime,
  footerMenuRoutes,
}: RoutingProps) => {
  const [stack] = useState(() => new PageStack());
  const { pathname } = useCurrentLocation();
  const isPrivate = findRoute(routes, pathname)?.route.privateRoute ?? false;

  useGuardPrivateRoute({ isPrivate, sessionLifetime });
  useOutsideLinks(routes, isPrivate);
  useInsideLinks(routes);
  useHardwareBackButton(BackButtonPriority.GO_BACK, goBackOrLeave);
  useEffect(() => CommandService.on(Command.CLEAR_SESSION, lockApp), []);

  useLayoutEffect(() => {
    stack.animationFor = (change) => transitionAnimation(chooseTransition(change, routes, footerMenuRoutes));
  }, [stack, routes, footerMenuRoutes]);
  useLayoutEffect(() => stack.start(), [stack]);

  return (
    <PageOutlet
      stack={stack}
      routes={routes}
      ErrorPage={errorPage}
      swipeGesture={!disabledSwipePaths.includes(pathname)}
    />
  );
};
