import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import {
  useAccepteerAanbiedingMutation,
  useToonInteresseInAanbiedingMutation,
  useWeigerAanbiedingMutation,
} from '@/housing/client/aanbiedingEndpoints';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { QyEventService } from '@/housing/qyEventService';
import { type Aanbieding, AanbiedingTypeNaam } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import { getStatusMeaning, ToewijzingStatusCode } from '@/housing/records/toewijzingStatus';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useHasTranslation } from '@/translations/hasText';
import { AccepteerAanbiedingDrawer } from './AccepteerAanbiedingDrawer';
import './aanbieding.css';
import { areComplete, useBankDetails } from './bankDetails';
import { RekeningGegevens } from './RekeningGegevens';
import { useAanbiedingAnswer } from './useAanbiedingAnswer';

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
const PositiveButton = ({ aanbieding, offer }: AnswerProps) => {
  const { t } = useTranslation();
  const answerText = useAnswerText();
  const { isInteresseActieVereist, isAccepterenActieVereist, kanRekeningGegevensOpgeven } =
    useAanbiedingenActies();
  const aanbiedingId = aanbieding.id;
  // Named, as the answer may still be on its way when the user comes back from another tab.
  const [showInterest, interestRequest] = useToonInteresseInAanbiedingMutation({
    fixedCacheKey: `interest-${aanbiedingId}`,
  });
  const [accept, acceptanceRequest] = useAccepteerAanbiedingMutation({
    fixedCacheKey: `accept-${aanbiedingId}`,
  });
  const [isConfirming, setConfirming] = useState(false);
  const { bankDetails, forgetBankDetails } = useBankDetails(aanbiedingId);
  const { iban: rekeningnummer, accountHolder: rekeninghouder, isSkipped } = bankDetails;
  const asksBankDetails = kanRekeningGegevensOpgeven(aanbieding);
  const lacksBankDetails = asksBankDetails && !areComplete(bankDetails);
  const texts = { saved: 'ReactionSaved-Title', notSaved: 'ReactionNotSaved-Title' };

  const interest = useAanbiedingAnswer({
    ...texts,
    aanbieding,
    offer,
    send: () => showInterest({ aanbiedingId }),
    isGiven: (held) => held && held.reactie === 1,
    onSaved: () => logInterest(aanbieding),
  });
  const acceptance = useAanbiedingAnswer({
    ...texts,
    aanbieding,
    offer,
    send: () =>
      accept({ aanbiedingId, ...(asksBankDetails && !isSkipped && { rekeningnummer, rekeninghouder }) }),
    isGiven: (held) => held && !!getStatusMeaning(held.toewijzing.status.code).isAccepted,
    onSaved: () => {
      forgetBankDetails();
      QyEventService.aanbiedingGeaccepteerd(aanbiedingId);
      setConfirming(false);
    },
  });

  const isAnswering =
    interest.isBusy || acceptance.isBusy || interestRequest.isLoading || acceptanceRequest.isLoading;

  const answer = () => {
    if (isInteresseActieVereist(aanbieding)) interest.change();
    else setConfirming(isAccepterenActieVereist(aanbieding));
  };
  return (
    <>
      {/* Keeps its room, or the buttons would move under the finger. */}
      {asksBankDetails && (
        <div className="vox-caption" style={{ visibility: lacksBankDetails ? 'visible' : 'hidden' }}>
          {t('aanbieding.betaalgegevensNodig')}
        </div>
      )}
      <VoxButton preset="success" disabled={isAnswering || lacksBankDetails} onVoxClick={answer}>
        <VoxIcon name="done" size={5} />{' '}
        {answerText(aanbieding, 'showinterestinterestpoll', 'showinterestassigneddwelling')}
      </VoxButton>
      <AccepteerAanbiedingDrawer
        open={isConfirming}
        onClose={() => setConfirming(false)}
        onAccept={() => acceptance.change()}
        isAccepting={acceptance.isBusy}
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
  const { bankDetails, changeBankDetails } = useBankDetails(aanbieding.id);
  const canSayYes = kanPositiefReageren(aanbieding);
  const canSayNo = kanNegatiefReageren(aanbieding);
  if (!canSayYes && !canSayNo) return null;

  const hasShownInterest = !!aanbieding.reactie && aanbieding.reactie > 0;
  const isForSeveral = isPeilingOfGroep(aanbieding);
  return (
    <>
      {isForSeveral && hasShownInterest && <HtmlTranslation code="WeigerenPeilingNaInteresseUitleg" />}
      <div className="aanbieding-buttons">
        {kanRekeningGegevensOpgeven(aanbieding) && (
          <RekeningGegevens details={bankDetails} onChange={changeBankDetails} />
        )}
        {isForSeveral && !canSayYes && aanbieding.reactie !== 1 && <strong>{t('geenInteresse')}</strong>}
        {canSayYes && <PositiveButton aanbieding={aanbieding} offer={offer} />}
        {canSayNo && (
          <WeigerAanbiedingButton aanbieding={aanbieding} onWeigerAanbieding={onWeigerAanbieding} />
        )}
      </div>
    </>
  );
};
