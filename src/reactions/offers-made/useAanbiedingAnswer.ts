/*
 * Sends each kind of answer through one useChange, which gets three steps: send makes the request,
 * lookUp asks the list of offers whether an answer has arrived, and tell reports the outcome.
 * useSendAnswer holds a request per answer, and aanbiedingAnswers holds the texts, toast type,
 * logging and check for it. On success the record is updated, the answer counted and a toast
 * shown; on anything else only the failure is told.
 */
import { useTranslation } from 'react-i18next';
import { useChange } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { toastSetMessage } from '@/app/store/sections/toast';
import { type AanbiedingAnswer, aanbiedingAnswers } from '@/housing/client/aanbiedingAnswers';
import {
  aanbiedingEndpoints,
  useAccepteerAanbiedingMutation,
  useGeefAanwezigheidBezichtigingDoorMutation,
  useGeefAfwezigheidBezichtigingDoorMutation,
  useToonInteresseInAanbiedingMutation,
  useWeigerAanbiedingMutation,
} from '@/housing/client/aanbiedingEndpoints';
import { writeAnswer } from '@/housing/client/writeOutcome';
import { getOfferAddress } from '@/housing/dwelling-card/houseNumber';
import { useAanbiedingenActies } from '@/housing/hooks/useAanbiedingenActies';
import { useTellFailure } from '@/housing/hooks/useTellFailure';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';
import { useBankDetails } from './bankDetails';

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
  // Without a loaded record, or where the offer doesn't ask for an account, acceptance goes out
  // with the id alone. The same holds after skipping, even if an iban was typed earlier and is
  // still in the store.
  const isAccountAsked = !!aanbieding && kanRekeningGegevensOpgeven(aanbieding) && !isSkipped;
  const account = isAccountAsked ? { rekeningnummer: iban, rekeninghouder: accountHolder } : {};
  // The keys are the possible answers, so send[answer] finds its request. All are called with
  // weigerredenId, which only refused makes use of.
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
  // Used only after a successful acceptance; after a failure the typed details stay, so that a new
  // try needs no typing.
  const { forgetBankDetails } = useBankDetails(aanbiedingId);
  const values = { address: offer && getOfferAddress(offer) };
  return useChange<GivenAnswer, void>({
    // Passes on just the error, as the response itself is not used.
    send: async ({ answer, weigerredenId }) => ({ error: (await send[answer](weigerredenId)).error }),
    lookUp: async ({ answer }) => {
      const { getAanbiedingen } = aanbiedingEndpoints.endpoints;
      // A cached list could date from before the answer, so it is fetched anew; without a
      // subscription this single look doesn't keep the list in the cache for longer.
      const options = { forceRefetch: true, subscribe: false };
      // unwrap throws when the list can't be loaded, so a failed look-up is not mistaken for an
      // answer that didn't arrive.
      const { data } = await dispatch(getAanbiedingen.initiate({ zoekendeId, language }, options)).unwrap();
      // Undefined if the offer is no longer on the list; isGiven decides what that means for the
      // answer in question.
      const held = data.find(({ id }) => id === aanbiedingId);
      return { hasArrived: aanbiedingAnswers[answer].isGiven(held) };
    },
    tell: (outcome, _isHere, { answer }) => {
      const { saved, notSaved, toast, log } = aanbiedingAnswers[answer];
      if (outcome.state !== 'done') {
        tellFailure(outcome, t(notSaved, values));
        return;
      }
      // The log gets the record as captured by this render, so writing the answer to the store
      // first doesn't change what is counted.
      if (aanbieding) {
        dispatch(writeAnswer(aanbieding, answer));
        log(aanbieding);
      }
      dispatch(toastSetMessage({ message: t(saved, values), type: toast, includeClose: true }));
      if (answer === 'accepted') forgetBankDetails();
    },
  });
};
