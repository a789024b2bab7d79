/*
 * Turns a task into the handler for a tap on it. The hook collects the link opener, the routes and
 * the content structure, and returns a function that takes the task first and the event later,
 * when the tap comes. Pages are pushed onto the app's history, while satellite and external links
 * go to the link opener together with the event. A task without a link, or with another type, does
 * nothing.
 */
import { useCallback } from 'react';
import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { getSlug } from '@/app/content/contentTree';
import { ContentItemType } from '@/app/content/contentTypes';
import { findSlugRoute, useSlugRouteList } from '@/app/content/slugRoutes';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppSelector } from '@/app/store/hooks';
import type { TapEvent, TopTask } from './topTask';

/** Gives what a tap on a task does. */
export const useGetTopTaskClickHandler = () => {
  const openLink = useOnExternalLinkClick();
  const routes = useSlugRouteList();
  const structure = useAppSelector((state) => state.content.structure);

  return useCallback(
    ({ title, link }: TopTask) =>
      (event: TapEvent) => {
        switch (link?.type) {
          case ContentItemType.PAGE:
          case ContentItemType.INTERNAL_LINK: {
            const slug = link.uid === undefined ? undefined : getSlug(structure, link.uid);
            // The page's own route wins; without one, uid 61 opens as /content/61.
            const path = findSlugRoute(routes, slug)?.path ?? `/content/${link.uid}`;
            historyRef.current.push(path, { direction: 'forward' });
            break;
          }
          case ContentItemType.SATELLITE_LINK:
          case ContentItemType.EXTERNAL_LINK:
            openLink({
              showInAppBrowser: link.isSatelliteLink,
              url: link.url ?? '',
              login: link.loginRequired,
              from: title,
              event,
            });
        }
      },
    [openLink, routes, structure],
  );
};
