import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { ToastType } from '@/app/store/sections/toast';
import {
  useAccepteerAanbiedingMutation,
  useToonInteresseInAanbiedingMutation,
  useWeigerAanbiedingMutation,
} from '@/housing/client/aanbiedingEndpoints';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { QyEventService } from '@/housing/qyEventService';
import { type Aanbieding, AanbiedingTypeNaam } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import { Drawer } from '@/shell/kit/Drawer';
import { HtmlTranslation } from '@/shell/kit/HtmlTranslation';
import './aanbieding.css';
import { type BankDetails, RekeningGegevens } from './RekeningGegevens';
import { useTellAanbieding } from './useTellAanbieding';

interface AnswerProps {
  aanbieding: Aanbieding;
  offer: Offer;
}

/** Offered to several candidates at once. */
export const isPeilingOfGroep = ({ type }: Aanbieding) => type.naam !== AanbiedingTypeNaam.AANBIEDING;

const logInterest = ({ type, id }: Aanbieding) => {
  switch (type.naam) {
    case AanbiedingTypeNaam.INTERESSEPEILING:
      return QyEventService.interessepeilingInteresse(id);
    case AanbiedingTypeNaam.GROEPSAANBIEDING:
      return QyEventService.groepsaanbiedingInteresse(id);
    default:
      return QyEventService.aanbiedingInteresse(id);
  }
};

interface AccepteerAanbiedingDrawerProps extends AnswerProps {
  bankDetails: BankDetails;
  open: boolean;
  onClose: () => void;
}

const AccepteerAanbiedingDrawer = ({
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

/** Says yes: at once to interest, after asking to the dwelling itself. */
const PositiveButton = ({ aanbieding, offer, bankDetails }: AnswerProps & { bankDetails: BankDetails }) => {
  const { t } = useTranslation();
  const tell = useTellAanbieding();
  const { isInteresseActieVereist, isAccepterenActieVereist, kanRekeningGegevensOpgeven } =
    useAanbiedingenActies();
  const [showInterest, { isLoading }] = useToonInteresseInAanbiedingMutation();
  const [, accepting] = useAccepteerAanbiedingMutation({ fixedCacheKey: `accept-${aanbieding.id}` });
  const [isConfirming, setConfirming] = useState(false);
  const lacksBankDetails = kanRekeningGegevensOpgeven(aanbieding) && !bankDetails.isValid;

  const answer = async () => {
    if (!isInteresseActieVereist(aanbieding)) {
      setConfirming(isAccepterenActieVereist(aanbieding));
      return;
    }
    const { error } = await showInterest({ aanbiedingId: aanbieding.id });
    if (error) {
      tell('ReactionNotSaved-Title', ToastType.ERROR, offer);
      return;
    }
    logInterest(aanbieding);
    tell('ReactionSaved-Title', ToastType.SUCCESS, offer);
  };
  return (
    <>
      <VoxButton
        preset="success"
        disabled={isLoading || accepting.isLoading || lacksBankDetails}
        onVoxClick={answer}
      >
        <VoxIcon name="done" size={5} />{' '}
        {t(
          isPeilingOfGroep(aanbieding)
            ? 'showinterestinterestpoll'
            : `showinterestassigneddwelling_${aanbieding.toewijzing.status.code}`,
        )}
      </VoxButton>
      <AccepteerAanbiedingDrawer
        aanbieding={aanbieding}
        offer={offer}
        bankDetails={bankDetails}
        open={isConfirming}
        onClose={() => setConfirming(false)}
      />
    </>
  );
};

const WeigerAanbiedingButton = ({
  aanbieding,
  onWeigerAanbieding,
}: {
  aanbieding: Aanbieding;
  onWeigerAanbieding: () => void;
}) => {
  const { t } = useTranslation();
  const [, { isLoading }] = useWeigerAanbiedingMutation({ fixedCacheKey: `refuse-${aanbieding.id}` });
  return (
    <VoxButton preset="danger" disabled={isLoading} onVoxClick={onWeigerAanbieding}>
      <VoxIcon name="close" size={5} />{' '}
      {t(
        isPeilingOfGroep(aanbieding)
          ? 'rejectinterestpoll'
          : `rejectassigneddwelling_${aanbieding.toewijzing.status.code}`,
      )}
    </VoxButton>
  );
};

/** How the home seeker can answer an offer made. */
export const AanbiedingActies = ({
  aanbieding,
  offer,
  onWeigerAanbieding,
}: AnswerProps & { onWeigerAanbieding: () => void }) => {
  const { t } = useTranslation();
  const { kanPositiefReageren, kanNegatiefReageren, kanRekeningGegevensOpgeven } = useAanbiedingenActies();
  const [bankDetails, setBankDetails] = useState<BankDetails>({ isValid: false });
  const canSayYes = kanPositiefReageren(aanbieding);
  const canSayNo = kanNegatiefReageren(aanbieding);
  if (!canSayYes && !canSayNo) return null;

  const hasShownInterest = !!aanbieding.reactie && aanbieding.reactie > 0;
  const isForSeveral = isPeilingOfGroep(aanbieding);
  return (
    <>
      {isForSeveral && hasShownInterest && <HtmlTranslation code="WeigerenPeilingNaInteresseUitleg" />}
      <div className="aanbieding-buttons">
        {kanRekeningGegevensOpgeven(aanbieding) && <RekeningGegevens onChange={setBankDetails} />}
        {isForSeveral && !canSayYes && aanbieding.reactie !== 1 && <strong>{t('geenInteresse')}</strong>}
        {canSayYes && <PositiveButton aanbieding={aanbieding} offer={offer} bankDetails={bankDetails} />}
        {canSayNo && (
          <WeigerAanbiedingButton aanbieding={aanbieding} onWeigerAanbieding={onWeigerAanbieding} />
        )}
      </div>
    </>
  );
};
