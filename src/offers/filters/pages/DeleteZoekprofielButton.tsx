/*
 * Lets the user delete the saved search profile, after asking in a drawer. The button opens the
 * drawer; its confirm button closes it and hands the profile's id and zoekendeId to useChange,
 * which is given three things: how to send the deletion, how to look up whether it took effect,
 * and how to tell the outcome. Telling is done with a toast.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { useChange } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { useDeleteZoekprofielMutation } from '@/housing/client/zoekprofielEndpoints';
import { useOutcomeMessage } from '@/housing/hooks/useErrorText';
import { Drawer } from '@/shell/ui/Drawer';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useSavedZoekprofiel } from '../useSavedZoekprofiel';
import { useReadZoekprofiel } from '../useSaveZoekprofiel';

interface DeleteZoekprofielDrawerProps {
  open: boolean;
  setOpen: (open: boolean) => void;
  onConfirm: () => void;
}

/**
 * Holds no state of its own: cancelling and dismissing both go through close, while confirming
 * only calls onConfirm, so the parent must close the drawer itself.
 */
const DeleteZoekprofielDrawer = ({ open, setOpen, onConfirm }: DeleteZoekprofielDrawerProps) => {
  const { t } = useTranslation();
  const close = () => setOpen(false);
  return (
    <Drawer open={open} onClose={close} aria-label={t('filterPage.deleteDrawer.title')}>
      <h2 className="vox-headline-md">{t('filterPage.deleteDrawer.title')}</h2>
      <HtmlTranslation code="filterPage.deleteDrawer.content" />
      <div className="drawer-buttons">
        <VoxButton preset="neutral" variant="outlined" onVoxClick={close}>
          {t('filterPage.confirmDrawer.cancel')}
        </VoxButton>
        <VoxButton preset="danger" onVoxClick={onConfirm}>
          <VoxIcon name="delete" /> {t('filterPage.deleteDrawer.confirm')}
        </VoxButton>
      </div>
    </Drawer>
  );
};

export const DeleteZoekprofielButton = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  // Without data, or with a profile that was never saved, id is undefined; the button is then
  // disabled and confirm sends nothing.
  const { id, zoekendeId = 0 } = useSavedZoekprofiel().data ?? {};
  const outcomeMessage = useOutcomeMessage();
  const read = useReadZoekprofiel();
  const [deleteZoekprofiel] = useDeleteZoekprofielMutation();
  const { change, isBusy } = useChange<{ id: number; zoekendeId: number }, void>({
    send: deleteZoekprofiel,
    // Reads the profile anew and compares ids. If 7 was deleted, a read that gives no id or
    // another one, say 8, means that the deletion arrived; a read that still gives 7 means that it
    // did not.
    lookUp: async (deleted) => ({ hasArrived: (await read()).id !== deleted.id }),
    tell: (outcome) => {
      const message =
        outcome.state === 'done' ? t('filterPage.savedFiltersDeleted') : outcomeMessage(outcome);
      dispatch(toastSetMessage({ message, type: ToastType.ERROR, includeClose: true }));
    },
  });
  // Here isOpen is the value of the last render, so a press that comes after the drawer was
  // rendered as closed does not send a second deletion.
  const confirm = () => {
    setOpen(false);
    if (isOpen && id !== undefined) change({ id, zoekendeId });
  };
  return (
    <>
      <VoxButton
        variant="text"
        aspectSquare
        disabled={id === undefined || isBusy}
        inputAria={{ label: t('filterPage.deleteDrawer.confirm') }}
        onVoxClick={() => setOpen(true)}
      >
        <VoxIcon name="delete" />
      </VoxButton>
      <DeleteZoekprofielDrawer open={isOpen} setOpen={setOpen} onConfirm={confirm} />
    </>
  );
};
