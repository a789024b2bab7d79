import { useEffect, useRef, useState } from 'react';
import { goBack } from '@/app/navigation/historyRef';
import { usePageIsInView } from '@/app/navigation/pageLocation';
import { useAppSelector } from '@/app/store/hooks';
import { useGetAanbiedingQuery } from '@/housing/client/aanbiedingEndpoints';
import { useOffer } from '@/housing/hooks/useOffer';
import { useReacties } from '@/housing/hooks/useReacties';
import { ReactionType } from '@/housing/records/reactie';

/** A flash of the skeleton would look like a fault. */
const SKELETON_TIME = 300;

const useHold = (isFetching: boolean) => {
  const [isHeld, setHeld] = useState(isFetching);
  const began = useRef(0);
  if (isFetching && !isHeld) setHeld(true);
  useEffect(() => {
    if (isFetching) {
      began.current = Date.now();
      return;
    }
    const timer = setTimeout(() => setHeld(false), began.current + SKELETON_TIME - Date.now());
    return () => clearTimeout(timer);
  }, [isFetching]);
  return isHeld;
};

const inTreatment = [ReactionType.IN_TREATMENT];

/** An offer made with all that its page shows, and the way back once it is gone. */
export const useAanbiedingPage = (aanbiedingId: number) => {
  const language = useAppSelector((state) => state.language.language);
  const query = useGetAanbiedingQuery(
    { aanbiedingId, language },
    { refetchOnFocus: true, refetchOnReconnect: true },
  );
  const aanbieding = query.currentData;
  const reacties = useReacties(inTreatment);
  const offer = useOffer(aanbieding?.toewijzing.woning.id);
  const isFetching = query.isFetching || reacties.isFetching || offer.isFetching;

  const isInView = usePageIsInView();
  const isGone = (query.error as { status?: unknown } | undefined)?.status === 404;
  useEffect(() => {
    if (isGone && isInView) goBack();
  }, [isGone, isInView]);
  const isComplete = !!aanbieding && !!offer.currentData && !!reacties.data;
  const isWaiting = useHold(isFetching);
  const isMissing = !isComplete && !isWaiting && !isGone;
  return {
    aanbieding,
    offer: offer.currentData,
    reactie: reacties.data?.data.find(({ toewijzing }) => toewijzing.id === aanbieding?.toewijzing.id),
    isComplete,
    isWaiting,
    hasFailed: isMissing && [query, offer, reacties].some(({ isError }) => isError),
    refetch: () => {
      query.refetch();
      if (!reacties.isUninitialized) reacties.refetch();
      if (!offer.isUninitialized) offer.refetch();
    },
  };
};
