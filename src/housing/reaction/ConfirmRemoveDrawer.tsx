import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { historyRef } from '@/app/navigation/historyRef';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { CentredSpinner } from '@/shell/ui/CentredSpinner';
import { Drawer } from '@/shell/ui/Drawer';
import { useReactieVerwijderenMutation } from '../client/reactieEndpoints';
import { QyEventService } from '../qyEventService';
import type { Reactie } from '../records/reactie';
import { type GoBackAfterDeletion, leaveAfterDeletion, watchPage } from './goBackAfterDeletion';
import { ReactionSummary } from './ReactionSummary';
import './reaction.css';
import { useTellRemoved } from './useTellRemoved';

const REPORT_DELAY = 200;
const LEAVE_DELAY = 300;

interface ConfirmRemoveDrawerProps {
  reactie: Reactie;
  /** The advert, which changes with it. */
  offerId: number;
  vraagBevestiging: boolean;
  setVraagBevestiging: (isOpen: boolean) => void;
  onRemoving?: (isRemoving: boolean) => void;
  setReactionId?: (id: null) => void;
  goBackAfterDeletion?: GoBackAfterDeletion;
}

/** Withdraws a reaction, after asking. */
export const ConfirmRemoveDrawer = ({
  reactie,
  offerId,
  vraagBevestiging,
  setVraagBevestiging,
  onRemoving,
  setReactionId,
  goBackAfterDeletion,
}: ConfirmRemoveDrawerProps) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tellRemoved = useTellRemoved();
  const [removeReaction, { isLoading, isSuccess }] = useReactieVerwijderenMutation();
  const isOpen = useRef(vraagBevestiging);
  useEffect(() => {
    isOpen.current = vraagBevestiging;
  });
  const close = () => setVraagBevestiging(false);

  const finish = (isStillHere: () => boolean) => {
    tellRemoved();
    if (goBackAfterDeletion) QyEventService.reactieVerwijderd(reactie.id);
    else QyEventService.reactieVerwijderdBijAdvertentie(reactie.id);
    setReactionId?.(null);
    setTimeout(() => onRemoving?.(false), REPORT_DELAY);
    if (!isStillHere()) return;
    const { location, replace } = historyRef.current;
    replace(location.pathname, {});
    // Who closed the drawer meanwhile has gone on with something else.
    if (!isOpen.current) return;
    close();
    if (!goBackAfterDeletion) return;
    setTimeout(() => isStillHere() && leaveAfterDeletion(goBackAfterDeletion), LEAVE_DELAY);
  };

  const confirm = async () => {
    const isStillHere = watchPage();
    onRemoving?.(true);
    try {
      await removeReaction({ reactieId: reactie.id, offerId }).unwrap();
    } catch {
      onRemoving?.(false);
      dispatch(
        toastSetMessage({
          message: t('reactieVerwijderenError.nietVerwijderd'),
          type: ToastType.ERROR,
          duration: 5000,
          includeClose: true,
        }),
      );
      return;
    }
    finish(isStillHere);
  };

  return (
    <Drawer
      open={vraagBevestiging}
      onClose={close}
      transitionDuration={0}
      aria-label={t('confirmRemoveReaction')}
    >
      {isLoading || isSuccess ? (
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
