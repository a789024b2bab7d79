/*
 * Shows the buttons to accept or refuse an offer, with the bank details where these are asked for.
 * What is possible comes from one hook of rules, and the answer goes out through `answering`,
 * which the caller owns. Interest is sent at once, acceptance only after a drawer, and a refusal
 * is left to the caller altogether. While an answer is under way, both buttons are disabled.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { VoxButton, VoxIcon } from 'vox-design-system/react';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { type Aanbieding, AanbiedingTypeNaam } from '@/housing/records/aanbieding';
import { ToewijzingStatusCode } from '@/housing/records/toewijzingStatus';
import { HtmlTranslation } from '@/shell/ui/HtmlTranslation';
import { useHasTranslation } from '@/translations/hasText';
import { AccepteerAanbiedingDrawer } from './AccepteerAanbiedingDrawer';
import './aanbieding.css';
import { areComplete, useBankDetails } from './bankDetails';
import { RekeningGegevens } from './RekeningGegevens';
import type { useAanbiedingAnswer } from './useAanbiedingAnswer';

export interface AnswerProps {
  aanbieding: Aanbieding;
  /** Belongs to the page: an answer outlasts the tab that it was given on. */
  answering: Pick<ReturnType<typeof useAanbiedingAnswer>, 'change' | 'isBusy'>;
}

/**
 * These kinds get one fixed text per button, whatever the status.
 */
const sharedTypes = [AanbiedingTypeNaam.GROEPSAANBIEDING, AanbiedingTypeNaam.INTERESSEPEILING];

/** Offered to several candidates at once. */
const isPeilingOfGroep = ({ type }: Aanbieding) => sharedTypes.includes(type.naam);

/** Not every status has an answer of its own. */
const useAnswerText = () => {
  const { t } = useTranslation();
  const hasTranslation = useHasTranslation();
  // `forSeveral` is a complete key, while `forOne` is only its beginning: the status code is added
  // after an underscore. If that key has no translation, the one for AANGEBODEN is used, so a new
  // status still gets a label.
  return (aanbieding: Aanbieding, forSeveral: string, forOne: string) => {
    if (isPeilingOfGroep(aanbieding)) return t(forSeveral);
    const key = `${forOne}_${aanbieding.toewijzing.status.code}`;
    return t(hasTranslation(key) ? key : `${forOne}_${ToewijzingStatusCode.AANGEBODEN}`);
  };
};

/** Says yes: at once to interest, after asking to the dwelling itself. */
const PositiveButton = ({ aanbieding, answering }: AnswerProps) => {
  const { t } = useTranslation();
  const answerText = useAnswerText();
  // The rules are asked again here instead of being passed down, so the button needs only the
  // offer and the means to answer.
  const { isInteresseActieVereist, kanRekeningGegevensOpgeven } = useAanbiedingenActies();
  const [isConfirming, setConfirming] = useState(false);
  // Looked up by the id of the offer, just as the parent does for the form.
  const { bankDetails } = useBankDetails(aanbieding.id);
  const asksBankDetails = kanRekeningGegevensOpgeven(aanbieding);
  // Only holds the button back when details are asked for; otherwise incomplete details do not
  // matter.
  const lacksBankDetails = asksBankDetails && !areComplete(bankDetails);
  const { change, isBusy } = answering;
  // The one place that chooses between the two answers. In the second case nothing is sent yet:
  // the drawer does that when the home seeker accepts, and closing it sends nothing.
  const answer = () => {
    if (isInteresseActieVereist(aanbieding)) change({ answer: 'interested' });
    else setConfirming(true);
  };
  return (
    <>
      {/* Keeps its room, or the buttons would move under the finger. */}
      {asksBankDetails && (
        <div className="vox-caption" style={{ visibility: lacksBankDetails ? 'visible' : 'hidden' }}>
          {t('aanbieding.betaalgegevensNodig')}
        </div>
      )}
      <VoxButton
        preset="success"
        className="no-tap-yet"
        disabled={isBusy || lacksBankDetails}
        onVoxClick={answer}
      >
        <VoxIcon name="done" size={5} />{' '}
        {answerText(aanbieding, 'showinterestinterestpoll', 'showinterestassigneddwelling')}
      </VoxButton>
      <AccepteerAanbiedingDrawer
        open={isConfirming}
        onClose={() => setConfirming(false)}
        onAccept={() => change({ answer: 'accepted' })}
        isAccepting={isBusy}
      />
    </>
  );
};

/** How the home seeker can answer an offer made. */
export const AanbiedingActies = ({
  aanbieding,
  answering,
  onWeigerAanbieding,
}: AnswerProps & { onWeigerAanbieding: () => void }) => {
  const { t } = useTranslation();
  const answerText = useAnswerText();
  const {
    kanPositiefReageren,
    kanNegatiefReageren,
    kanRekeningGegevensOpgeven,
    aanwezigheidKanNietMeerDoorgegevenWorden,
  } = useAanbiedingenActies();
  // Called before the early return below, as hooks have to run in the same order on each render.
  const { bankDetails, changeBankDetails } = useBankDetails(aanbieding.id);
  const canSayYes = kanPositiefReageren(aanbieding);
  const canSayNo = kanNegatiefReageren(aanbieding);
  // With neither answer possible the whole block goes, the bank details included. Below this line
  // at least one button is drawn.
  if (!canSayYes && !canSayNo) return null;

  // A missing reaction and 0 both count as no interest shown; any number above 0 counts as
  // interest.
  const hasShownInterest = !!aanbieding.reactie && aanbieding.reactie > 0;
  // The explanation about refusing after interest, and the remark that there is none, are both
  // only for offers to several. For a single candidate neither appears.
  const isForSeveral = isPeilingOfGroep(aanbieding);
  return (
    <>
      {isForSeveral && hasShownInterest && <HtmlTranslation code="WeigerenPeilingNaInteresseUitleg" />}
      <div
        className={`aanbieding-buttons ${aanwezigheidKanNietMeerDoorgegevenWorden(aanbieding) ? 'vox-margin-top-6' : ''}`.trimEnd()}
      >
        {kanRekeningGegevensOpgeven(aanbieding) && (
          <RekeningGegevens details={bankDetails} onChange={changeBankDetails} />
        )}
        {isForSeveral && !canSayYes && aanbieding.reactie !== 1 && <strong>{t('geenInteresse')}</strong>}
        {canSayYes && <PositiveButton aanbieding={aanbieding} answering={answering} />}
        {canSayNo && (
          <VoxButton
            // Made anew, as it may come up where the finger has just said yes.
            key={String(canSayYes)}
            preset="danger"
            className="no-tap-yet"
            disabled={answering.isBusy}
            onVoxClick={onWeigerAanbieding}
          >
            <VoxIcon name="close" size={5} />{' '}
            {answerText(aanbieding, 'rejectinterestpoll', 'rejectassigneddwelling')}
          </VoxButton>
        )}
      </div>
    </>
  );
};
