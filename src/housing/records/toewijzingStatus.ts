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
  /** What a home seeker with nobody before him waits for. */
  awaits?: 'peiling' | 'bezichtiging';
  /** Several candidates were asked at once. */
  isForSeveral?: boolean;
  /** A reaction that ends here was passed over. */
  isRejection?: boolean;
  /** The home seeker took the dwelling. */
  isAccepted?: boolean;
  /** What the timeline tells when an allocation gets here. */
  event?: { code: string; icon: string };
}

/**
 * What each status means to the app. Its texts have the code in their keys, such as "reactiestatus-details-Aangeboden",
 * "reactiestatus-historisch-…", "Voortgang-details-vervolg-…" and "showinterestassigneddwelling_…".
 */
const meanings = {
  [ToewijzingStatusCode.VOOR_GEPUBLICEERD]: { step: null },
  [ToewijzingStatusCode.GEPUBLICEERD]: { step: null },
  [ToewijzingStatusCode.IN_BUFFER]: { step: null },
  [ToewijzingStatusCode.IN_TOEWIJZING]: {
    step: 'contact',
    isRejection: true,
    event: { code: 'Gereed voor toewijzing', icon: 'track_trace_in_behandeling' },
  },
  [ToewijzingStatusCode.KANDIDAATVOORSTEL]: {
    step: 'contact',
    event: { code: 'Kandidaatvoorstel', icon: 'track_trace_verhuurproces_gestart' },
  },
  [ToewijzingStatusCode.COOPTATIE]: { step: 'contact', awaits: 'bezichtiging' },
  [ToewijzingStatusCode.GROEPSAANBIEDING]: {
    step: 'contact',
    awaits: 'bezichtiging',
    isForSeveral: true,
    isRejection: true,
    event: { code: 'Groepsbezichtiging gestart', icon: 'track_trace_groepsbezichtiging' },
  },
  [ToewijzingStatusCode.INTERESSEPEILING]: {
    step: 'contact',
    awaits: 'peiling',
    isForSeveral: true,
    isRejection: true,
    event: { code: 'Interessepeiling gestart', icon: 'track_trace_interessepeiling_loopt' },
  },
  [ToewijzingStatusCode.AANGEBODEN]: {
    step: 'aangeboden',
    event: { code: 'Aangeboden', icon: 'track_trace_aangeboden' },
  },
  [ToewijzingStatusCode.INTERESSE]: {
    step: 'aangeboden',
    event: { code: 'Kandidaat geïnteresseerd', icon: 'track_trace_individuele_bezichtiging' },
  },
  [ToewijzingStatusCode.GEWEIGERD]: {
    step: 'aangeboden',
    event: { code: 'Geweigerd', icon: 'track_trace_geweigerd' },
  },
  [ToewijzingStatusCode.GEACCEPTEERD]: {
    step: 'eindcontrole',
    isAccepted: true,
    event: { code: 'Geaccepteerd', icon: 'track_trace_geaccepteerd_door_kandidaat' },
  },
  [ToewijzingStatusCode.GEACCEPTEERD_CORPORATIE]: {
    step: 'eindcontrole',
    isAccepted: true,
    event: { code: 'Geaccepteerd corporatie', icon: 'track_trace_geaccepteerd_door_corporatie' },
  },
  [ToewijzingStatusCode.HUURCONTRACT_GETEKEND]: {
    step: null,
    event: { code: 'Contract getekend', icon: 'track_trace_contract_getekend' },
  },
  [ToewijzingStatusCode.VERKOCHT_ONDER_VOORBEHOUD]: {
    step: 'eindcontrole',
    event: { code: 'Verkocht onder voorbehoud', icon: 'track_trace_verkocht_onder_voorbehoud' },
  },
  [ToewijzingStatusCode.VERKOCHT]: {
    step: null,
    event: { code: 'Verkocht', icon: 'track_trace_verkocht' },
  },
  [ToewijzingStatusCode.GEANNULEERD]: { step: null },
  [ToewijzingStatusCode.AFGESLOTEN]: { step: null },
} satisfies Record<ToewijzingStatusCode, StatusMeaning>;

/** The back end may know a status that the app doesn't. */
export const getStatusMeaning = (status: ToewijzingStatusCode): StatusMeaning =>
  meanings[status] ?? { step: null };

export const statusEvents = Object.values<StatusMeaning>(meanings).flatMap(({ event }) => event ?? []);
