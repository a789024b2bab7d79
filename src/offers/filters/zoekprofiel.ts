/*
 * Translates between the search profile of the back end, which is made of ids, and the form the
 * filters use, which holds the options themselves. Reading looks up each id in the configurations,
 * and sorts out categories, places and rent, which are stored differently from how they are
 * chosen. Writing reverses that, either for the saved profile itself or with the filters in force
 * laid over it. The comparison with the saved profile rests on writing: it turns both sides into
 * ids first.
 */
import type { LocatieOption, Zoekprofiel } from '@/housing/records/zoekprofiel';
import type { FilterConfigurations, RentBounds } from './filterConfigurations';
import { FilterService } from './filterService';
import type { ExtraCategory, FilterLists, FilterState, RentBound } from './filterState';
import { getLocationFilterModel } from './locationFilterModel';

/**
 * Fields that are copied as they are in both directions.
 */
type Unchanged = 'id' | 'zoekendeId' | 'wilTipberichtOntvangen' | 'zoektNaarHuren' | 'zoektNaarKopen';

/** The saved search profile with its choices as the filters have them. */
export interface AppZoekprofiel
  extends Pick<Zoekprofiel, Unchanged | 'koopprijsVan' | 'koopprijsTot'>,
    Required<FilterLists> {
  additionalCategories: ExtraCategory[];
}

interface Identified {
  id: number;
}

const idsOf = (options: Identified[]) => options.map(({ id }) => id);

/** The chosen options; one that is no longer offered is gone. */
const findOptions = <Option extends Identified>(ids: number[] | null | undefined, options: Option[]) =>
  (ids ?? []).flatMap((id) => options.find((option) => option.id === id) ?? []);

/** Whether types of a kind are chosen. All of them together are its category, and no choice of types. */
const handleWoningTypeCategory = (ids: number[], { options }: { options: Identified[] }) => {
  const kind = idsOf(options);
  // With parking types 20 and 21, the ids 1, 20 and 21 become just 1, with the category present.
  // The ids 1 and 21 stay as they are, and the category is present too.
  const isComplete = kind.every((id) => ids.includes(id));
  return {
    ids: isComplete ? ids.filter((id) => !kind.includes(id)) : ids,
    isPresent: kind.some((id) => ids.includes(id)),
  };
};

/** A place is saved together with all it lies in. This finds the places that were chosen. */
const findLocaties = (profiel: Zoekprofiel, options: LocatieOption[]) => {
  const model = getLocationFilterModel(options);
  const find = (ids: number[] = [], type: LocatieOption['type']) =>
    ids.flatMap((id) => model.find(id, type) ?? []);
  // Holds the option objects themselves, as the children are looked up in it by identity. Ids that
  // are no longer offered are dropped.
  const found = new Set([
    ...find(profiel.regioIds, 'regio'),
    ...find(profiel.gemeenteIds, 'gemeente'),
    ...find(profiel.plaatsIds, 'plaats'),
    ...find(profiel.wijkIds, 'wijk'),
    ...find(profiel.buurtIds, 'buurt'),
  ]);
  // A place counts when none of its children were saved, or when all of them were chosen. Suppose
  // district 11 is saved with place 100, which has another district: only the district counts.
  // District 1010 is the only one in place 101, so both count.
  const isChosen = (locatie: LocatieOption): boolean =>
    found.has(locatie) &&
    (!locatie.children.some((child) => found.has(child)) || locatie.children.every(isChosen));
  return [...found].filter(isChosen);
};

const findHuurprijs = ({ kaleHuurVan, kaleHuurTot }: Zoekprofiel, { min, max }: RentBounds): RentBound[] => {
  // Null, 0 and the text '0.00' all mean that this end is not set.
  const isSet = (amount: Zoekprofiel['kaleHuurVan']) => Number(amount) > 0;
  if (!isSet(kaleHuurVan) && !isSet(kaleHuurTot)) return [];
  // The ends differ on zero. A lower rent of 0 is kept, so 0 and 800 stay 0 and 800, and only null
  // falls back to the minimum. An upper rent of 0 would allow nothing, so it becomes the maximum:
  // 500 and 0 with a maximum of 1500 read as 500 and 1500.
  return [
    { id: 0, naam: kaleHuurVan ?? min ?? '' },
    { id: 1, naam: (isSet(kaleHuurTot) ? kaleHuurTot : max) ?? '' },
  ];
};

export const mapApiZoekprofielToApp = (
  profiel: Zoekprofiel,
  configurations: FilterConfigurations,
): AppZoekprofiel => {
  const { dwellingTypes, parkingStorageTypes, officeSpaceTypes } = configurations;
  const parking = handleWoningTypeCategory(profiel.woningTypeIds ?? [], parkingStorageTypes);
  // Continues with the ids that parking left over, so a complete kind of either sort is gone from
  // office.ids.
  const office = handleWoningTypeCategory(parking.ids, officeSpaceTypes);
  const woningTypes = [dwellingTypes, parkingStorageTypes, officeSpaceTypes].flatMap(
    ({ options }) => options,
  );

  return {
    id: profiel.id,
    zoekendeId: profiel.zoekendeId,
    wilTipberichtOntvangen: profiel.wilTipberichtOntvangen,
    zoektNaarHuren: profiel.zoektNaarHuren,
    zoektNaarKopen: profiel.zoektNaarKopen,
    koopprijsVan: profiel.koopprijsVan,
    koopprijsTot: profiel.koopprijsTot,
    additionalCategories: [
      ...(parking.isPresent ? ['parkingStorage' as const] : []),
      ...(office.isPresent ? ['officeSpace' as const] : []),
    ],
    huurprijs: findHuurprijs(profiel, configurations.huurprijs.config),
    woningTypes: findOptions(office.ids, woningTypes),
    doelgroepen: findOptions(profiel.doelgroepIds, configurations.doelgroepen.options),
    modelCategorieen: findOptions(profiel.modelCategorieIds, configurations.modelCategorieen.options),
    slaapkamers: findOptions(profiel.slaapkamerIds, configurations.slaapkamers.options),
    woningsoorten: findOptions(profiel.woningsoortIds, configurations.woningsoorten.options),
    nieuwbouw: findOptions(profiel.nieuwbouw, configurations.nieuwbouw.options),
    locaties: findLocaties(profiel, configurations.locaties.options),
  };
};

/** A whole number of euros; null when the rent is not limited. */
const getKaleHuurValue = (huurprijs: RentBound[], index: 0 | 1, { min, max }: RentBounds) => {
  // An empty list is the only form of no limit, and makes both ends null.
  if (huurprijs.length === 0) return null;
  const amount = huurprijs[index]?.naam ?? (index ? max : min);
  // Cuts off cents, so '800.50' becomes 800. Text that doesn't begin with a number gives null.
  const euros = Number.parseInt(String(amount), 10);
  return Number.isNaN(euros) ? null : euros;
};

const toLocatieIds = (locaties: LocatieOption[], options: LocatieOption[]) => {
  const model = getLocationFilterModel(options);
  // Adds everything a place lies in. Two districts of one place bring the same parents twice,
  // which the sets below reduce to one.
  const places = locaties.flatMap((locatie) => [locatie, ...model.getAllParentsOfLocatie(locatie)]);
  const idsOfType = (type: LocatieOption['type']) => [
    ...new Set(idsOf(places.filter((place) => place.type === type))),
  ];
  return {
    regioIds: idsOfType('regio'),
    gemeenteIds: idsOfType('gemeente'),
    plaatsIds: idsOfType('plaats'),
    wijkIds: idsOfType('wijk'),
    buurtIds: idsOfType('buurt'),
  };
};

/**
 * Takes the categories apart from the profile, as they stand beside the lists in the filter state.
 * They are set after the spread and so win over those of the profile. They also help decide which
 * type ids are sent.
 */
export const mapAppZoekprofielToApi = (
  {
    locaties,
    huurprijs,
    nieuwbouw,
    woningTypes,
    doelgroepen,
    modelCategorieen,
    slaapkamers,
    woningsoorten,
    ...profiel
  }: AppZoekprofiel,
  { additionalCategories }: Pick<FilterState, 'additionalCategories'>,
  configurations: FilterConfigurations,
): Zoekprofiel => {
  const { config } = configurations.huurprijs;
  return {
    ...profiel,
    additionalCategories,
    kaleHuurVan: getKaleHuurValue(huurprijs, 0, config),
    kaleHuurTot: getKaleHuurValue(huurprijs, 1, config),
    ...toLocatieIds(locaties, configurations.locaties.options),
    nieuwbouw: nieuwbouw.length ? idsOf(nieuwbouw) : null,
    doelgroepIds: idsOf(doelgroepen),
    modelCategorieIds: idsOf(modelCategorieen),
    slaapkamerIds: idsOf(slaapkamers),
    woningsoortIds: idsOf(woningsoorten),
    woningTypeIds: idsOf(
      FilterService.getWoningTypesForApi(woningTypes, { additionalCategories }, configurations),
    ),
  };
};

/** The saved profile with the filters in force in place of its own choices. */
export const formatCurrentFilterToZoekprofiel = (
  saved: AppZoekprofiel,
  filterState: FilterState,
  configurations: FilterConfigurations,
) => mapAppZoekprofielToApi({ ...saved, ...filterState.lists }, filterState, configurations);

/**
 * Picks the lists only. The categories are not among them and have to be applied separately.
 */
export const getFilterStateListsFromZoekprofiel = ({
  woningTypes,
  doelgroepen,
  modelCategorieen,
  slaapkamers,
  woningsoorten,
  nieuwbouw,
  locaties,
  huurprijs,
}: AppZoekprofiel): FilterLists => ({
  woningTypes,
  doelgroepen,
  modelCategorieen,
  slaapkamers,
  woningsoorten,
  nieuwbouw,
  locaties,
  huurprijs,
});

/**
 * The order is fixed, because two results are compared position by position. Each rent is wrapped
 * in an array to fit in with the lists. Categories are not listed themselves and count only
 * through woningTypeIds; purchase prices are not compared.
 */
const choicesOf = ({ kaleHuurVan, kaleHuurTot, ...profiel }: Zoekprofiel) => [
  [kaleHuurVan],
  [kaleHuurTot],
  profiel.regioIds,
  profiel.gemeenteIds,
  profiel.plaatsIds,
  profiel.wijkIds,
  profiel.buurtIds,
  profiel.nieuwbouw,
  profiel.doelgroepIds,
  profiel.modelCategorieIds,
  profiel.slaapkamerIds,
  profiel.woningsoortIds,
  profiel.woningTypeIds,
];

/**
 * Sorts copies, so the profiles keep their order. Elements are compared as text, which makes 450
 * and '450' equal.
 */
const haveArraysSameElements = (a: unknown[], b: unknown[]) =>
  a.length === b.length && [...a].sort().join() === [...b].sort().join();

/**
 * Whether saving the filters would change the profile. Comparing the choices themselves would find
 * differences right after saving: all types of a kind, say, come back as its category.
 */
export const areDifferentFromSaved = (
  saved: AppZoekprofiel,
  filterState: FilterState,
  configurations: FilterConfigurations,
) => {
  const current = choicesOf(formatCurrentFilterToZoekprofiel(saved, filterState, configurations));
  // Writes the saved profile with the same mapping as the filters, so that both sides have their
  // rents rounded and their categories spelled out alike. A missing list counts as an empty one.
  return choicesOf(mapAppZoekprofielToApi(saved, saved, configurations)).some(
    (choices, index) => !haveArraysSameElements(choices ?? [], current[index] ?? []),
  );
};
