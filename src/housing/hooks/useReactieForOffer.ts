import { ReactionType } from '../records/reactie';
import { useReacties } from './useReacties';

const active = [ReactionType.ACTIVE];

/** The home seeker's active reaction to a dwelling. */
export const useReactieForOffer = (offerId: number | undefined) => {
  const reacties = useReacties(active);
  return {
    ...reacties,
    data: reacties.data.data?.find(({ toewijzing }) => toewijzing.woning.id === offerId),
  };
};
