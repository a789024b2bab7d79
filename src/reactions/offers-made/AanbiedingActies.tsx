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
import { ToewijzingStatusCode } from '@/housing/records/reactie';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useHasTranslation } from '@/translations/hasText';
import { AccepteerAanbiedingDrawer } from './AccepteerAanbiedingDrawer';
import './aanbieding.css';
import { type BankDetails, RekeningGegevens } from './RekeningGegevens';
import { useTellAanbieding } from './useTellAanbieding';

interface AnswerProps {
  aanbieding: Aanbieding;
  offer: Offer;
}

const sharedTypes = [AanbiedingTypeNaam.GROEPSAANBIEDING, AanbiedingTypeNaam.INTERESSEPEILING];

/** Offered to several candidates at once. */
const isPeilingOfGroep = ({ type }: Aanbieding) => sharedTypes.includes(type.naam);

/** Not every status has an answer of its own. */
const useAnswerText = () => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  return (aanbieding: Aanbieding, forSeveral: string, forOne: string) => {
    if (isPeilingOfGroep(aanbieding)) return t(forSeveral);
    const key = `${forOne}_${aanbieding.toewijzing.status.code}`;
    return t(hasTranslation(key) ? key : `${forOne}_${ToewijzingStatusCode.AANGEBODEN}`);
  };
};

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

/** Says yes: at once to interest, after asking to the dwelling itself. */
const PositiveButton = ({ aanbieding, offer, bankDetails }: AnswerProps & { bankDetails: BankDetails }) => {
  const answerText = useAnswerText();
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
        {answerText(aanbieding, 'showinterestinterestpoll', 'showinterestassigneddwelling')}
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
  const answerText = useAnswerText();
  const [, { isLoading }] = useWeigerAanbiedingMutation({ fixedCacheKey: `refuse-${aanbieding.id}` });
  return (
    <VoxButton preset="danger" disabled={isLoading} onVoxClick={onWeigerAanbieding}>
      <VoxIcon name="close" size={5} />{' '}
      {answerText(aanbieding, 'rejectinterestpoll', 'rejectassigneddwelling')}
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
