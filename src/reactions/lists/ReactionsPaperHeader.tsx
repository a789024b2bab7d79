/*
 * Draws the sticky bar with the button for sorting and the one for searching. Both buttons push a
 * route and change nothing here themselves. The type of reaction decides which of the two stored
 * orders is named on the button and which sorting page it opens.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { ReactionType } from '@/housing/records/reactie';
import { ButtonDivider } from '@/offers/list/ButtonDivider';
import { SortPaperHeaderButton } from '@/offers/list/SortPaperHeaderButton';
import '@/offers/list/OffersPaperHeader.css';
import { Paper } from '@/shell/ui/Paper';
import { ReactionsSortingType } from '../reactionsSlice';
import { useReactionsSorting } from '../useReactionsSorting';

/** Stays above a list of reactions: its order, and the way to search. */
export const ReactionsPaperHeader = ({ reactionType }: { reactionType: ReactionType }) => {
  const { t } = useTranslation();
  const { actueelSorting, historischSorting } = useReactionsSorting();
  const isHistorical = reactionType === ReactionType.HISTORICAL;
  // Whatever is not historical falls under the current order, so active reactions and those in
  // treatment share one. This choice and the next must go together, or the button would name one
  // order and open the other.
  const sortingType = isHistorical ? ReactionsSortingType.HISTORISCH : ReactionsSortingType.ACTUEEL;
  // Without a sorting yet, the label is an empty string rather than a key with "undefined" in it.
  const active = isHistorical ? historischSorting : actueelSorting;
  return (
    <Paper.Header breakout sticky hasMarginBottom={false}>
      <div className="offers-header">
        <SortPaperHeaderButton
          label={active ? t(`reactionList.sorting.labels.${active.translationKey}`) : ''}
          onClick={() => historyRef.current.push(`/reactions/sorting/${sortingType}`)}
        />
        <div className="offers-header__end">
          <ButtonDivider whiteSpace="2" />
          <VoxButton
            variant="text"
            aspectSquare
            inputAria={{ label: t('reactionList.zoeken.titel') }}
            onVoxClick={() => historyRef.current.push('/reactions/search')}
          >
            <VoxIcon name="search" className="vox-color-grey-600" />
          </VoxButton>
        </div>
      </div>
    </Paper.Header>
  );
};
