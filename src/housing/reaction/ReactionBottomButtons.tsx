/*
 * Lists the rows under a reaction: one that leads to the dwelling's advert and, if the reaction
 * may be removed and an offer id is known, one that withdraws it. The second row also passes on
 * what is to happen once the reaction is gone.
 */
import { List } from '@/shell/ui/List';
import { VariableHeightDivider } from '@/shell/ui/VariableHeightDivider';
import { AdvertentieBekijkenListItem } from '../advert/AdvertentieBekijkenListItem';
import type { Reactie } from '../records/reactie';
import type { GoBackAfterDeletion } from './goBackAfterDeletion';
import './reaction.css';
import { RemoveReactionButton } from './RemoveReactionButton';

interface ReactionBottomButtonsProps {
  woningId: number;
  reactie?: Reactie;
  offerId?: number;
}

/**
 * Made once, outside the component: RemoveReactionButton is memoized and compares its props by
 * identity, so a new object at each render would defeat that.
 */
const oneBack: GoBackAfterDeletion = { action: 'goBack' };

/** Below what is told of a reaction: to its advert, and out of it. */
export const ReactionBottomButtons = ({ woningId, reactie, offerId }: ReactionBottomButtonsProps) => (
  <List className="reaction-buttons">
    <AdvertentieBekijkenListItem woningId={woningId} reactieId={reactie?.id} />
    {reactie?.kanVerwijderdWorden && offerId && (
      <>
        <VariableHeightDivider dividerHeight={2} />
        <RemoveReactionButton
          variant="list"
          reactie={reactie}
          offerId={offerId}
          goBackAfterDeletion={oneBack}
        />
      </>
    )}
  </List>
);
