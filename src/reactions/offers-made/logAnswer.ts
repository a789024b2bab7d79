/*
 * Turns an answer into one event of QyEventService, chosen by the answer and, for interest or the
 * lack of it, by the type of offer as well. The record must be the one from before the answer,
 * because a refusal is judged by the actions that were possible then.
 */
import type { AanbiedingAnswer } from '@/housing/client/writeOutcome';
import { QyEventService } from '@/housing/qyEventService';
import { type Aanbieding, AanbiedingTypeNaam, MogelijkeActieAanbieding } from '@/housing/records/aanbieding';

const logInterest = {
  [AanbiedingTypeNaam.INTERESSEPEILING]: QyEventService.interessepeilingInteresse,
  [AanbiedingTypeNaam.GROEPSAANBIEDING]: QyEventService.groepsaanbiedingInteresse,
  [AanbiedingTypeNaam.AANBIEDING]: QyEventService.aanbiedingInteresse,
};

const logDisinterest = {
  [AanbiedingTypeNaam.INTERESSEPEILING]: QyEventService.interessepeilingDesinteresse,
  [AanbiedingTypeNaam.GROEPSAANBIEDING]: QyEventService.groepsaanbiedingDesInteresse,
  [AanbiedingTypeNaam.AANBIEDING]: QyEventService.aanbiedingDesinteresse,
};

/** Counts an answer to an offer made, as that was before. */
export const logAnswer = ({ id, type, acties }: Aanbieding, answer: AanbiedingAnswer) => {
  switch (answer) {
    // A type that isn't in the table counts as an ordinary aanbieding.
    case 'interested':
      return (logInterest[type.naam] ?? QyEventService.aanbiedingInteresse)(id);
    case 'accepted':
      return QyEventService.aanbiedingGeaccepteerd(id);
    // If DESINTERESSE_TONEN was possible, this counts as a lack of interest by type; otherwise as
    // a refused offer.
    case 'refused':
      return acties.includes(MogelijkeActieAanbieding.DESINTERESSE_TONEN)
        ? (logDisinterest[type.naam] ?? QyEventService.aanbiedingDesinteresse)(id)
        : QyEventService.aanbiedingGeweigerd(id);
    // Coming and not coming to the viewing count as the same event.
    default:
      return QyEventService.groepsaanbiedingAanwezigheid(id);
  }
};
