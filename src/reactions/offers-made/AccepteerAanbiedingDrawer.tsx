/*
 * Asks in a drawer whether to accept and reports the choice through callbacks; the caller keeps
 * the open state and sends the request.
 */
import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { Drawer } from '@/shell/ui/Drawer';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import './aanbieding.css';

interface AccepteerAanbiedingDrawerProps {
  open: boolean;
  /**
   * Called for the no button as well as when the drawer itself asks to close.
   */
  onClose: () => void;
  onAccept: () => void;
  /**
   * Disables only yes, so that a second tap can't accept twice; no still closes the drawer
   * meanwhile.
   */
  isAccepting: boolean;
}

/** Asks whether the dwelling is really accepted. */
export const AccepteerAanbiedingDrawer = ({
  open,
  onClose,
  onAccept,
  isAccepting,
}: AccepteerAanbiedingDrawerProps) => {
  const { t } = useTranslation();
  return (
    <Drawer
      open={open}
      onClose={onClose}
      transitionDuration={0}
      aria-label={t('ConfirmAanbiedingAccepteren')}
    >
      <HtmlTranslation code="ConfirmAanbiedingAccepteren" />
      <div className="aanbieding-buttons aanbieding-buttons--row">
        <VoxButton preset="success" disabled={isAccepting} onVoxClick={onAccept}>
          {t('yes')}
        </VoxButton>
        <VoxButton preset="danger" onVoxClick={onClose}>
          {t('no')}
        </VoxButton>
      </div>
    </Drawer>
  );
};
