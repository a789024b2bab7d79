import './pageFramework';
import './routing.css';
import { type ComponentType, useLayoutEffect } from 'react';
import { BackButtonPriority, useHardwareBackButton } from '@/app/navigation/hardwareBackButton';
import { goBack } from '@/app/navigation/historyRef';
import { useCurrentLocation } from '@/app/navigation/pageLocation';
import { PageOutlet } from './PageOutlet';
import { PageStack } from './pageStack';
import type { RouteTable } from './routeTable';
import { chooseTransition, transitionAnimation } from './transitions';

export interface RoutingProps {
  routes: RouteTable;
  /** Pages from which no swipe leads back. */
  disabledSwipePaths?: readonly string[];
  /** The page for a location without a route. */
  errorPage?: ComponentType;
  footerMenuRoutes: readonly string[];
}

const stack = new PageStack();

export const Routing = ({ routes, disabledSwipePaths = [], errorPage, footerMenuRoutes }: RoutingProps) => {
  const location = useCurrentLocation();
  useHardwareBackButton(BackButtonPriority.GO_BACK, goBack);

  useLayoutEffect(() => {
    stack.animationFor = (change) => transitionAnimation(chooseTransition(change, routes, footerMenuRoutes));
  }, [routes, footerMenuRoutes]);

  return (
    <PageOutlet
      stack={stack}
      routes={routes}
      ErrorPage={errorPage}
      swipeGesture={!disabledSwipePaths.includes(location.pathname)}
    />
  );
};
