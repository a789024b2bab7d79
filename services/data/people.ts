/*
 * Holds the demo accounts and builds the records that belong to each: the home seeker, incomes,
 * priorities and ways to log in. An account's id ties everything together. The people table gives
 * only what sets a person apart, and createZoekende lays that over a common default. Other
 * functions test for the ids 8, 12 and 13 directly, so a change to an account may touch several
 * places.
 */
import type { Calendar } from './calendar';
import type { Zoekende, Zoekprofiel } from './types';

export const DEMO_PASSWORD = 'welkom';
/** The answer to every question for a code: two-factor and look-along. */
export const DEMO_CODE = '123456';
export const EMPLOYEE = { id: 1, username: 'medewerker' };

export interface Account {
  /**
   * Key into the people table, and what the special cases further down test for.
   */
  id: number;
  /**
   * Also the part before the @ in the person's e-mail address.
   */
  username: string;
  /** What logging in as this person shows. */
  shows: string;
  /** The back end refuses this person's sessions, also fresh ones. */
  isEnded?: boolean;
}

/**
 * Each id needs an entry in people, since createZoekende calls that entry without a check and
 * would throw on a missing one.
 */
export const accounts: Account[] = [
  { id: 7, username: 'zoeker', shows: 'reactions of every kind and four offers made' },
  { id: 8, username: 'nieuw', shows: 'just registered: no profile, no reactions, registration to extend' },
  { id: 9, username: 'geblokkeerd', shows: 'blocked at every landlord' },
  {
    id: 10,
    username: 'deels-geblokkeerd',
    shows: 'blocked at two landlords, payment outstanding, maximum reached',
  },
  { id: 11, username: 'haastrij', shows: 'fast track: two of three reactions placed' },
  { id: 12, username: 'samen', shows: 'two applicants, two kinds of priority, home exchange, extra offer' },
  { id: 13, username: 'tweefactor', shows: 'login with a second factor' },
  { id: 17, username: 'profiel', shows: 'as "zoeker", with a saved search profile' },
  { id: 14, username: 'uitgeschreven', shows: 'registration ended' },
  { id: 15, username: 'beeindigd', shows: 'registration ended, refused by the back end', isEnded: true },
  { id: 16, username: 'verlopen', shows: 'longest registration period has passed' },
];

/**
 * Loose on purpose of variety: the compiler does not notice a misspelt member in these.
 */
type Fields = Record<string, unknown>;

/**
 * Only the differences from the defaults in createZoekende. The members inschrijfgegevens and
 * profiel are merged field by field, whereas whatever stands in rest replaces a whole top-level
 * member.
 */
interface Person {
  name: string;
  age: number;
  /**
   * Counts as 2300 when left out.
   */
  registeredDays?: number;
  inschrijfgegevens?: Fields;
  profiel?: Partial<Zoekende['profiel']>;
  rest?: Fields;
}

/**
 * Functions rather than plain records, so that dates are worked out from the calendar at the time
 * of the call.
 */
const people: Record<number, (calendar: Calendar) => Person> = {
  7: () => ({ name: 'Noor van Dalen', age: 36 }),
  // Registered 359 days ago and valid for 6 more, which makes 365 days together; change both to
  // keep the year whole.
  8: ({ day }) => ({
    name: 'Sem Bakker',
    age: 23,
    registeredDays: 359,
    inschrijfgegevens: { verlengstatus: 'Gestart', inschrijvingGeldigTotEnMet: day(6) },
    profiel: {
      huishoudgrootte: 1,
      aantalMeeverhuizendeKinderen: 0,
      aantalMeeverhuizendeKinderenOnder18: 0,
      verzamelinkomen: 21000,
      extraInschrijfduur: null,
      heeftElkHuishoudLidOnderbouwdInkomen: false,
      heeftElkHuishoudLidMetInkomensverklaringOnderbouwdInkomen: false,
    },
    rest: { voorrangen: [], betaalgegevens: { doorlopendeMachtiging: { gevalideerd: false } } },
  }),
  // The empty list of corporaties goes with a block at every landlord; the next person names the
  // two that apply.
  9: ({ day }) => ({
    name: 'Daan Visser',
    age: 41,
    rest: {
      blokkade: { einddatum: day(45), reden: { naam: 'Woonfraude' }, corporaties: [] },
      betaalgegevens: { doorlopendeMachtiging: null },
    },
  }),
  // Ids and names must equal those of corporations in dwellings.ts.
  10: ({ day }) => ({
    name: 'Yara Mulder',
    age: 38,
    inschrijfgegevens: { verlengstatus: 'Herinnerd niet betaald', inschrijvingGeldigTotEnMet: day(12) },
    rest: {
      betaalgegevens: { doorlopendeMachtiging: { gevalideerd: false } },
      blokkade: {
        reden: { naam: 'Twee keer geweigerd' },
        corporaties: [
          { id: 3, naam: 'Woonstichting De Linde' },
          { id: 5, naam: 'Wonen Oosterhage' },
        ],
      },
    },
  }),
  11: () => ({ name: 'Finn de Wit', age: 29, profiel: { neemtDeelAanHaastrij: true } }),
  // The second applicant is not given here: createZoekende adds one for id 12.
  12: () => ({
    name: 'Lotte Hendriks',
    age: 33,
    profiel: {
      huishoudgrootte: 3,
      verzamelinkomen: 39000,
      heeftToegangTotExtraAanbod: true,
      heeftActiefWoningruilprofiel: true,
      heeftVermogen: true,
    },
    rest: {
      voorrangen: [
        { type: 'urgentie', reden: { naam: 'Medisch' } },
        { type: 'kernbinding', reden: { naam: 'Woont in Lindeveld' } },
      ],
    },
  }),
  // Nothing in the record differs; authenticatorsOf makes the second factor active for this id.
  13: () => ({ name: 'Mila Jansen', age: 45 }),
  // The search profile in savedZoekprofiel points to this id.
  17: () => ({ name: 'Bram van Leeuwen', age: 36 }),
  14: ({ day }) => ({
    name: 'Eva Smit',
    age: 52,
    inschrijfgegevens: {
      uitschrijfdatum: day(-12),
      uitschrijfReden: 'Niet verlengd',
      inschrijvingGeldigTotEnMet: day(-12),
    },
  }),
  15: () => ({ name: 'Luuk Peters', age: 60 }),
  // An hour ago rather than a date, so that the longest period has passed at whatever time of day
  // this runs.
  16: ({ hour, day }) => ({
    name: 'Tess Brouwer',
    age: 27,
    inschrijfgegevens: { maximaleInschrijftijdEinddatum: hour(-1), inschrijvingGeldigTotEnMet: day(-1) },
  }),
};

/**
 * The birth date lies 40 days beyond the full years, so that the age holds on any day: for 36
 * years, 13149 + 40 = 13189 days ago.
 */
const applicant = ({ day }: Calendar, name: string, age: number, registeredDays: number) => {
  const [voornaam, ...rest] = name.split(' ');
  // Takes the last name off the list, so this must come before the remainder is joined. "Noor van
  // Dalen" leaves "van" as tussenvoegsel; "Sem Bakker" leaves nothing, which becomes null.
  const achternaam = rest.pop();
  return {
    inschrijfdatum: day(-registeredDays),
    uitschrijfdatum: null,
    persoonsgegevens: {
      voornamen: voornaam,
      voorletters: `${voornaam![0]}.`,
      tussenvoegsel: rest.join(' ') || null,
      achternaam,
      geboortedatum: day(-Math.ceil(age * 365.25) - 40),
      gender: { id: 2 },
    },
    adres: {
      postcode: '1234 AB',
      huisnummer: 12,
      huisnummertoevoeging: 'A',
      land: { id: 1 },
      regio: { id: 1 },
    },
    contactgegevens: { telefoonnummers: { mobiel: '0612345678', prive: null, overig: null } },
  };
};

/**
 * Builds a new record on each call, with the person's own fields spread after the defaults so that
 * they win.
 */
export const createZoekende = ({ id, username }: Account, calendar: Calendar): Zoekende => {
  const { day } = calendar;
  // The number of days feeds several fields, which keeps them consistent: with 2300 days the
  // registration and inschrijfduurInDagen agree, and the vestigingsdatum lies 3800 days back.
  const { name, age, registeredDays = 2300, inschrijfgegevens, profiel, rest } = people[id]!(calendar);
  return {
    id,
    inschrijfgegevens: {
      inschrijfdatum: day(-registeredDays),
      inschrijvingGeldigTotEnMet: day(240),
      uitschrijfdatum: null,
      uitschrijfReden: null,
      maximaleInschrijftijdEinddatum: null,
      verlengstatus: null,
      inschrijvingTypes: [],
      organisatie: null,
      ...inschrijfgegevens,
    },
    profiel: {
      inschrijfduurInDagen: registeredDays,
      extraInschrijfduur: {
        aantalMaanden: 6,
        einddatum: day(700),
        reden: { naam: 'Mantelzorg' },
        gemeentes: [{ id: 10, naam: 'Lindeveld' }],
      },
      vestigingsdatum: day(-registeredDays - 1500),
      huishoudgrootte: 2,
      aantalMeeverhuizendeKinderen: 1,
      aantalMeeverhuizendeKinderenOnder18: 1,
      verzamelinkomen: 31000,
      heeftVermogen: false,
      heeftToegangTotExtraAanbod: false,
      neemtDeelAanHaastrij: false,
      heeftActiefWoningruilprofiel: false,
      isAowLeeftijdBereikt: false,
      heeftElkHuishoudLidOnderbouwdInkomen: true,
      heeftElkHuishoudLidMetInkomensverklaringOnderbouwdInkomen: true,
      heeftElkHuishoudLidMetMijnOverheidOnderbouwdInkomen: false,
      soortWoningzoekende: { starterDoorstromer: 'starter' },
      bijzondereDoelgroep: null,
      bijzonderheden: null,
      ...profiel,
    },
    blokkade: null,
    aanvrager1: applicant(calendar, name, age, registeredDays),
    aanvrager2: id === 12 ? applicant(calendar, 'Jesse Hendriks', 35, registeredDays) : null,
    contactgegevens: { emailadressen: [{ emailadres: `${username}@example.org` }] },
    voorrangen: [{ type: 'urgentie', reden: { naam: 'Medisch' } }],
    betaalgegevens: { doorlopendeMachtiging: { gevalideerd: true } },
    ...rest,
  };
};

export interface Inkomen {
  /**
   * The account's id times ten plus the applicant's number: 71 for account 7, and 121 and 122 for
   * the couple.
   */
  persoonId: number;
  jaar: number;
}

/** Last year's incomes; of the couple one is a year older, and the newcomer has none yet. */
export const inkomensOf = (id: number, { year }: Calendar): Inkomen[] => {
  if (id === 8) return [];
  const first = { persoonId: id * 10 + 1, jaar: year - 1 };
  return id === 12 ? [first, { persoonId: id * 10 + 2, jaar: year - 2 }] : [first];
};

/**
 * Conditions may be nested, the inner ones narrowing the outer: the quarter Noord within the place
 * Lindeveld.
 */
const condition = (type: string, waarde: string, isLocatie: boolean, voorwaarden: object[] = []) => ({
  type,
  waarde,
  isLocatie,
  voorwaarden,
});

/**
 * Kinds and reasons repeat the voorrangen in the home seeker's record, so the two have to be
 * changed together.
 */
export const voorrangenOf = (id: number, { day }: Calendar) => {
  const urgentie = {
    type: 'urgentie',
    startdatum: day(-50),
    einddatum: day(130),
    reden: { naam: 'Medisch' },
    herstructureringsproject: null,
    woonduurdatum: null,
    minVerdieping: { naam: '1e verdieping' },
    voorwaarden: [
      condition('Woningtype', 'Appartement', false),
      condition('Plaats', 'Lindeveld', true, [condition('Wijk', 'Noord', true)]),
    ],
  };
  // Starts from the other priority for its members, then clears the dates and the lowest floor,
  // which do not apply here.
  const kernbinding = {
    ...urgentie,
    type: 'kernbinding',
    startdatum: null,
    einddatum: null,
    reden: { naam: 'Woont in Lindeveld' },
    minVerdieping: null,
    voorwaarden: [condition('Plaats', 'Lindeveld', true)],
  };
  if (id === 8) return [];
  return id === 12 ? [urgentie, kernbinding] : [urgentie];
};

/**
 * The ids point into zoekprofielOptions: model category 1 is "Inschrijftijd", and dwelling types
 * 1, 20 and 21 are flats, garages and parking places. An empty list or null means nothing was
 * chosen.
 */
export const savedZoekprofiel: Zoekprofiel = {
  id: 61,
  zoekendeId: 17,
  wilTipberichtOntvangen: false,
  zoektNaarHuren: true,
  zoektNaarKopen: false,
  kaleHuurVan: 450,
  kaleHuurTot: 800,
  koopprijsVan: null,
  koopprijsTot: null,
  regioIds: [1],
  gemeenteIds: [10],
  plaatsIds: [100],
  wijkIds: [11],
  buurtIds: [],
  nieuwbouw: null,
  doelgroepIds: [],
  modelCategorieIds: [1],
  slaapkamerIds: [2, 3],
  woningsoortIds: [],
  woningTypeIds: [1, 20, 21],
};

export type Method = 'sms' | 'email' | 'totp';

/**
 * Only the "oob" methods here have a name and a channel; "totp" goes without both.
 */
export interface Authenticator {
  authenticator_type: 'oob' | 'otp';
  authenticator_id: Method;
  active: boolean;
  name?: string;
  oob_channel?: 'sms' | 'email';
}

/** The methods an account may use; the newcomer has a telephone number only. */
export const authenticatorsOf = ({ id, username }: Account): Authenticator[] => {
  // Active for account 13 alone, so the others have no second factor switched on.
  const sms: Authenticator = {
    authenticator_type: 'oob',
    authenticator_id: 'sms',
    active: id === 13,
    name: '06 •••• ••78',
    oob_channel: 'sms',
  };
  if (id === 8) return [sms];
  return [
    { authenticator_type: 'otp', authenticator_id: 'totp', active: false },
    sms,
    {
      authenticator_type: 'oob',
      authenticator_id: 'email',
      active: false,
      name: `${username}@example.org`,
      oob_channel: 'email',
    },
  ];
};
