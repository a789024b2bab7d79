import { useEffect } from 'react';
import { parseAddress } from '@/app/browser/parseAddress';
import { scrollToPart } from '@/app/browser/scrollToPart';
import { historyRef, withoutEndSlash } from '@/app/navigation/historyRef';
import { isPlainClick } from '@/shell/ui/useActiveLink';
import { isOwnHost } from './ownHost';
import { findRoute, type RouteTable } from './routeTable';

const isLink = (node: EventTarget): node is HTMLAnchorElement =>
  node instanceof HTMLAnchorElement && node.hasAttribute('href');

/**
 * Follows the links in texts that lead to a page of the app, or to a part of their own page. The browser
 * would start the whole app anew for them.
 */
export const useInsideLinks = (routes: RouteTable) =>
  useEffect(() => {
    const onClick = (event: MouseEvent) => {
      const link = event.composedPath().find(isLink);
      // Others may have dealt with it, so this one comes last.
      if (!link || event.defaultPrevented || !isPlainClick(event)) return;
      const href = link.getAttribute('href')!;
      if (href.startsWith('#')) {
        event.preventDefault();
        if (href.length > 1) scrollToPart(href, link);
        return;
      }
      const { pathname, search, hash, target } = link;
      const address = !target || target === '_self' ? parseAddress(link.href) : undefined;
      if (!address || !isOwnHost(address) || !findRoute(routes, withoutEndSlash(pathname))) return;
      event.preventDefault();
      historyRef.current.push(pathname + search + hash);
    };
    // Elements of the design system keep the click on their link to themselves, but tell of it.
    const onVoxClick = (event: Event) => {
      const { detail } = event as CustomEvent<unknown>;
      if (detail instanceof MouseEvent) onClick(detail);
    };
    window.addEventListener('click', onClick);
    window.addEventListener('voxClick', onVoxClick);
    return () => {
      window.removeEventListener('click', onClick);
      window.removeEventListener('voxClick', onVoxClick);
    };
  }, [routes]);
