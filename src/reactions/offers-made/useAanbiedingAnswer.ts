import { useTranslation } from 'react-i18next';
import { useChangeCount } from '@/app/request/changeCount';
import { useChange } from '@/app/request/useChange';
import { useAppDispatch } from '@/app/store/hooks';
import { ToastType, toastSetMessage } from '@/app/store/sections/toast';
import { aanbiedingEndpoints } from '@/housing/client/aanbiedingEndpoints';
import { getOfferHouseNumber } from '@/housing/dwelling-card/houseNumber';
import { useTellFailure } from '@/housing/hooks/useTellFailure';
import { useZoekendeArguments } from '@/housing/hooks/useZoekendeArguments';
import type { Aanbieding } from '@/housing/records/aanbieding';
import type { Offer } from '@/housing/records/advertentie';

const getOfferAddress = (offer: Offer) => `${offer.street} ${getOfferHouseNumber(offer)}`;

const { getAanbieding, getAanbiedingen } = aanbiedingEndpoints.endpoints;

interface AnswerOptions<Answer> {
  aanbieding: Aanbieding;
  offer?: Offer;
  send: (answer: Answer) => PromiseLike<{ error?: unknown }>;
  /**
   * Whether the offer made, as the back end holds it now, shows the answer; undefined when that can't be seen. Refused,
   * it has left the list.
   */
  isGiven: (held: Aanbieding | undefined, answer: Answer) => boolean | undefined;
  /** Keys of what is told. */
  saved: string;
  notSaved: string;
  savedType?: ToastType;
  onSaved: (isHere: boolean) => void;
}

/** Sends the home seeker's answer to an offer made, and tells how that went. */
export const useAanbiedingAnswer = <Answer = void>({
  aanbieding,
  offer,
  send,
  isGiven,
  saved,
  notSaved,
  savedType = ToastType.SUCCESS,
  onSaved,
}: AnswerOptions<Answer>) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tellFailure = useTellFailure();
  const { zoekendeId, language } = useZoekendeArguments();
  const values = { address: offer && getOfferAddress(offer) };

  const changes = useChangeCount();
  const { isFetching } = getAanbieding.useQueryState({ aanbiedingId: aanbieding.id, language, changes });
  const { change, isBusy, outcome } = useChange<Answer, void>({
    send: async (answer) => ({ error: (await send(answer)).error }),
    lookUp: async (answer) => {
      const options = { forceRefetch: true, subscribe: false };
      const { data } = await dispatch(getAanbiedingen.initiate({ zoekendeId, language }, options)).unwrap();
      const hasArrived = isGiven(
        data.find(({ id }) => id === aanbieding.id),
        answer,
      );
      if (hasArrived === undefined) throw new Error(`Offer made ${aanbieding.id} doesn't show its answer`);
      return { hasArrived };
    },
    tell: (outcome, isHere) => {
      if (outcome.state !== 'done') {
        tellFailure(outcome, t(notSaved, values));
        return;
      }
      onSaved(isHere);
      dispatch(toastSetMessage({ message: t(saved, values), type: savedType, includeClose: true }));
    },
  });
  // Until the offer made has come anew, it still asks for the answer that was given.
  return { change, isBusy: isBusy || (isFetching && outcome?.state === 'done') };
};
