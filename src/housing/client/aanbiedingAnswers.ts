import { ToastType } from '@/app/store/sections/toast';
import { QyEventService } from '../qyEventService';
import { type Aanbieding, AanbiedingTypeNaam, MogelijkeActieAanbieding } from '../records/aanbieding';
import { getStatusMeaning, ToewijzingStatusCode } from '../records/toewijzingStatus';
import type { HeldAanbieding } from './aanbiedingEndpoints';

/** How the home seeker answers an offer made. */
export type AanbiedingAnswer = 'interested' | 'accepted' | 'refused' | 'present' | 'absent';

interface AnswerMeaning {
  /** How far the allocation comes with it, for the offer made and for the reaction behind it. */
  status?: ToewijzingStatusCode;
  /** Changes what else the offer made shows. */
  write: (aanbieding: HeldAanbieding) => void;
  /** Whether it shows in the offer made as the back end lists it now. */
  isGiven: (listed: Aanbieding | undefined) => boolean;
  /** Counts it, with the offer made as that was before. */
  log: (aanbieding: Aanbieding) => void;
  /** Keys of what the home seeker is told. */
  saved: string;
  notSaved: string;
  toast: ToastType;
}

const mustBeListed = (aanbieding: Aanbieding | undefined) => {
  if (!aanbieding) throw new Error('An offer made that is not listed does not show its answer');
  return aanbieding;
};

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

const positive = {
  saved: 'ReactionSaved-Title',
  notSaved: 'ReactionNotSaved-Title',
  toast: ToastType.SUCCESS,
};

const aboutViewing = (isComing: boolean): AnswerMeaning => ({
  write: ({ bezichtiging }) => {
    if (bezichtiging) bezichtiging.aanwezigheid = isComing;
  },
  isGiven: (listed) => mustBeListed(listed).bezichtiging?.aanwezigheid === isComing,
  log: ({ id }) => QyEventService.groepsaanbiedingAanwezigheid(id),
  saved: 'KomtNaarBezichtigingSuccess-Toast-Description',
  notSaved: 'KomtNaarBezichtigingFailure-Toast-Description',
  toast: ToastType.SUCCESS,
});

/** All that an answer to an offer made means to the app. */
export const aanbiedingAnswers: Record<AanbiedingAnswer, AnswerMeaning> = {
  interested: {
    ...positive,
    write: (aanbieding) => {
      aanbieding.reactie = 1;
      aanbieding.acties = aanbieding.acties.filter(
        (actie) => actie !== MogelijkeActieAanbieding.INTERESSE_TONEN,
      );
    },
    isGiven: (listed) => mustBeListed(listed).reactie === 1,
    log: ({ id, type }) => (logInterest[type.naam] ?? QyEventService.aanbiedingInteresse)(id),
  },
  accepted: {
    ...positive,
    status: ToewijzingStatusCode.GEACCEPTEERD,
    write: (aanbieding) => {
      aanbieding.acties = [];
    },
    isGiven: (listed) => !!getStatusMeaning(mustBeListed(listed).toewijzing.status.code).isAccepted,
    log: ({ id }) => QyEventService.aanbiedingGeaccepteerd(id),
  },
  refused: {
    write: (aanbieding) => {
      aanbieding.acties = [];
      aanbieding.isRefused = true;
    },
    isGiven: (listed) => !listed,
    log: ({ id, type, acties }) =>
      acties.includes(MogelijkeActieAanbieding.DESINTERESSE_TONEN)
        ? (logDisinterest[type.naam] ?? QyEventService.aanbiedingDesinteresse)(id)
        : QyEventService.aanbiedingGeweigerd(id),
    saved: 'AangebodenWoningWeigerenSuccess-Toast-Description',
    notSaved: 'AangebodenWoningWeigerenFailure-Toast-Description',
    toast: ToastType.INFO,
  },
  present: aboutViewing(true),
  absent: aboutViewing(false),
};
