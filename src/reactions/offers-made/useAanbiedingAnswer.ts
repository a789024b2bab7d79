import { useTranslation } from 'react-i18next';
import { goBack } from '@/app/navigation/historyRef';
import { useChange } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import {
  aanbiedingEndpoints,
  useAccepteerAanbiedingMutation,
  useGeefAanwezigheidBezichtigingDoorMutation,
  useGeefAfwezigheidBezichtigingDoorMutation,
  useToonInteresseInAanbiedingMutation,
  useWeigerAanbiedingMutation,
} from '@/housing/client/aanbiedingEndpoints';
import { type AanbiedingAnswer, writeAnswer } from '@/housing/client/writeOutcome';
import { getOfferHouseNumber } from '@/housing/dwelling-card/houseNumber';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { useTellFailure } from '@/housing/hooks/useTellFailure';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import { watchPage } from '@/housing/reaction/goBackAfterDeletion';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import { getStatusMeaning } from '@/housing/records/toewijzingStatus';
import { useBankDetails } from './bankDetails';
import { logAnswer } from './logAnswer';

/** The message shows first. */
const LEAVE_DELAY = 300;

const positive = {
  saved: 'ReactionSaved-Title',
  notSaved: 'ReactionNotSaved-Title',
  type: ToastType.SUCCESS,
};
const aboutViewing = {
  saved: 'KomtNaarBezichtigingSuccess-Toast-Description',
  notSaved: 'KomtNaarBezichtigingFailure-Toast-Description',
  type: ToastType.SUCCESS,
};

const texts = {
  interested: positive,
  accepted: positive,
  refused: {
    saved: 'AangebodenWoningWeigerenSuccess-Toast-Description',
    notSaved: 'AangebodenWoningWeigerenFailure-Toast-Description',
    type: ToastType.INFO,
  },
  present: aboutViewing,
  absent: aboutViewing,
};

/** Whether the offer made, as the back end lists it now, shows the answer. Refused, it has left the list. */
const isGiven = (held: Aanbieding | undefined, answer: AanbiedingAnswer) => {
  if (answer === 'refused') return !held;
  if (!held) throw new Error('An offer made that is not listed does not show its answer');
  if (answer === 'interested') return held.reactie === 1;
  if (answer === 'accepted') return !!getStatusMeaning(held.toewijzing.status.code).isAccepted;
  return held.bezichtiging?.aanwezigheid === (answer === 'present');
};

/** The requests that bring the home seeker's answers. */
const useSendAnswer = (aanbiedingId: number, aanbieding?: Aanbieding) => {
  const { kanRekeningGegevensOpgeven } = useAanbiedingenActies();
  const { bankDetails } = useBankDetails(aanbiedingId);
  const [showInterest] = useToonInteresseInAanbiedingMutation();
  const [accept] = useAccepteerAanbiedingMutation();
  const [refuse] = useWeigerAanbiedingMutation();
  const [tellPresence] = useGeefAanwezigheidBezichtigingDoorMutation();
  const [tellAbsence] = useGeefAfwezigheidBezichtigingDoorMutation();
  const { iban, accountHolder, isSkipped } = bankDetails;
  const isAccountAsked = !!aanbieding && kanRekeningGegevensOpgeven(aanbieding) && !isSkipped;
  const account = isAccountAsked ? { rekeningnummer: iban, rekeninghouder: accountHolder } : {};
  return {
    interested: () => showInterest({ aanbiedingId }),
    accepted: () => accept({ aanbiedingId, ...account }),
    refused: (weigerredenId = 0) => refuse({ aanbiedingId, weigerredenId }),
    present: () => tellPresence({ aanbiedingId }),
    absent: () => tellAbsence({ aanbiedingId }),
  };
};

interface GivenAnswer {
  answer: AanbiedingAnswer;
  /** The reason to refuse. */
  weigerredenId?: number;
}

/** Sends the home seeker's answer to an offer made, and tells how that went. */
export const useAanbiedingAnswer = (aanbiedingId: number, aanbieding?: Aanbieding, offer?: Offer) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tellFailure = useTellFailure();
  const { zoekendeId, language } = useZoekendeArguments();
  const send = useSendAnswer(aanbiedingId, aanbieding);
  const { forgetBankDetails } = useBankDetails(aanbiedingId);
  const values = { address: offer && `${offer.street} ${getOfferHouseNumber(offer)}` };
  return useChange<GivenAnswer, void>({
    send: async ({ answer, weigerredenId }) => ({ error: (await send[answer](weigerredenId)).error }),
    lookUp: async ({ answer }) => {
      const { getAanbiedingen } = aanbiedingEndpoints.endpoints;
      const options = { forceRefetch: true, subscribe: false };
      const { data } = await dispatch(getAanbiedingen.initiate({ zoekendeId, language }, options)).unwrap();
      const held = data.find(({ id }) => id === aanbiedingId);
      return { hasArrived: isGiven(held, answer) };
    },
    tell: (outcome, isHere, { answer }) => {
      const { saved, notSaved, type } = texts[answer];
      if (outcome.state !== 'done') {
        tellFailure(outcome, t(notSaved, values));
        return;
      }
      if (aanbieding) {
        dispatch(writeAnswer(aanbieding, answer));
        logAnswer(aanbieding, answer);
      }
      dispatch(toastSetMessage({ message: t(saved, values), type, includeClose: true }));
      if (answer === 'accepted') forgetBankDetails();
      const isStillHere = watchPage();
      if (answer === 'refused' && isHere) setTimeout(() => isStillHere() && goBack(), LEAVE_DELAY);
    },
  });
};
