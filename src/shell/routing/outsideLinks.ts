import { useEffect } from 'react';
import { LinkService } from '@/app/browser/linkService';
import { parseAddress } from '@/app/browser/parseAddress';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { withoutEndSlash } from '@/app/navigation/historyRef';
import { isOwnHost } from './ownHost';
import { findRoute, type RouteTable } from './routeTable';

type Linking = Element & { href?: unknown; link?: unknown };

const asText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

const isWebAddress = (address: URL) => /^https?:$/.test(address.protocol) || isOwnHost(address);

/** The nearest address around a click. An element of the design system draws its `link` as an anchor inside. */
const findLink = (path: EventTarget[]) => {
  for (const node of path) {
    if (!(node instanceof Element)) continue;
    const root = node.getRootNode();
    const host: Linking | undefined = root instanceof ShadowRoot ? root.host : undefined;
    const href = asText((node as Linking).href);
    const link = asText(href ? host?.link : (node as Linking).link);
    if (link || href) return { link, href };
  }
  return undefined;
};

const isOnPortal = ({ origin }: URL) =>
  origin === parseAddress(LinkService.getPublicUrl(), document.baseURI)?.origin;

/** The address that a click leads to, unless it is one of the app's own pages. */
export const findOutsideAddress = (path: EventTarget[], routes: RouteTable): URL | undefined => {
  const found = findLink(path);
  if (!found) return undefined;
  const { link, href } = found;
  const address = link
    ? parseAddress(link, LinkService.getPublicUrl())
    : parseAddress(href!, document.baseURI);
  if (!address || !isWebAddress(address)) return undefined;
  const isRelative = link !== undefined && !LinkService.isExternal(link) && isOnPortal(address);
  const isAppPage =
    (isRelative || isOwnHost(address)) && findRoute(routes, withoutEndSlash(address.pathname));
  return isAppPage ? undefined : address;
};

/** Takes over clicks on links that leave the app, wherever their markup comes from. */
export const useOutsideLinks = (routes: RouteTable, isPrivate: boolean) => {
  const openLink = useOnExternalLinkClick();

  useEffect(() => {
    const onClick = (event: MouseEvent) => {
      const address = findOutsideAddress(event.composedPath(), routes);
      if (!address) return;
      // The click itself goes on: elements and analytics still want to know of it.
      event.preventDefault();
      // Relative links of the portal's texts resolve to the host of the app.
      const isLocal = isOwnHost(address);
      // With more slashes in front a path would be taken for another host.
      const path = address.pathname.replace(/^\/+/, '/');
      openLink({
        url: isLocal ? `${path}${address.search}${address.hash}` : address.href,
        login: isPrivate && (isLocal || isOnPortal(address)),
        event,
      });
    };
    window.addEventListener('click', onClick, { capture: true });
    return () => window.removeEventListener('click', onClick, { capture: true });
  }, [routes, isPrivate, openLink]);
};
