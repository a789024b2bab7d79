/*
 * Chooses the page that opens after unlocking, from four checks and the first navigation item. All
 * checks get the skip flag, and the path is set once none of them is loading.
 */
import { useEffect, useState } from 'react';
import { useCheckUnreadCount } from '@/app/chat/useUnreadCount';
import { useNavItems } from '@/housing/hooks/useNavItems';
import {
  useBlockedByAllCorporations,
  useIsAanbiedingenActieVereist,
  useVerlengActionNeeded,
} from '@/housing/hooks/useZoekendeRules';

/** Where the user arrives in the app: at what waits for them, else at the first page. Null until known. */
export const useActivateRedirectUrl = (skip = false): string | null => {
  const renewal = useVerlengActionNeeded(skip);
  const offersMade = useIsAanbiedingenActieVereist(skip);
  const block = useBlockedByAllCorporations(skip);
  const unread = useCheckUnreadCount(skip);
  const firstPath = useNavItems()[0]?.path ?? '/offers';
  const [path, setPath] = useState<string | null>(null);

  // Waits for all four: a quick answer about unread messages must not win over a renewal that is
  // still loading.
  const isLoading = [renewal, offersMade, block, unread].some((check) => check.isLoading);
  // The first hit wins: with offers to answer and 3 unread messages the user lands on
  // '/track-reactions'.
  const landing =
    (renewal.result && '/profile') ||
    (offersMade.result && '/track-reactions') ||
    (block.result && '/profile') ||
    (unread.result > 0 && '/app/contact?prefered-slug=chat') ||
    firstPath;

  useEffect(() => {
    if (!skip && !isLoading) setPath(landing);
  }, [skip, isLoading, landing]);

  return path;
};
