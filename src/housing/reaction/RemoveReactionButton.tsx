/*
 * Offers the withdrawal of a reaction, as a full-width button or as a row in a list. A press only
 * sets isAsking, which opens ConfirmRemoveDrawer; the offer id, the callback and the instruction
 * for going back are passed on to that drawer unchanged.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { ListButton } from '@/shell/content/menus/ListButton';
import { useHasTranslation } from '@/translations/hasText';
import type { Reactie } from '../records/reactie';
import { ConfirmRemoveDrawer } from './ConfirmRemoveDrawer';
import type { GoBackAfterDeletion } from './goBackAfterDeletion';
import './reaction.css';

interface RemoveReactionButtonProps {
  reactie?: Reactie;
  offerId: number;
  variant?: 'button' | 'list';
  onRemoving?: (isRemoving: boolean) => void;
  goBackAfterDeletion?: GoBackAfterDeletion;
}

export const RemoveReactionButton = memo(
  ({ reactie, variant = 'button', ...removal }: RemoveReactionButtonProps) => {
    const { t } = useTranslation();
    const hasTranslation = useHasTranslation();
    const [isAsking, setAsking] = useState(false);
    // Stands after the hooks, since React needs them to run at every render, with or without a
    // reaction.
    if (!reactie) return null;

    const { code } = reactie.toewijzing.model;
    const ownKey = `RemoveReaction_${code}`;
    // A model with code "x" uses RemoveReaction_x if that text exists; without a code or such a
    // text the general one is used.
    const title = t(code && hasTranslation(ownKey) ? ownKey : 'removeReaction');
    const ask = () => setAsking(true);
    const button =
      variant === 'list' ? (
        <ListButton
          title={title}
          leftIcon={{ type: 'vox', name: 'trash', library: 'fa-solid' }}
          rightIconName="arrowToRight"
          onClick={ask}
        />
      ) : (
        <VoxButton preset="danger" className="vox-width-full" onVoxClick={ask}>
          {title}
        </VoxButton>
      );
    // Only the button goes once the reaction is withdrawn. The drawer stays mounted, so it is not
    // torn down halfway when isWithdrawn changes.
    return (
      <>
        {!reactie.isWithdrawn && button}
        <ConfirmRemoveDrawer
          {...removal}
          reactie={reactie}
          vraagBevestiging={isAsking}
          setVraagBevestiging={setAsking}
        />
      </>
    );
  },
);
