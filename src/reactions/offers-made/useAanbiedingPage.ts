import { useEffect, useRef, useState } from 'react';
import { useIsLate } from '@/app/hooks/useIsLate';
import { goBack } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { isForeign, isGone } from '@/app/request/isAnswer';
import { useSessionIsValid } from '@/app/session/useSessionIsValid';
import { useAppSelector } from '@/app/store/hooks';
import { useGetAanbiedingQuery } from '@/housing/client/aanbiedingEndpoints';
import { keepFresh } from '@/housing/hooks/keepFresh';
import { useOffer } from '@/housing/hooks/useOffer';
import { usePortalIsAwaited } from '@/housing/hooks/usePortalConfiguration';
import { useReacties } from '@/housing/hooks/useReacties';
import { ReactionType } from '@/housing/records/reactie';

/** A flash of the skeleton would look like a fault. */
const SKELETON_TIME = 300;

/** In ms. An offer made has a deadline: on a portal that doesn't answer it waits no longer. */
const PORTAL_PATIENCE = 5000;

const useHold = (isMissing: boolean) => {
  const [isHeld, setHeld] = useState(isMissing);
  const began = useRef(0);
  if (isMissing && !isHeld) setHeld(true);
  useEffect(() => {
    if (isMissing) {
      began.current = Date.now();
      return;
    }
    const timer = setTimeout(() => setHeld(false), began.current + SKELETON_TIME - Date.now());
    return () => clearTimeout(timer);
  }, [isMissing]);
  return isHeld;
};

const inTreatment = [ReactionType.IN_TREATMENT];

/** An offer made with all that its page shows, and the way back once it is gone. */
export const useAanbiedingPage = (aanbiedingId: number) => {
  const language = useAppSelector((state) => state.language.language);
  const sessionIsValid = useSessionIsValid();
  const query = useGetAanbiedingQuery(
    { aanbiedingId, language },
    { skip: !sessionIsValid, ...keepFresh, refetchOnMountOrArgChange: true },
  );
  const { data: aanbieding, error } = query;
  const reacties = useReacties(inTreatment);
  const advert = useOffer(aanbieding?.toewijzing.woning.id);
  const offer = advert.currentData;
  const queries = [query, advert, reacties];

  const isInView = usePageIsInView();
  // Whichever tells it first: one step back.
  const hasGone = isGone(error) || !!aanbieding?.isRefused;
  useEffect(() => {
    if (hasGone && isInView) goBack();
  }, [hasGone, isInView]);

  // The portal decides whether it also asks about the viewing, above the other choices.
  const isTooLateForPortal = useIsLate(PORTAL_PATIENCE);
  const isPortalAwaited = usePortalIsAwaited() && !isTooLateForPortal;
  // An offer made has a deadline: it can also be answered without the reaction that led to it.
  const isComplete =
    !!aanbieding &&
    !!offer &&
    !isPortalAwaited &&
    (!!reacties.data || (reacties.isError && !reacties.isFetching));
  const isHeld = useHold(!isComplete);
  return {
    aanbieding,
    isForeign: isForeign(error),
    offer,
    reacties,
    reactie: reacties.data?.data.find(({ toewijzing }) => toewijzing.id === aanbieding?.toewijzing.id),
    data: (isComplete && !isHeld) || undefined,
    isError: !hasGone && !isComplete && queries.some(({ isError }) => isError),
    isFetching: queries.some(({ isFetching }) => isFetching),
    refetch: () =>
      Promise.all(queries.filter(({ isUninitialized }) => !isUninitialized).map(({ refetch }) => refetch())),
  };
};
