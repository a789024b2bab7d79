import { booleanOrNull, dateWhenPresent, readFlags, type Sent } from './conversion';

export enum DwellingTypeCategorie {
  WONING = 'woning',
  VOOR_VOERTUIG = 'voorVoertuig',
  BEDRIJFSRUIMTE = 'bedrijfsruimte',
  PROJECT_AANBOD = 'projectaanbod',
}

/** Whether an allocation model shows how many people reacted. */
export enum ModelAantalReactiesTonen {
  NEE = 0,
  JA = 1,
  ZONDER_WEIGERINGEN = 2,
}

export enum ModelCategorieCode {
  RANDOM = 'random',
  REACTIEDATUM = 'reactiedatum',
  INSCHRIJFDUUR = 'inschrijfduur',
}

export const GEWONE_ADVERTENTIE_OBJECT_TYPE = 'object';
export const VERZAMEL_ADVERTENTIE_OBJECT_TYPE = 'verzameladvertentie';
export const PROJECT_AANBOD_OBJECT_TYPE = 'projectaanbod';

/** What the offer search lists for projects; these have a list of their own. */
const LISTED_PROJECT_OBJECT_TYPE = 'project';

/** The services spell it in two ways. */
interface Localized {
  localizedName: string;
}
interface Gelokaliseerd {
  localizedNaam: string;
}

export interface Place {
  id: number;
  name: string;
}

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
  icon: string;
}

/** The model by which a dwelling is allocated. */
export interface Model {
  id?: number;
  code?: string;
  categorie?: { code: ModelCategorieCode };
  modelCategorie?: { id?: number; code: ModelCategorieCode; icon?: string | null; toonOpWebsite: boolean };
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
  nietPassendheidsRedenen?: string[];
  aangepasteNettoHuurprijs?: number | null;
  aangepasteTotaleHuurprijs?: number | null;
  rechtOpHuurprijsverlaging?: boolean;
  openExterneLink?: boolean;
}

export interface Beleidsregel {
  code: string;
  parametersAsText?: Record<string, string[]>;
}

/** The advert of one dwelling. In its numbers 0 means that nothing is known or asked. */
export interface Offer {
  id: number;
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

  pictures?: Picture[] | null;
  floorplans?: Picture[] | null;
  videos?: Video[] | null;

  dwellingType: DwellingType;
  woningsoort?: Woningsoort | null;
  doelgroepen?: ({ id: number; code: string; icon?: string | null } & Gelokaliseerd)[] | null;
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
  servicecomponentenBinnenServicekosten?: Gelokaliseerd[] | null;
  servicecomponentenBuitenServicekosten?: Gelokaliseerd[] | null;
  /** Null when nothing is told about it. */
  huurtoeslagMogelijk?: boolean | null;
  huurtoeslagVoorwaarde?: ({ id?: number } & Gelokaliseerd) | null;
  isVrijeSectorWoning?: boolean;
  eenmaligeKosten?: number | null;
  eenmaligeKostenSpecificatie?: { localizedLabel: string }[] | null;
  typeContract?: Localized | null;
  showEnergyCosts: boolean;
  energyCosts?: { bedrag: number }[] | null;
  flexibelHurenActief: boolean;

  /** An amount as text; present for a dwelling for sale. */
  sellingPrice?: string | null;
  koopvoorwaarden?: Gelokaliseerd | null;
  Koopkorting?: Localized | null;
  KoopprijsType?: Localized | null;
  Koopproducten?: ({ url?: string | null } & Localized) | null;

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
  toegankelijkheid?: Toegankelijkheid[] | null;
  specifiekeVoorzieningen?: Toegankelijkheid[] | null;

  /** Whether the rent has to fit the income by a table. */
  huurinkomenstabelGebruiken: boolean;
  relatieHuurInkomenRegels?: { inkomenformVerplicht: boolean }[] | null;
  minimumIncome?: number | null;
  maximumIncome?: number | null;
  minimumAge?: number | null;
  maximumAge?: number | null;
  minimumHouseholdSize?: number | null;
  maximumHouseholdSize?: number | null;
  inwonendeKinderenMinimum?: number | null;
  inwonendeKinderenMaximum?: number | null;

  reactieBeleidsregels?: Beleidsregel[] | null;
  sorteringBeleidsregels?: Beleidsregel[] | null;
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

  pictures?: Picture[] | null;
  floorplans?: Picture[] | null;
  videos?: Video[] | null;
  specifiekeVoorzieningen?: Toegankelijkheid[] | null;
  websiteTekst?: string | null;
  actionLabel?: { localizedLabel: string } | null;
  actielabelToelichting?: string | null;

  inkomenMin?: number | null;
  inkomenMax?: number | null;
  leeftijdMin?: number | null;
  leeftijdMax?: number | null;
  huishoudgrootteMin?: number | null;
  huishoudgrootteMax?: number | null;
  inwonendeKinderenMin?: number | null;
  inwonendeKinderenMax?: number | null;
}

export type Advertentie = Offer | VerzamelAdvertentie;

/** A building project that takes registrations. */
export interface ProjectOffer {
  id: number;
  objectType: typeof PROJECT_AANBOD_OBJECT_TYPE;
  naam: string;
  newlyBuild: boolean;
  publicationDate?: Date | null;
  startdatumAanmelden?: Date | null;
  einddatumAanmelden?: Date | null;
  closingDate?: Date | null;
  opleverdatum?: Date | null;
  aantalEenheden?: number | null;

  cities?: Place[] | null;
  quarters?: { plaatsId: number; name: string }[] | null;
  postcodes?: { postcode: string }[] | null;
  dwellingTypes?: ({ categorie: DwellingTypeCategorie } & Localized)[] | null;
  woningsoort?: Woningsoort[] | null;
  energyLabels?: EnergyLabel[] | null;
  sleepingrooms?: SleepingRoom[] | null;
  minimumArea?: number | null;
  maximumArea?: number | null;
  minimumTotalRent?: number | null;
  maximumTotalRent?: number | null;
  sellingPrice?: string | null;

  websiteTekst?: string | null;
  pictures?: Picture[] | null;
  floorplans?: Picture[] | null;
  videos?: Video[] | null;
  specifiekeVoorzieningen?: Toegankelijkheid[] | null;
  toegankelijkheid?: Toegankelijkheid[] | null;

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

interface Listed {
  objectType: string;
}

/** A collective advert can share its number with a dwelling. */
export const keyOfAdvert = ({ objectType, id }: Listed & { id: number }) => `${objectType} ${id}`;

export const isGewoneAdvertentie = (item: Listed): item is Offer =>
  item.objectType === GEWONE_ADVERTENTIE_OBJECT_TYPE;

export const isVerzamelAdvertentie = (item: Listed): item is VerzamelAdvertentie =>
  item.objectType === VERZAMEL_ADVERTENTIE_OBJECT_TYPE;

export const isVerzamelAdvertentieLocatie = ({ objectType }: Pick<Locatie, 'objectType'>) =>
  objectType === VERZAMEL_ADVERTENTIE_OBJECT_TYPE;

export const isProjectAanbod = (item: Listed): item is ProjectOffer =>
  item.objectType === PROJECT_AANBOD_OBJECT_TYPE;

const mapModel = (model: Sent<Model> | null | undefined): Model => ({
  ...readFlags(
    model,
    'slaagkansTonen',
    'einddatumTonen',
    'motiverenBijReagerenActief',
    'motiverenBijReagerenVerplicht',
    'advertentieSluitenNaEersteReactie',
  ),
  aantalReactiesTonen: Number(model?.aantalReactiesTonen ?? Number.NaN),
  modelCategorie: model?.modelCategorie && readFlags(model.modelCategorie, 'toonOpWebsite'),
});

const mapReactionData = (reactionData: Sent<ReactionData>): ReactionData =>
  readFlags(reactionData, 'isPassend', 'kanReageren', 'rechtOpHuurprijsverlaging', 'openExterneLink');

const mapWoningsoort = (woningsoort: Sent<Woningsoort>): Woningsoort =>
  readFlags(woningsoort, 'isZelfstandig');

export const mapOffer = (offer: Sent<Offer>): Offer => ({
  ...readFlags(
    offer,
    'isGepubliceerd',
    'isWoningruil',
    'isExtraAanbod',
    'isHaastrijWoning',
    'isExternModelType',
    'isVrijeSectorWoning',
    'showEnergyCosts',
    'flexibelHurenActief',
    'tuin',
    'balcony',
    'storageRoom',
    'newlyBuild',
    'zonnepanelen',
    'gaslozeWoning',
    'nulOpDeMeterWoning',
    'huurinkomenstabelGebruiken',
    'voorrangGezinnenKinderen',
    'voorrangKernbinding',
    'voorrangAlleUrgenties',
    'extraInschrijfduurUitgeschakeld',
  ),
  woningsoort: offer.woningsoort && mapWoningsoort(offer.woningsoort),
  model: mapModel(offer.model),
  corporation: readFlags(offer.corporation, 'huurtoeslagTonen'),
  reactionData: mapReactionData(offer.reactionData),
  huurtoeslagMogelijk: booleanOrNull(offer.huurtoeslagMogelijk),
  relatieHuurInkomenRegels: offer.relatieHuurInkomenRegels?.map((rule) =>
    readFlags(rule, 'inkomenformVerplicht'),
  ),
  availableFromDate: dateWhenPresent(offer.availableFromDate),
  publicationDate: dateWhenPresent(offer.publicationDate),
  closingDate: dateWhenPresent(offer.closingDate),
});

export const mapVerzamelAdvertentie = (advertentie: Sent<VerzamelAdvertentie>): VerzamelAdvertentie => ({
  ...readFlags(advertentie, 'isWoningruil', 'isExtraAanbod', 'newlyBuild'),
  reactionData: mapReactionData(advertentie.reactionData),
  publicationDate: dateWhenPresent(advertentie.publicationDate),
  closingDate: dateWhenPresent(advertentie.closingDate),
});

export const mapProjectOffer = (project: Omit<Sent<ProjectOffer>, 'objectType'>): ProjectOffer => ({
  ...readFlags(project, 'newlyBuild'),
  objectType: PROJECT_AANBOD_OBJECT_TYPE,
  woningsoort: project.woningsoort?.map(mapWoningsoort),
  opleverdatum: dateWhenPresent(project.opleverdatum),
  publicationDate: dateWhenPresent(project.publicationDate),
  startdatumAanmelden: dateWhenPresent(project.startdatumAanmelden),
  einddatumAanmelden: dateWhenPresent(project.einddatumAanmelden),
  closingDate: dateWhenPresent(project.closingDate),
});

type ListedItem = Sent<Offer> | Sent<VerzamelAdvertentie> | { objectType: typeof LISTED_PROJECT_OBJECT_TYPE };

const mapAdvertentie = (item: ListedItem): Advertentie[] => {
  switch (item.objectType) {
    case LISTED_PROJECT_OBJECT_TYPE:
      return [];
    case VERZAMEL_ADVERTENTIE_OBJECT_TYPE:
      return [mapVerzamelAdvertentie(item)];
    default:
      return [mapOffer(item)];
  }
};

export const mapActueelAanbodResponse = (
  response: AanbodResponse<ListedItem>,
): AanbodResponse<Advertentie> => ({ ...response, data: response.data.flatMap(mapAdvertentie) });

export const mapOffersResponse = (response: AanbodResponse<Sent<Offer>>): AanbodResponse<Offer> => ({
  ...response,
  data: response.data.map(mapOffer),
});

export const mapProjectOffersResponse = (
  response: AanbodResponse<Omit<Sent<ProjectOffer>, 'objectType'>>,
): AanbodResponse<ProjectOffer> => ({ ...response, data: response.data.map(mapProjectOffer) });
