/*
 * Sends a new reaction and, once it is known to be placed, writes it to the store before the
 * caller hears of it. The sending and the look-up are handed to useChange, which reports the
 * outcome through tell. The look-up can answer whether the reaction exists without an id, by
 * searching the active reactions for the same allocation.
 */
import { type Outcome, useChange } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { reactieEndpoints, useReactieToevoegenMutation } from '../client/reactieEndpoints';
import { writePlaced } from '../client/writeOutcome';
import { activeReacties } from '../hooks/useReacties';
import { useZoekendeArguments } from '../hooks/useZoekendeArguments';
import type { Offer } from '../records/advertentie';
import { placedReactie } from './placedReactie';

/** Places a reaction to an advert, with the motivation that is asked for some. */
export const useAddReaction = (
  offer: Offer,
  tell: (outcome: Outcome<{ id: number }>, isHere: boolean) => void,
) => {
  const { id: offerId, toewijzingID: toewijzingId } = offer;
  const dispatch = useAppDispatch();
  const { zoekendeId, language } = useZoekendeArguments();
  const [send] = useReactieToevoegenMutation();
  const lookUp = async () => {
    const { getReacties } = reactieEndpoints.endpoints;
    const query = { zoekendeId, language, params: activeReacties };
    // Passes over the cache, which may predate the reaction, and leaves no subscription behind.
    const options = { forceRefetch: true, subscribe: false };
    const { data } = await dispatch(getReacties.initiate(query, options)).unwrap();
    const placed = data.find(({ toewijzing }) => toewijzing.id === toewijzingId);
    return { hasArrived: !!placed, data: placed };
  };
  return useChange<string | null, { id: number }>({
    send: (motivatie) => send({ zoekendeId, toewijzingId, offerId, motivatie }),
    lookUp,
    tell: (outcome, isHere, motivatie) => {
      // Without an id there is no record to build, so the store is then left alone.
      if (outcome.state === 'done' && outcome.data?.id) {
        dispatch(writePlaced(placedReactie(outcome.data.id, offer, motivatie)));
      }
      tell(outcome, isHere);
    },
  });
};
