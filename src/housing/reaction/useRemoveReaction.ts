/*
 * Withdraws a reaction and removes it from the store before the caller is told. useChange receives
 * both the request and a look-up that asks for the reaction itself. In both, an answer that it is
 * gone counts as success.
 */
import { isGone } from '@/app/request/isAnswer';
import { type Outcome, useChange } from '@/app/request/useChange';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { reactieEndpoints, useReactieVerwijderenMutation } from '../client/reactieEndpoints';
import { writeWithdrawn } from '../client/writeOutcome';

interface Removal {
  reactieId: number;
  /** The advert, which changes with it. */
  offerId: number;
}

/** Withdraws a reaction. */
export const useRemoveReaction = (
  tell: (outcome: Outcome<void>, isHere: boolean, removal: Removal) => void,
) => {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const [remove] = useReactieVerwijderenMutation();
  const lookUp = async ({ reactieId }: Removal) => {
    const { getReactie } = reactieEndpoints.endpoints;
    const options = { forceRefetch: true, subscribe: false };
    const { error } = await dispatch(getReactie.initiate({ reactieId, language }, options));
    // Any other error says nothing about the reaction, so it is thrown rather than taken for a
    // withdrawal.
    if (error && !isGone(error)) throw error;
    // Past the line above an error can only mean gone; a reaction that can still be read has not
    // been withdrawn.
    return { hasArrived: !!error };
  };
  return useChange<Removal, void>({
    send: async (removal) => {
      const answer = await remove(removal);
      // Withdrawn elsewhere already, it is as the user wished.
      return isGone(answer.error) ? {} : answer;
    },
    lookUp,
    tell: (outcome, isHere, removal) => {
      if (outcome.state === 'done') dispatch(writeWithdrawn(removal.reactieId));
      tell(outcome, isHere, removal);
    },
  });
};
