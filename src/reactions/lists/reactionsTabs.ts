import { ReactionType } from '@/housing/records/reactie';

/** Whether an advert is still online, or the landlord works through its candidates. */
export enum ReactionsTab {
  ACTIVE = 'active',
  PROCESSING = 'processing',
}

export const REACTION_TAB_QUERY_PARAM = 'reactions-tab';

export const reactionTypes = {
  [ReactionsTab.ACTIVE]: ReactionType.ACTIVE,
  [ReactionsTab.PROCESSING]: ReactionType.IN_TREATMENT,
};
