import type { Addresses } from '../world';
import { createCalendar } from './calendar';
import { createDwellings } from './dwellings';
import {
  type Account,
  type Authenticator,
  accounts,
  authenticatorsOf,
  createZoekende,
  type Inkomen,
  inkomensOf,
  savedZoekprofiel,
  voorrangenOf,
} from './people';
import { createProjects, createVerzamelAdvertenties } from './projects';
import { createRandom } from './random';
import { createAanbiedingen, createReacties } from './reactions';
import { enlargeOffers, enlargeVerzamelAdvertentie } from './region';
import type {
  Aanbieding,
  Offer,
  Project,
  Reactie,
  VerzamelAdvertentie,
  Zoekende,
  Zoekprofiel,
} from './types';

export interface Settings {
  /** Life of an access token in seconds. */
  accessLifetime: number;
}

/** The pace that the fast track asks of a home seeker. */
export interface Haastrij {
  eindPeriodeDatumTijd: string;
  minimaalAantalReactiesLaatsteReactiePeriode: number;
  aantalReactiesLaatsteReactiePeriode: number;
}

export interface Aanmelding {
  id: number;
  projectId: number;
  zoekendeId: number;
}

/** What the housing back end knows of an allocation beyond its advert. */
export interface Dossier {
  waarschuwingen: string[];
  wachttijdenInMaanden: number[];
  /** The service that works out the housing costs has no answer for this dwelling. */
  woonlastenOnbekend: boolean;
}

/** Everything the back ends remember. People's records go by the home seeker's id, the others by their own. */
export interface Records {
  settings: Map<string, Settings>;
  accounts: Map<number, Account>;
  zoekenden: Map<number, Zoekende>;
  inkomens: Map<number, Inkomen[]>;
  voorrangen: Map<number, ReturnType<typeof voorrangenOf>>;
  authenticators: Map<number, Authenticator[]>;
  haastrij: Map<number, Haastrij>;
  betalingen: Map<number, { heeftUitstaandeBetaling: boolean }>;
  woningen: Map<number, Offer>;
  verzameladvertenties: Map<number, VerzamelAdvertentie>;
  projecten: Map<number, Project>;
  dossiers: Map<number, Dossier>;
  reacties: Map<number, Reactie>;
  aanbiedingen: Map<number, Aanbieding>;
  zoekprofielen: Map<number, Zoekprofiel>;
  aanmeldingen: Map<number, Aanmelding>;
}

/** Copies each record, so that a change to one leaves the others alone where they shared a part. */
const byId = <T extends { id: number }>(records: T[]) =>
  new Map(records.map((record) => [record.id, structuredClone(record)]));

const perPerson = <T>(create: (account: Account) => T) =>
  new Map(accounts.map((account) => [account.id, create(account)]));

export const createRecords = ({ portal, elsewhere }: Addresses, regionSize: number): Records => {
  const calendar = createCalendar(new Date());
  const random = createRandom(2024);
  const woningen = byId(enlargeOffers(createDwellings(random, calendar, elsewhere), regionSize));
  const sources = { offers: woningen, calendar, portal };
  return {
    settings: new Map([['tokens', { accessLifetime: 3600 }]]),
    accounts: perPerson((account) => ({ ...account })),
    zoekenden: perPerson((account) => createZoekende(account, calendar)),
    inkomens: perPerson(({ id }) => inkomensOf(id, calendar)),
    voorrangen: perPerson(({ id }) => voorrangenOf(id, calendar)),
    authenticators: perPerson(authenticatorsOf),
    haastrij: perPerson(({ id }) => ({
      eindPeriodeDatumTijd: calendar.day(9, '23:59'),
      minimaalAantalReactiesLaatsteReactiePeriode: id === 11 ? 3 : 0,
      aantalReactiesLaatsteReactiePeriode: id === 11 ? 2 : 0,
    })),
    betalingen: perPerson(({ id }) => ({ heeftUitstaandeBetaling: id === 10 })),
    woningen,
    verzameladvertenties: byId(
      createVerzamelAdvertenties(calendar).map((advert) => enlargeVerzamelAdvertentie(advert, regionSize)),
    ),
    projecten: byId(createProjects(random, calendar)),
    dossiers: new Map(
      [...woningen.keys()].map((id) => [
        id,
        {
          waarschuwingen: id === 108 ? ['WINKEL-REACTIE-BEVESTIGING-ONDER-KORTINGSGRENS'] : [],
          wachttijdenInMaanden: [18, 30, 30, 55].map((months) => months + (id % 11) * 3),
          woonlastenOnbekend: id === 112,
        },
      ]),
    ),
    reacties: byId(createReacties(sources)),
    aanbiedingen: byId(createAanbiedingen(sources)),
    zoekprofielen: byId([savedZoekprofiel]),
    aanmeldingen: byId([{ id: 9001, projectId: 402, zoekendeId: 7 }]),
  };
};

const lastIds = new WeakMap<Map<number, unknown>, number>();

/** The id for a new record of a table: never one that a deleted record had. */
export const nextId = (table: Map<number, unknown>) => {
  const id = Math.max(lastIds.get(table) ?? 0, ...table.keys()) + 1;
  lastIds.set(table, id);
  return id;
};
