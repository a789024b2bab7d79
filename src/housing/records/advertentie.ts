/*
 * Describes the adverts on offer, single dwellings, collective adverts and building projects, and
 * converts what the services send into these types. Small readers for shared parts, such as places
 * and models, are combined into one mapper for each kind of advert, and readAanbod wraps such a
 * mapper for a page of search results. The field objectType tells the kinds apart: byObjectType
 * uses it to choose a mapper, and the type guards use it to narrow a type afterwards. The module
 * keeps no changing state, but its readers are constants built on loading, so each has to stand
 * above the mappers that use it.
 */
import {
  booleanOrNull,
  date,
  list,
  mapBoolean,
  number,
  type Reader,
  record,
  whenPresent,
} from '@/app/request/conversion';

/**
 * The values are also parts of translation keys: a reaction is described with 'reactiestatus-',
 * its status and this category. Changing a string here therefore changes which text is found.
 */
export enum DwellingTypeCategorie {
  WONING = 'woning',
  VOOR_VOERTUIG = 'voorVoertuig',
  BEDRIJFSRUIMTE = 'bedrijfsruimte',
  PROJECT_AANBOD = 'projectaanbod',
}

/** Whether an allocation model shows how many people reacted. */
export enum ModelAantalReactiesTonen {
  /**
   * The members are numbers, and readModel converts what is sent with Number, so that both 1 and
   * '1' match JA.
   */
  NEE = 0,
  JA = 1,
  ZONDER_WEIGERINGEN = 2,
}

export enum ModelCategorieCode {
  RANDOM = 'random',
  REACTIEDATUM = 'reactiedatum',
  INSCHRIJFDUUR = 'inschrijfduur',
}

/**
 * Declared with const, these three have literal types. The interfaces below use them through
 * typeof, which lets a check on objectType tell the kinds apart.
 */
export const GEWONE_ADVERTENTIE_OBJECT_TYPE = 'object';
export const VERZAMEL_ADVERTENTIE_OBJECT_TYPE = 'verzameladvertentie';
export const PROJECT_AANBOD_OBJECT_TYPE = 'projectaanbod';

/** The services spell it in two ways. */
interface Localized {
  /**
   * A type takes over this spelling or the one below, and the two are not interchangeable: a
   * DwellingType has localizedName, a Woningsoort localizedNaam.
   */
  localizedName: string;
}
interface Gelokaliseerd {
  localizedNaam: string;
}

export interface Place {
  id: number;
  name: string;
}

/**
 * placedReactie passes uri through toPortalAddress and stores the result as locatie, the name that
 * reactions use.
 */
export interface Picture {
  uri: string;
  label: string;
}

export interface Video {
  url: string;
  omschrijving?: string | null;
}

export interface DwellingType extends Localized {
  id: number;
  categorie: DwellingTypeCategorie;
}

export interface Woningsoort extends Gelokaliseerd {
  id?: number;
  icon?: string | null;
  isZelfstandig: boolean;
}

export interface SleepingRoom {
  id?: number;
  amountOfRooms: number;
  localizedName?: string;
}

export interface Toegankelijkheid extends Localized {
  id: number;
  inCode: string;
  dwellingTypeCategory: DwellingTypeCategorie;
}

export interface EnergyLabel extends Gelokaliseerd {
  id?: number;
  icon?: string | null;
}

/** The model by which a dwelling is allocated. */
export interface Model {
  id?: number;
  code?: string;
  /**
   * The category can be here or in modelCategorie below, and both can be missing. placedReactie
   * looks here first and turns to the other when this gives no code.
   */
  categorie?: { code: ModelCategorieCode };
  modelCategorie?: {
    id?: number;
    code: ModelCategorieCode;
    icon?: string | null;
    toonOpWebsite: boolean;
  } | null;
  /** Not a number when the service tells nothing about it. */
  aantalReactiesTonen: ModelAantalReactiesTonen;
  slaagkansTonen: boolean;
  einddatumTonen: boolean;
  motiverenBijReagerenActief: boolean;
  motiverenBijReagerenVerplicht?: boolean;
  advertentieSluitenNaEersteReactie?: boolean;
  intro?: string | null;
  tip?: string | null;
}

export interface Corporation {
  id?: number;
  name?: string;
  logo?: string | null;
  huurtoeslagTonen: boolean;
}

/** How an advert suits the home seeker who asked for it. */
export interface ReactionData {
  isPassend: boolean;
  kanReageren?: boolean;
  nietPassendheidsRedenen: string[];
  aangepasteNettoHuurprijs?: number | null;
  aangepasteTotaleHuurprijs?: number | null;
  rechtOpHuurprijsverlaging?: boolean;
  openExterneLink?: boolean;
}

export interface Beleidsregel {
  code: string;
  /**
   * One list of texts for each parameter name. The reader makes an empty object when no parameters
   * are sent, so this can be walked through without a check.
   */
  parametersAsText: Record<string, string[]>;
}

/** The advert of one dwelling. In its numbers 0 means that nothing is known or asked. */
export interface Offer {
  id: number;
  /**
   * Differs from id, which is that of the advert. Placing a reaction sends both, and
   * useAddReaction finds a placed reaction back by comparing this one with the allocation of each
   * active reaction.
   */
  toewijzingID: number;
  objectType: typeof GEWONE_ADVERTENTIE_OBJECT_TYPE;
  isGepubliceerd: boolean;
  rentBuy: 'Huur' | 'Koop';
  isWoningruil: boolean;
  isExtraAanbod: boolean;
  isHaastrijWoning?: boolean;
  /** The collective advert that the dwelling belongs to. */
  verzameladvertentieID?: number | null;
  publicationDate?: Date | null;
  closingDate?: Date | null;

  street: string;
  houseNumber?: number | null;
  houseNumberAddition?: string | null;
  regio?: Place | null;
  municipality?: Place | null;
  city?: Place | null;
  quarter?: Place | null;
  neighborhood?: Place | null;
  latitude?: number | null;
  longitude?: number | null;

  /**
   * The order matters: placedReactie takes the first as the main picture of the reaction.
   */
  pictures: Picture[];
  floorplans: Picture[];
  videos: Video[];

  dwellingType: DwellingType;
  woningsoort?: Woningsoort | null;
  doelgroepen: ({ id: number; code: string; icon?: string | null } & Gelokaliseerd)[];
  aantalMedebewoners?: number | null;
  floor?: Localized | null;
  corporation: Corporation;
  model: Model;
  /** Null when the count is not given. */
  numberOfReactions?: number | null;
  /** A page elsewhere on which to react. */
  reactieUrl?: string | null;
  isExternModelType?: boolean;
  reactionData: ReactionData;

  netRent?: number | null;
  totalRent?: number | null;
  calculationRent?: number | null;
  serviceCosts?: number | null;
  heatingCosts?: number | null;
  epv?: number | null;
  additionalCosts?: number | null;
  servicecomponentenBinnenServicekosten: Gelokaliseerd[];
  servicecomponentenBuitenServicekosten: Gelokaliseerd[];
  /** Null when nothing is told about it. */
  huurtoeslagMogelijk?: boolean | null;
  huurtoeslagVoorwaarde?: ({ id?: number } & Gelokaliseerd) | null;
  isVrijeSectorWoning?: boolean;
  eenmaligeKosten?: number | null;
  eenmaligeKostenSpecificatie: { localizedLabel: string }[];
  typeContract?: Localized | null;
  showEnergyCosts: boolean;
  energyCosts: { bedrag: number }[];
  flexibelHurenActief: boolean;

  /** An amount as text; present for a dwelling for sale. */
  sellingPrice?: string | null;
  koopvoorwaarden?: Gelokaliseerd | null;
  /**
   * Written with a capital, like the two below. Names are case sensitive, so a lower-case spelling
   * would read another field.
   */
  Koopkorting?: Localized | null;
  KoopprijsType?: Localized | null;
  Koopproducten?: ({ url?: string | null } & Localized) | null;

  /**
   * Converted to a Date by mapOffer, unlike availableFrom below, which is text and has no reader
   * there.
   */
  availableFromDate?: Date | null;
  availableFrom?: string | null;
  actionLabel?: { localizedLabel: string } | null;
  actielabelToelichting?: string | null;
  infoveldKort?: string | null;
  infoveld?: string | null;
  extraInformatieUrl?: string | null;
  woningruilprofiel?: { bijzonderheden?: string | null } | null;

  areaDwelling?: number | null;
  areaLivingRoom?: number | null;
  sleepingRoom?: SleepingRoom | null;
  areaSleepingRoom?: number | null;
  kitchen?: Localized | null;
  attic?: Localized | null;
  tuin: boolean;
  gardenSite?: Gelokaliseerd | null;
  oppervlakteTuin?: Localized | null;
  balcony: boolean;
  balconySite?: Gelokaliseerd | null;
  storageRoom?: boolean;
  lengte?: number | null;
  breedte?: number | null;
  hoogte?: number | null;
  volumeDwelling?: number | null;
  areaPerceel?: number | null;
  bestemming?: Gelokaliseerd | null;

  constructionYear?: number | null;
  newlyBuild?: boolean;
  energyLabel?: EnergyLabel | null;
  energyIndex?: number | null;
  heating?: Localized | null;
  zonnepanelen?: boolean;
  gaslozeWoning?: boolean;
  nulOpDeMeterWoning?: boolean;
  toegankelijkheid: Toegankelijkheid[];
  specifiekeVoorzieningen: Toegankelijkheid[];

  /** Whether the rent has to fit the income by a table. */
  huurinkomenstabelGebruiken: boolean;
  relatieHuurInkomenRegels: { inkomenformVerplicht: boolean }[];
  /**
   * As 0 means that nothing is asked, a comparison has to skip a bound of 0. With a minimum of 0
   * and a maximum of 30000, just the maximum sets a limit; testing against a maximum of 0 would
   * shut out everyone with an income.
   */
  minimumIncome?: number | null;
  maximumIncome?: number | null;
  minimumAge?: number | null;
  maximumAge?: number | null;
  minimumHouseholdSize?: number | null;
  maximumHouseholdSize?: number | null;
  inwonendeKinderenMinimum?: number | null;
  inwonendeKinderenMaximum?: number | null;

  reactieBeleidsregels: Beleidsregel[];
  sorteringBeleidsregels: Beleidsregel[];
  sorteergroep?: { code: string } | null;
  voorrangLeeftijdMin?: number | null;
  voorrangLeeftijdMax?: number | null;
  voorrangHuishoudgrootteMin?: number | null;
  voorrangHuishoudgrootteMax?: number | null;
  voorrangGezinnenKinderen?: boolean;
  voorrangKernbinding?: boolean;
  voorrangAlleUrgenties?: boolean;
  extraInschrijfduurUitgeschakeld?: boolean;
}

/** One advert for a group of dwellings. */
export interface VerzamelAdvertentie {
  id: number;
  objectType: typeof VERZAMEL_ADVERTENTIE_OBJECT_TYPE;
  titel: string;
  rentBuy: 'Huur' | 'Koop';
  isWoningruil: boolean;
  isExtraAanbod: boolean;
  newlyBuild: boolean;
  publicationDate?: Date | null;
  closingDate?: Date | null;
  /** Those still on offer. */
  woningen: { id: number }[];

  dwellingType: DwellingType;
  sleepingRoom?: SleepingRoom | null;
  oppervlakteMin?: number | null;
  oppervlakteMax?: number | null;
  totaleHuurVan?: number | null;
  totaleHuurTot?: number | null;
  reactionData: ReactionData;

  regio?: Place | null;
  municipality?: Place | null;
  city?: Place | null;
  quarter?: Place | null;
  latitude?: number | null;
  longitude?: number | null;

  pictures: Picture[];
  floorplans: Picture[];
  videos: Video[];
  specifiekeVoorzieningen: Toegankelijkheid[];
  websiteTekst?: string | null;
  actionLabel?: { localizedLabel: string } | null;
  actielabelToelichting?: string | null;

  /**
   * The bounds have other names than in Offer, inkomenMin against minimumIncome, so code that
   * handles both kinds has to narrow the type first.
   */
  inkomenMin?: number | null;
  inkomenMax?: number | null;
  leeftijdMin?: number | null;
  leeftijdMax?: number | null;
  huishoudgrootteMin?: number | null;
  huishoudgrootteMax?: number | null;
  inwonendeKinderenMin?: number | null;
  inwonendeKinderenMax?: number | null;
}

/**
 * What a mixed search result can hold. Projects are left out, as they come in a response of their
 * own.
 */
export type Advertentie = Offer | VerzamelAdvertentie;

/** A building project that takes registrations. */
export interface ProjectOffer {
  id: number;
  /**
   * Set by mapProjectOffer and not taken from what was sent, so it holds for each project that
   * went through that mapper.
   */
  objectType: typeof PROJECT_AANBOD_OBJECT_TYPE;
  naam: string;
  newlyBuild: boolean;
  publicationDate?: Date | null;
  startdatumAanmelden?: Date | null;
  einddatumAanmelden?: Date | null;
  closingDate?: Date | null;
  opleverdatum?: Date | null;
  aantalEenheden?: number | null;

  cities: Place[];
  quarters: { plaatsId: number; name: string }[];
  postcodes: { postcode: string }[];
  dwellingTypes: ({ categorie: DwellingTypeCategorie } & Localized)[];
  woningsoort: Woningsoort[];
  energyLabels: EnergyLabel[];
  sleepingrooms: SleepingRoom[];
  minimumArea?: number | null;
  maximumArea?: number | null;
  minimumTotalRent?: number | null;
  maximumTotalRent?: number | null;
  sellingPrice?: string | null;

  websiteTekst?: string | null;
  pictures: Picture[];
  floorplans: Picture[];
  videos: Video[];
  specifiekeVoorzieningen: Toegankelijkheid[];
  toegankelijkheid: Toegankelijkheid[];

  minimumIncome?: number | null;
  maximumIncome?: number | null;
  minimumAge?: number | null;
  maximumAge?: number | null;
  minimumHouseholdSize?: number | null;
  maximumHouseholdSize?: number | null;
  inwonendeKinderenMinimum?: number | null;
  inwonendeKinderenMaximum?: number | null;
}

/** An advert on the map. */
export interface Locatie {
  /**
   * Not enough to tell adverts apart, since a collective advert can have the same number as a
   * dwelling. Together with objectType it can, as in keyOfAdvert.
   */
  id: number;
  latitude?: number | null;
  longitude?: number | null;
  objectType: typeof GEWONE_ADVERTENTIE_OBJECT_TYPE | typeof VERZAMEL_ADVERTENTIE_OBJECT_TYPE;
}

/** A page of a search. */
export interface AanbodResponse<Item> {
  data: Item[];
  _metadata: {
    /** Everything on offer. */
    total_count: number;
    /** What matches the search. */
    total_search_count: number;
    /** From 0. */
    page: number;
    page_count: number;
  };
}

/**
 * The little that the guards need to know. objectType is a plain string here, so that a kind
 * unknown to the app can be tested as well.
 */
interface Listed {
  objectType: string;
}

/** A collective advert can share its number with a dwelling. */
export const keyOfAdvert = ({ objectType, id }: Listed & { id: number }) => `${objectType} ${id}`;

/**
 * Looks at objectType alone and trusts the rest of the record to fit, so it is meant for items
 * that have been through a mapper. A missing objectType gives false.
 */
export const isGewoneAdvertentie = (item: Listed): item is Offer =>
  item.objectType === GEWONE_ADVERTENTIE_OBJECT_TYPE;

export const isVerzamelAdvertentie = (item: Listed): item is VerzamelAdvertentie =>
  item.objectType === VERZAMEL_ADVERTENTIE_OBJECT_TYPE;

/**
 * Gives a plain boolean and is no type guard, because a location on the map lacks the other fields
 * of a collective advert.
 */
export const isVerzamelAdvertentieLocatie = ({ objectType }: Pick<Locatie, 'objectType'>) =>
  objectType === VERZAMEL_ADVERTENTIE_OBJECT_TYPE;

export const isProjectAanbod = (item: Listed): item is ProjectOffer =>
  item.objectType === PROJECT_AANBOD_OBJECT_TYPE;

/**
 * This reader and those below are shared by several mappers. A field added to one of them is
 * converted wherever the part occurs, in adverts and in some cases in projects.
 */
const readPlace = record<Place>({ id: number });
const readSleepingRoom = record<SleepingRoom>({ id: number, amountOfRooms: number });
const readWoningsoort = record<Woningsoort>({ id: number, isZelfstandig: mapBoolean });
const readEnergyLabel = record<EnergyLabel>({ id: number });
const readDwellingType = record<DwellingType>({ id: number });
/**
 * Already a reader of a list, so the mappers use it without list around it, unlike readPlace or
 * readEnergyLabel.
 */
const readToegankelijkheid = list(record<Toegankelijkheid>({ id: number }));

/**
 * Shared by dwellings and collective adverts. The two adjusted rents are amounts and go through
 * number; the reasons stay texts in a list.
 */
const readReactionData = record<ReactionData>({
  isPassend: mapBoolean,
  kanReageren: mapBoolean,
  nietPassendheidsRedenen: list(),
  aangepasteNettoHuurprijs: number,
  aangepasteTotaleHuurprijs: number,
  rechtOpHuurprijsverlaging: mapBoolean,
  openExterneLink: mapBoolean,
});

const readModel = record<Model>({
  id: number,
  modelCategorie: whenPresent(record({ id: number, toonOpWebsite: mapBoolean })),
  // Number(null) is 0, which would read as NEE. Sending a missing value to NaN keeps it apart: NaN
  // equals no member of the enum, nor itself, so testing for it takes Number.isNaN. A sent '2'
  // becomes 2, ZONDER_WEIGERINGEN.
  aantalReactiesTonen: (aantal) => Number(aantal ?? Number.NaN),
  slaagkansTonen: mapBoolean,
  einddatumTonen: mapBoolean,
  motiverenBijReagerenActief: mapBoolean,
  motiverenBijReagerenVerplicht: mapBoolean,
  advertentieSluitenNaEersteReactie: mapBoolean,
});

/**
 * Used for the rules on reacting as well as those on sorting, which have the same shape.
 */
const readBeleidsregels = list(
  record<Beleidsregel>({
    // Takes the object apart into pairs, reads each value as a list of texts and puts the pairs
    // together under the same names. Null or undefined counts as an object without parameters.
    parametersAsText: (parameters) =>
      Object.fromEntries(
        Object.entries(parameters ?? {}).map(([name, texts]) => [name, list<string>()(texts)]),
      ),
  }),
);

/**
 * Follows the groups of the Offer interface and names the fields that need a conversion. A date,
 * number or boolean added to Offer needs a line here too, since the type alone converts nothing.
 * Objects that can be null are wrapped in whenPresent, while dwellingType, corporation, model and
 * reactionData are read as parts that are there.
 */
export const mapOffer = record<Offer>({
  id: number,
  toewijzingID: number,
  isGepubliceerd: mapBoolean,
  isWoningruil: mapBoolean,
  isExtraAanbod: mapBoolean,
  isHaastrijWoning: mapBoolean,
  verzameladvertentieID: number,
  publicationDate: whenPresent(date),
  closingDate: whenPresent(date),

  houseNumber: number,
  regio: whenPresent(readPlace),
  municipality: whenPresent(readPlace),
  city: whenPresent(readPlace),
  quarter: whenPresent(readPlace),
  neighborhood: whenPresent(readPlace),
  latitude: number,
  longitude: number,

  pictures: list(),
  floorplans: list(),
  videos: list(),

  dwellingType: readDwellingType,
  woningsoort: whenPresent(readWoningsoort),
  doelgroepen: list(record({ id: number })),
  aantalMedebewoners: number,
  corporation: record({ id: number, huurtoeslagTonen: mapBoolean }),
  model: readModel,
  numberOfReactions: number,
  isExternModelType: mapBoolean,
  reactionData: readReactionData,

  netRent: number,
  totalRent: number,
  calculationRent: number,
  serviceCosts: number,
  heatingCosts: number,
  epv: number,
  additionalCosts: number,
  servicecomponentenBinnenServicekosten: list(),
  servicecomponentenBuitenServicekosten: list(),
  huurtoeslagMogelijk: booleanOrNull,
  huurtoeslagVoorwaarde: whenPresent(record({ id: number })),
  isVrijeSectorWoning: mapBoolean,
  eenmaligeKosten: number,
  eenmaligeKostenSpecificatie: list(),
  showEnergyCosts: mapBoolean,
  energyCosts: list(record({ bedrag: number })),
  flexibelHurenActief: mapBoolean,
  availableFromDate: whenPresent(date),

  areaDwelling: number,
  areaLivingRoom: number,
  sleepingRoom: whenPresent(readSleepingRoom),
  areaSleepingRoom: number,
  tuin: mapBoolean,
  balcony: mapBoolean,
  storageRoom: mapBoolean,
  lengte: number,
  breedte: number,
  hoogte: number,
  volumeDwelling: number,
  areaPerceel: number,

  constructionYear: number,
  newlyBuild: mapBoolean,
  energyLabel: whenPresent(readEnergyLabel),
  energyIndex: number,
  zonnepanelen: mapBoolean,
  gaslozeWoning: mapBoolean,
  nulOpDeMeterWoning: mapBoolean,
  toegankelijkheid: readToegankelijkheid,
  specifiekeVoorzieningen: readToegankelijkheid,

  huurinkomenstabelGebruiken: mapBoolean,
  relatieHuurInkomenRegels: list(record({ inkomenformVerplicht: mapBoolean })),
  minimumIncome: number,
  maximumIncome: number,
  minimumAge: number,
  maximumAge: number,
  minimumHouseholdSize: number,
  maximumHouseholdSize: number,
  inwonendeKinderenMinimum: number,
  inwonendeKinderenMaximum: number,

  reactieBeleidsregels: readBeleidsregels,
  sorteringBeleidsregels: readBeleidsregels,
  voorrangLeeftijdMin: number,
  voorrangLeeftijdMax: number,
  voorrangHuishoudgrootteMin: number,
  voorrangHuishoudgrootteMax: number,
  voorrangGezinnenKinderen: mapBoolean,
  voorrangKernbinding: mapBoolean,
  voorrangAlleUrgenties: mapBoolean,
  extraInschrijfduurUitgeschakeld: mapBoolean,
});

/**
 * Reuses the readers of a single dwelling for the parts they share. Of the dwellings in the group
 * just the id is converted, which is also the one field that the type promises of them.
 */
export const mapVerzamelAdvertentie = record<VerzamelAdvertentie>({
  id: number,
  isWoningruil: mapBoolean,
  isExtraAanbod: mapBoolean,
  newlyBuild: mapBoolean,
  publicationDate: whenPresent(date),
  closingDate: whenPresent(date),
  woningen: list(record({ id: number })),

  dwellingType: readDwellingType,
  sleepingRoom: whenPresent(readSleepingRoom),
  oppervlakteMin: number,
  oppervlakteMax: number,
  totaleHuurVan: number,
  totaleHuurTot: number,
  reactionData: readReactionData,

  regio: whenPresent(readPlace),
  municipality: whenPresent(readPlace),
  city: whenPresent(readPlace),
  quarter: whenPresent(readPlace),
  latitude: number,
  longitude: number,

  pictures: list(),
  floorplans: list(),
  videos: list(),
  specifiekeVoorzieningen: readToegankelijkheid,

  inkomenMin: number,
  inkomenMax: number,
  leeftijdMin: number,
  leeftijdMax: number,
  huishoudgrootteMin: number,
  huishoudgrootteMax: number,
  inwonendeKinderenMin: number,
  inwonendeKinderenMax: number,
});

/**
 * Leaves objectType out of its type, because mapProjectOffer adds it. Lists whose items hold just
 * texts, such as postcodes and dwellingTypes, are read without a reader for the items; those with
 * an id or a number get one.
 */
const readProject = record<Omit<ProjectOffer, 'objectType'>>({
  id: number,
  newlyBuild: mapBoolean,
  publicationDate: whenPresent(date),
  startdatumAanmelden: whenPresent(date),
  einddatumAanmelden: whenPresent(date),
  closingDate: whenPresent(date),
  opleverdatum: whenPresent(date),
  aantalEenheden: number,

  cities: list(readPlace),
  quarters: list(record({ plaatsId: number })),
  postcodes: list(),
  dwellingTypes: list(),
  woningsoort: list(readWoningsoort),
  energyLabels: list(readEnergyLabel),
  sleepingrooms: list(readSleepingRoom),
  minimumArea: number,
  maximumArea: number,
  minimumTotalRent: number,
  maximumTotalRent: number,

  pictures: list(),
  floorplans: list(),
  videos: list(),
  specifiekeVoorzieningen: readToegankelijkheid,
  toegankelijkheid: readToegankelijkheid,

  minimumIncome: number,
  maximumIncome: number,
  minimumAge: number,
  maximumAge: number,
  minimumHouseholdSize: number,
  maximumHouseholdSize: number,
  inwonendeKinderenMinimum: number,
  inwonendeKinderenMaximum: number,
});

/**
 * objectType comes after the spread, so it replaces anything sent under that name. isProjectAanbod
 * can then recognise each mapped project.
 */
export const mapProjectOffer = (sent: unknown): ProjectOffer => ({
  ...readProject(sent),
  objectType: PROJECT_AANBOD_OBJECT_TYPE,
});

/**
 * Coordinates are converted to numbers here for the map, as the full mappers do for their adverts.
 */
const readLocatie = record<Locatie>({ id: number, latitude: number, longitude: number });

/**
 * Builds the reader for one page: the items go through the given reader and the counts become
 * numbers. readItem may answer null to refuse an item, while data is typed without null. The
 * counts are read as sent, so they are not lowered for refused items.
 */
const readAanbod = <Item>(readItem: Reader<Item | null>) =>
  record<AanbodResponse<Item>>({
    data: list(readItem),
    _metadata: record({ total_count: number, total_search_count: number, page: number, page_count: number }),
  });

/** A project has a list of its own, and what is new to the app would open the dwelling that has its number. */
const byObjectType =
  <Item>(readOffer: Reader<Item>, readVerzamelAdvertentie: Reader<Item>): Reader<Item | null> =>
  (sent) => {
    // Partial, because objectType can be missing; the line below takes such an item for a
    // dwelling. sent itself has to be an object, or taking the field from it throws.
    const { objectType } = sent as Partial<Listed>;
    if (objectType === VERZAMEL_ADVERTENTIE_OBJECT_TYPE) return readVerzamelAdvertentie(sent);
    // 'object' and a missing type go to readOffer. 'projectaanbod', or a kind that the app does
    // not know, gives null.
    return !objectType || objectType === GEWONE_ADVERTENTIE_OBJECT_TYPE ? readOffer(sent) : null;
  };

/**
 * Reads a page in which dwellings and collective adverts are mixed, each with its own mapper.
 */
export const mapActueelAanbodResponse = readAanbod(
  byObjectType<Advertentie>(mapOffer, mapVerzamelAdvertentie),
);

/**
 * Has no check on objectType: each item is read as a dwelling, so it suits a response that holds
 * nothing else.
 */
export const mapOffersResponse = readAanbod(mapOffer);

/**
 * For the list of projects, where mapProjectOffer gives each item its objectType.
 */
export const mapProjectOffersResponse = readAanbod(mapProjectOffer);

/**
 * Both kinds have the same few fields on the map, so one reader serves twice. Going through
 * byObjectType still matters, as it turns away the other kinds.
 */
export const mapLocatiesResponse = readAanbod(byObjectType(readLocatie, readLocatie));
