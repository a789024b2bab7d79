import type { DwellingTypeCategorie } from './advertentie';

/** What a home seeker looks for, as the back end keeps it. A stored profile may lack members. */
export interface Zoekprofiel {
  /** Absent until a profile has been saved. */
  id?: number;
  zoekendeId: number;
  wilTipberichtOntvangen?: boolean;
  zoektNaarHuren?: boolean;
  zoektNaarKopen?: boolean;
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
  hidden?: boolean;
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
  modelCategorieen?: FilterOption[];
  doelgroepen?: FilterOption[];
  woningsoorten?: FilterOption[];
  slaapkamers?: FilterOption[];
  woningTypes?: (FilterOption & { categorie: DwellingTypeCategorie })[];
  locaties?: LocatieOption[];
}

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
