import { list, mapBoolean, number, type Reader, record, whenPresent } from '@/app/request/conversion';
import type { DwellingTypeCategorie } from './advertentie';

/** What a home seeker looks for, as the back end keeps it. A stored profile may lack members. */
export interface Zoekprofiel {
  /** Absent until a profile has been saved. */
  id?: number;
  zoekendeId: number;
  wilTipberichtOntvangen?: boolean | null;
  zoektNaarHuren?: boolean | null;
  zoektNaarKopen?: boolean | null;
  kaleHuurVan?: number | null;
  kaleHuurTot?: number | null;
  koopprijsVan?: number | null;
  koopprijsTot?: number | null;
  regioIds?: number[];
  gemeenteIds?: number[];
  plaatsIds?: number[];
  wijkIds?: number[];
  buurtIds?: number[];
  /** 0 for existing buildings, 1 for new ones. */
  nieuwbouw?: number[] | null;
  doelgroepIds?: number[];
  modelCategorieIds?: number[];
  slaapkamerIds?: number[];
  woningsoortIds?: number[];
  woningTypeIds?: number[];
  /** Written only: the kinds of accommodation beside dwellings. */
  additionalCategories?: string[];
}

/** A choice of a list in the search profile. */
export interface FilterOption {
  id: number;
  naam: string;
  code?: string;
  icon?: string | null;
  hidden?: boolean | null;
}

/** A place to search in. An id is unique among places of its type only. */
export interface LocatieOption {
  id: number;
  type: 'regio' | 'gemeente' | 'plaats' | 'wijk' | 'buurt';
  naam: string;
  children: LocatieOption[];
}

export interface ZoekprofielOptions {
  nieuwbouwActief: boolean;
  huurprijsActief: boolean;
  modelCategorieen: FilterOption[];
  doelgroepen: FilterOption[];
  woningsoorten: FilterOption[];
  slaapkamers: FilterOption[];
  woningTypes: (FilterOption & { categorie: DwellingTypeCategorie })[];
  locaties: LocatieOption[];
}

const readIds = list(number);

export const mapZoekprofiel = record<Zoekprofiel>({
  id: (id) => number(id) || undefined,
  zoekendeId: number,
  wilTipberichtOntvangen: whenPresent(mapBoolean),
  zoektNaarHuren: whenPresent(mapBoolean),
  zoektNaarKopen: whenPresent(mapBoolean),
  kaleHuurVan: number,
  kaleHuurTot: number,
  koopprijsVan: number,
  koopprijsTot: number,
  regioIds: readIds,
  gemeenteIds: readIds,
  plaatsIds: readIds,
  wijkIds: readIds,
  buurtIds: readIds,
  nieuwbouw: readIds,
  doelgroepIds: readIds,
  modelCategorieIds: readIds,
  slaapkamerIds: readIds,
  woningsoortIds: readIds,
  woningTypeIds: readIds,
  additionalCategories: list(),
});

const readOptions = list(record<FilterOption>({ id: number, hidden: whenPresent(mapBoolean) }));

const readLocaties: Reader<LocatieOption[]> = list(
  record<LocatieOption>({ id: number, children: (sent) => readLocaties(sent) }),
);

export const mapZoekprofielOptions = record<ZoekprofielOptions>({
  nieuwbouwActief: mapBoolean,
  huurprijsActief: mapBoolean,
  modelCategorieen: readOptions,
  doelgroepen: readOptions,
  woningsoorten: readOptions,
  slaapkamers: readOptions,
  woningTypes: readOptions as Reader<ZoekprofielOptions['woningTypes']>,
  locaties: readLocaties,
});

/** The back end takes some members under other names than it gives them. */
export const toZoekprofielWrite = ({
  zoektNaarKopen,
  modelCategorieIds,
  kaleHuurVan,
  kaleHuurTot,
  ...profiel
}: Omit<Zoekprofiel, 'id' | 'zoekendeId'>) => ({
  ...profiel,
  zoektNaarHuren: true,
  wilTipberichtOntvangen: true,
  zoektNaarKoop: zoektNaarKopen,
  toewijzingModelCategorieIds: modelCategorieIds,
  minimaleHuurprijs: kaleHuurVan,
  maximaleHuurprijs: kaleHuurTot,
});
