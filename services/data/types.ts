/** The members that the services compute with; every record carries more, which only the app reads. */
interface Open {
  /**
   * Undeclared members can be read but have type unknown, so they need narrowing before use. A
   * misspelled member name also compiles, as it counts as one of these.
   */
  [member: string]: unknown;
}

/**
 * Compare with '1' and do not test for truth: the string '0' is truthy.
 */
export type Flag = '0' | '1';

interface Place {
  id: number;
  name: string;
}

export interface Model extends Open {
  id: number;
  code: string;
  categorie: { code: 'inschrijfduur' | 'random' | 'reactiedatum' };
}

/** The bounds of a suitable household. 0 and null mean no bound, save for a maximum of 0 children. */
export interface Offer extends Open {
  id: number;
  /**
   * A number apart from id. Copies for a larger region shift both by the same amount.
   */
  toewijzingID: number;
  objectType: 'object';
  isGepubliceerd: boolean;
  rentBuy: 'Huur' | 'Koop';
  /**
   * A number here, unlike the string flags, so a comparison with '1' would not hold.
   */
  isWoningruil: 0 | 1;
  isExtraAanbod: 0 | 1;
  isHaastrijWoning: boolean;
  verzameladvertentieID: number | null;
  publicationDate: string;
  closingDate: string | null;
  street: string;
  houseNumber: number;
  houseNumberAddition: string | null;
  regio: Place;
  municipality: Place;
  city: Place;
  quarter: Place;
  neighborhood: Place | null;
  /**
   * Null when the position is unknown; enlarging the region then leaves it null instead of
   * shifting it.
   */
  latitude: number | null;
  longitude: number | null;
  pictures: { uri: string; label: string }[];
  dwellingType: { id: number; categorie: string; localizedName: string };
  corporation: { id: number; name: string; logo: string; huurtoeslagTonen: Flag };
  model: Model;
  numberOfReactions: number | null;
  reactionData: ReactionData;
  netRent: number;
  totalRent: number;
  calculationRent: number;
  availableFromDate: string | null;
  minimumIncome: number;
  maximumIncome: number;
  minimumAge: number;
  maximumAge: number;
  minimumHouseholdSize: number;
  maximumHouseholdSize: number;
  inwonendeKinderenMinimum: number | null;
  inwonendeKinderenMaximum: number | null;
}

/**
 * The optional members may be absent, which is not the same as false or an empty list.
 */
export interface ReactionData extends Open {
  isPassend: Flag;
  kanReageren?: boolean;
  nietPassendheidsRedenen?: string[];
  aangepasteNettoHuurprijs?: number;
  aangepasteTotaleHuurprijs: number;
}

export interface VerzamelAdvertentie extends Open {
  id: number;
  objectType: 'verzameladvertentie';
  publicationDate: string;
  closingDate: string | null;
  latitude: number | null;
  longitude: number | null;
  /**
   * Ids only; the dwellings themselves are kept as offers. The list may be empty.
   */
  woningen: { id: number }[];
  reactionData: ReactionData;
}

export interface Project extends Open {
  id: number;
  objectType: 'project';
  naam: string;
  publicationDate: string;
  closingDate: string | null;
}

export interface Zoekende extends Open {
  id: number;
  profiel: {
    inschrijfduurInDagen: number;
    huishoudgrootte: number;
    aantalMeeverhuizendeKinderen: number;
    verzamelinkomen: number;
  } & Open;
  blokkade: ({ corporaties?: { id: number; naam: string }[] } & Open) | null;
  aanvrager1: { persoonsgegevens: { geboortedatum: string } & Open } & Open;
}

export interface Reactie extends Open {
  id: number;
  zoekendeId: number;
  type: 'actief' | 'inbehandeling' | 'historisch';
  datum: string;
  /**
   * Can be 0, for a dwelling of the random category or while the position is still being worked
   * out.
   */
  positie: number;
  kanVerwijderdWorden: boolean;
  motivatie: string | null;
  toewijzing: Toewijzing;
  persoonlijkeAanbiedinggegevens: { weigeringsReden: string | null } & Open;
}

export interface Toewijzing extends Open {
  id: number;
  status: string;
  /**
   * With null, createReactie does not raise the count to the position of the reaction.
   */
  aantalReacties: number | null;
  sluitingsdatum: string | null;
  woning: {
    id: number;
    straatnaam: string;
    huisnummer: number;
    huisnummertoevoeging: string | null;
    plaatsnaam: string;
  } & Open;
  /**
   * Null when no offer is current, as with a cancelled allocation. Otherwise zoekendeVanReactie
   * tells whether it was made to the home seeker of this reaction or to another.
   */
  huidigeAanbieding:
    | ({ reactie: { positie: number } & Open; zoekende: { zoekendeVanReactie: boolean } & Open } & Open)
    | null;
}

export interface Aanbieding extends Open {
  id: number;
  zoekendeId: number;
  type: { naam: string };
  acties: string[];
  reactie: 0 | 1;
  geweigerd: boolean;
  /**
   * Null means that there is no viewing; a viewing whose aanwezigheid is null still waits for an
   * answer.
   */
  bezichtiging: ({ aanwezigheid: Flag | null } & Open) | null;
  toewijzing: { id: number; status: { code: string } } & Open;
}

export interface Zoekprofiel extends Open {
  id: number;
  zoekendeId: number;
}
