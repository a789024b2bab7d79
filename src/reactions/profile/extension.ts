/*
 * Decides what to tell a home seeker about extending the registration, and how pressing it is.
 * getExtension picks one of four fixed variants by the state of the mandate and the extension;
 * getDaysLeft separately turns the end date into a number of days with a colour. Both are pure:
 * the caller passes the present time and looks up the link that a variant names.
 */
import { Verlengstatus, type Zoekende } from '@/housing/records/zoekende';
import type { FunctionalityLink } from './functionalityLink';

export interface ExtensionLinks {
  urlVerlengen?: FunctionalityLink;
  urlMijnBetalingen?: FunctionalityLink;
}

/**
 * The strings are keys of texts. An action names the option that holds its link, not the link
 * itself, so the variants can be constants while each page sets its own links. Without an action
 * there is nothing to press.
 */
interface Extension {
  buttonText: string;
  isUrgent: boolean;
  title: string;
  explanation: string;
  action?: { link: keyof ExtensionLinks; text: string };
}

const mandate: Extension = {
  buttonText: 'directdebit',
  isUrgent: false,
  title: 'doorlopendeMachtigingInGebruikTitle',
  explanation: 'inschrijvingVerlengen.doorlopendeMachtigingUitleg',
  action: { link: 'urlMijnBetalingen', text: 'inschrijvingVerlengen.knop.machtigingBekijken' },
};

/**
 * The part that extending and paying have in common; they differ in explanation and action.
 */
const urgent = {
  buttonText: 'inschrijvingVerlengen.knop.nuVerlengen',
  isUrgent: true,
  title: 'inschrijvingVerlengen.inschrijvingVerlooptBinnenkort',
};

const extend: Extension = {
  ...urgent,
  explanation: 'inschrijvingVerlengen.verlengenViaWebsite',
  action: { link: 'urlVerlengen', text: 'inschrijvingVerlengen.knop.inschrijvingVerlengen' },
};

const payment: Extension = {
  ...urgent,
  explanation: 'inschrijvingVerlengen.betalingNogNietVerwerkt',
  action: { link: 'urlMijnBetalingen', text: 'inschrijvingVerlengen.knop.betaalStatusBekijken' },
};

const plain: Extension = {
  buttonText: 'inschrijvingVerlengen.knop.verlengen',
  isUrgent: false,
  title: 'inschrijvingGeldigTot',
  explanation: 'inschrijvingGeldigTotDatumDetails',
};

/** What the home seeker can do to keep the registration. */
export const getExtension = ({
  inschrijfgegevens: { verlengstatus },
  betaalgegevens,
}: Pick<Zoekende, 'inschrijfgegevens' | 'betaalgegevens'>): Extension => {
  // Has to come before the switch: with a valid mandate, even HERINNERD_NIET_BETAALD leads to the
  // mandate. Only BEVESTIGD is let through, and ends at the payment below.
  if (betaalgegevens?.doorlopendeMachtiging?.gevalideerd && verlengstatus !== Verlengstatus.BEVESTIGD) {
    return mandate;
  }
  switch (verlengstatus) {
    case Verlengstatus.GESTART:
    case Verlengstatus.HERINNERD_NIET_GEREAGEERD:
      return extend;
    case Verlengstatus.HERINNERD_NIET_BETAALD:
    case Verlengstatus.BEVESTIGD:
      return payment;
    // Also takes a missing status and HERINNERD.
    default:
      return plain;
  }
};

const DAY = 24 * 60 * 60 * 1000;

/** The days that are left of a registration, once they are worth a warning and as long as there are any. */
export const getDaysLeft = (validUntil: Date | null | undefined, now: number) => {
  if (!validUntil) return null;
  // A day that has begun counts in full: 6.2 days become 7 and are still danger.
  const days = Math.ceil((validUntil.getTime() - now) / DAY);
  // Compares the rounded number, so 30.2 days become 31 and give no warning. An end less than a
  // day ago rounds to 0 and still gives one; from a full day ago there is none.
  if (days > 30 || days < 0) return null;
  const color = days <= 7 ? 'danger' : days <= 14 ? 'warning' : 'info';
  // Just under a day ago rounds to minus zero.
  return { days: days || 0, color } as const;
};
