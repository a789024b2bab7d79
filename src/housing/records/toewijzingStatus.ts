/** How far the allocation of a dwelling has come. */
export enum ToewijzingStatusCode {
  IN_BUFFER = 'In buffer',
  INTERESSEPEILING = 'Interessepeiling',
  COOPTATIE = 'Cooptatie',
  AANGEBODEN = 'Aangeboden',
  GEACCEPTEERD = 'Geaccepteerd',
  GEWEIGERD = 'Geweigerd',
  HUURCONTRACT_GETEKEND = 'Huurcontract getekend',
  GEANNULEERD = 'Geannuleerd',
  KANDIDAATVOORSTEL = 'Kandidaatvoorstel',
  GEPUBLICEERD = 'Gepubliceerd',
  IN_TOEWIJZING = 'In toewijzing',
  VOOR_GEPUBLICEERD = 'voor gepubliceerd',
  INTERESSE = 'Interesse',
  VERKOCHT_ONDER_VOORBEHOUD = 'VerkochtOnderVoorbehoud',
  VERKOCHT = 'Verkocht',
  AFGESLOTEN = 'Afgesloten',
  GEACCEPTEERD_CORPORATIE = 'GeaccepteerdCorporatie',
  GROEPSAANBIEDING = 'Groepsaanbieding',
}

interface StatusMeaning {
  /** How far the progress arrows have come. */
  step: 'contact' | 'aangeboden' | 'eindcontrole' | null;
  /** Key of what a home seeker with nobody before him is told. */
  waitingText?: string;
  /** Several candidates were asked at once. */
  isForSeveral?: boolean;
  /** A reaction that ends here was passed over. */
  isRejection?: boolean;
  /** The home seeker took the dwelling. */
  isAccepted?: boolean;
}

/**
 * What each status means to the app. Its texts have the code in their keys, such as "reactiestatus-details-Aangeboden",
 * "reactiestatus-historisch-…", "Voortgang-details-vervolg-…" and "showinterestassigneddwelling_…".
 */
const meanings = {
  [ToewijzingStatusCode.VOOR_GEPUBLICEERD]: { step: null },
  [ToewijzingStatusCode.GEPUBLICEERD]: { step: null },
  [ToewijzingStatusCode.IN_BUFFER]: { step: null },
  [ToewijzingStatusCode.IN_TOEWIJZING]: { step: 'contact', isRejection: true },
  [ToewijzingStatusCode.KANDIDAATVOORSTEL]: { step: 'contact' },
  [ToewijzingStatusCode.COOPTATIE]: { step: 'contact', waitingText: 'reactie-item-wacht-de-bezichtiging-af' },
  [ToewijzingStatusCode.GROEPSAANBIEDING]: {
    step: 'contact',
    waitingText: 'reactie-item-wacht-de-bezichtiging-af',
    isForSeveral: true,
    isRejection: true,
  },
  [ToewijzingStatusCode.INTERESSEPEILING]: {
    step: 'contact',
    waitingText: 'reactie-item-wacht-de-peiling-af',
    isForSeveral: true,
    isRejection: true,
  },
  [ToewijzingStatusCode.AANGEBODEN]: { step: 'aangeboden' },
  [ToewijzingStatusCode.INTERESSE]: { step: 'aangeboden' },
  [ToewijzingStatusCode.GEWEIGERD]: { step: 'aangeboden' },
  [ToewijzingStatusCode.GEACCEPTEERD]: { step: 'eindcontrole', isAccepted: true },
  [ToewijzingStatusCode.GEACCEPTEERD_CORPORATIE]: { step: 'eindcontrole', isAccepted: true },
  [ToewijzingStatusCode.HUURCONTRACT_GETEKEND]: { step: null },
  [ToewijzingStatusCode.VERKOCHT_ONDER_VOORBEHOUD]: { step: 'eindcontrole' },
  [ToewijzingStatusCode.VERKOCHT]: { step: null },
  [ToewijzingStatusCode.GEANNULEERD]: { step: null },
  [ToewijzingStatusCode.AFGESLOTEN]: { step: null },
} satisfies Record<ToewijzingStatusCode, StatusMeaning>;

/** The back end may know a status that the app doesn't. */
export const getStatusMeaning = (status: ToewijzingStatusCode): StatusMeaning =>
  meanings[status] ?? { step: null };
