/*
 * Asks for confirmation, withdraws the reaction and then tidies up in steps. On success the
 * message and the analytics event come at once, the parent is told a little later, and only a user
 * who is still here has the history entry replaced and the drawer closed. Where
 * goBackAfterDeletion is given, the page is left last of all. A failure leaves the drawer open.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { Drawer } from '@/shell/ui/Drawer';
import { useTellFailure } from '../hooks/useTellFailure';
import { QyEventService } from '../qyEventService';
import type { Reactie } from '../records/reactie';
import { type GoBackAfterDeletion, leaveAfterDeletion, watchPage } from './goBackAfterDeletion';
import { ReactionSummary } from './ReactionSummary';
import './reaction.css';
import { useRemoveReaction } from './useRemoveReaction';
import { useTellRemoved } from './useTellRemoved';

/**
 * Both delays start at the same success, so the parent hears that the removal is over about 100 ms
 * before the page is left.
 */
const REPORT_DELAY = 200;
const LEAVE_DELAY = 300;

interface ConfirmRemoveDrawerProps {
  reactie: Reactie;
  /** The advert, which changes with it. */
  offerId: number;
  vraagBevestiging: boolean;
  setVraagBevestiging: (isOpen: boolean) => void;
  onRemoving?: (isRemoving: boolean) => void;
  /**
   * Given, it makes a success leave the page; without it the user stays. It also decides under
   * which event the withdrawal is logged.
   */
  goBackAfterDeletion?: GoBackAfterDeletion;
}

/** Withdraws a reaction, after asking. */
export const ConfirmRemoveDrawer = ({
  reactie,
  offerId,
  vraagBevestiging,
  setVraagBevestiging,
  onRemoving,
  goBackAfterDeletion,
}: ConfirmRemoveDrawerProps) => {
  const { t } = useTranslation();
  const tellFailure = useTellFailure();
  const tellRemoved = useTellRemoved();
  const close = () => setVraagBevestiging(false);

  const { change, isBusy, outcome } = useRemoveReaction((ended, isHere) => {
    if (ended.state !== 'done') {
      // Takes back the true that confirm gave, without delay. The drawer isn't closed, so the
      // question and its buttons can return for another try.
      onRemoving?.(false);
      tellFailure(ended, t('reactieVerwijderenError.nietVerwijderd'));
      return;
    }
    tellRemoved();
    if (goBackAfterDeletion) QyEventService.reactieVerwijderd(reactie.id);
    else QyEventService.reactieVerwijderdBijAdvertentie(reactie.id);
    // Stands before the check on isHere, because the parent must be released even when the user
    // has gone elsewhere; otherwise it would go on believing that a removal is under way.
    setTimeout(() => onRemoving?.(false), REPORT_DELAY);
    // From here on the steps touch the current page and its history, which must not happen to a
    // page the user has since moved on to.
    if (!isHere) return;
    const { location, replace } = historyRef.current;
    replace(location.pathname, {});
    // Who closed the drawer meanwhile has gone on with something else.
    if (!vraagBevestiging) return;
    close();
    if (!goBackAfterDeletion) return;
    // The watch begins before the wait and is consulted when it ends: whoever leaves within those
    // 300 ms isn't sent to yet another page.
    const isStillHere = watchPage();
    setTimeout(() => isStillHere() && leaveAfterDeletion(goBackAfterDeletion), LEAVE_DELAY);
  });
  const confirm = () => {
    // Comes before the request, so the parent knows of the removal before any answer can arrive.
    onRemoving?.(true);
    change({ reactieId: reactie.id, offerId });
  };

  return (
    <Drawer
      open={vraagBevestiging}
      onClose={close}
      transitionDuration={0}
      aria-label={t('confirmRemoveReaction')}
    >
      {isBusy || outcome?.state === 'done' ? (
        <CentredSpinner />
      ) : (
        <>
          <h2 className="vox-headline-sm">{t('confirmRemoveReaction')}</h2>
          <div className="bordered-card">
            <ReactionSummary reactie={reactie} />
          </div>
          <div className="drawer-buttons">
            <VoxButton preset="danger" onVoxClick={confirm}>
              <VoxIcon name="delete" /> {t('reactie-item-reactie-verwijderen')}
            </VoxButton>
            <VoxButton variant="outlined" preset="secondary" onVoxClick={close}>
              {t('reactie-item-reactie-behouden')}
            </VoxButton>
          </div>
        </>
      )}
    </Drawer>
  );
};
