import { createContext, type ReactNode, useContext } from 'react';

/** The fixed path of a content page, with the settings of its route. */
export interface SlugRoute {
  path: string;
  showPaper?: boolean;
  /** Private unless false. */
  privateRoute?: boolean;
  routeTransition?: 'fade' | 'horizontal' | 'overlay' | 'vertical';
  /** In place of the usual content page. */
  component?: ReactNode;
  backButton?: boolean;
}

export type SlugRoutes = Record<string, SlugRoute>;

/** Slugs come from the portal. */
export const findSlugRoute = (routes: SlugRoutes, slug: string | undefined) =>
  slug !== undefined && Object.hasOwn(routes, slug) ? routes[slug] : undefined;

const SlugRouteContext = createContext<SlugRoutes | undefined>(undefined);

export const SlugRouteProvider = ({ list, children }: { list: SlugRoutes; children: ReactNode }) => (
  <SlugRouteContext value={list}>{children}</SlugRouteContext>
);

export const useSlugRouteList = () => {
  const routes = useContext(SlugRouteContext);
  if (!routes) throw new Error('useSlugRouteContext must be used within a SlugRouteProvider');
  return routes;
};
