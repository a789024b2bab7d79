import { useTranslation } from 'react-i18next';
import { VoxButton } from 'vox-design-system/react';
import { ToastType } from '@/app/store/sections/toast';
import { useAccepteerAanbiedingMutation } from '@/housing/client/aanbiedingEndpoints';
import { QyEventService } from '@/housing/qyEventService';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import { Drawer } from '@/shell/ui/Drawer';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import './aanbieding.css';
import type { BankDetails } from './RekeningGegevens';
import { useTellAanbieding } from './useTellAanbieding';

interface AccepteerAanbiedingDrawerProps {
  aanbieding: Aanbieding;
  offer: Offer;
  bankDetails: BankDetails;
  open: boolean;
  onClose: () => void;
}

/** Asks whether the dwelling is really accepted. */
export const AccepteerAanbiedingDrawer = ({
  aanbieding,
  offer,
  bankDetails: { iban, accountHolder },
  open,
  onClose,
}: AccepteerAanbiedingDrawerProps) => {
  const { t } = useTranslation();
  const tell = useTellAanbieding();
  const [accept, { isLoading }] = useAccepteerAanbiedingMutation({
    fixedCacheKey: `accept-${aanbieding.id}`,
  });
  const confirm = async () => {
    const { error } = await accept({
      aanbiedingId: aanbieding.id,
      rekeningnummer: iban,
      rekeninghouder: accountHolder,
    });
    if (error) {
      tell('ReactionNotSaved-Title', ToastType.ERROR, offer);
      return;
    }
    QyEventService.aanbiedingGeaccepteerd(aanbieding.id);
    tell('ReactionSaved-Title', ToastType.SUCCESS, offer);
    onClose();
  };
  return (
    <Drawer
      open={open}
      onClose={onClose}
      transitionDuration={0}
      aria-label={t('ConfirmAanbiedingAccepteren')}
    >
      <HtmlTranslation code="ConfirmAanbiedingAccepteren" />
      <div className="aanbieding-buttons aanbieding-buttons--row">
        <VoxButton preset="success" disabled={isLoading} onVoxClick={confirm}>
          {t('yes')}
        </VoxButton>
        <VoxButton preset="danger" onVoxClick={onClose}>
          {t('no')}
        </VoxButton>
      </div>
    </Drawer>
  );
};
