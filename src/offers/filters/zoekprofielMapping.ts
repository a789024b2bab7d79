/*
 * Translates a search profile between the ids the back end keeps and the choices the filters show,
 * and tells whether the two still agree. Reading looks ids up in the configurations and drops
 * those without an option; writing adds what the filters leave implicit, such as the places around
 * a chosen one or the types behind a category. A round trip can therefore change the form of a
 * choice without changing its meaning. For that reason filters are first written and read again by
 * readAsSaved before areDifferentFromSaved compares them. Nothing here holds state.
 */
import type { LocatieOption, Zoekprofiel, ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import { choiceFilters, filterDefinitions, filterEntries } from './filterDefinitions';
import { getWoningTypesForApi } from './filterQuery';
import { LocationFilterModel } from './locationFilterModel';
import type {
  Choice,
  ExtraCategory,
  FilterConfiguration,
  FilterConfigurations,
  FilterListName,
  FilterLists,
  FilterState,
  RentBounds,
} from './model';

/** What a profile holds besides the filters. */
type KeptFields = Pick<
  Zoekprofiel,
  | 'id'
  | 'zoekendeId'
  | 'wilTipberichtOntvangen'
  | 'zoektNaarHuren'
  | 'zoektNaarKopen'
  | 'koopprijsVan'
  | 'koopprijsTot'
>;

/** What the home seeker looks for, in the form of the filters. */
export interface AppZoekprofiel extends FilterLists, KeptFields {
  /**
   * Derived from the type ids on reading, and turned into type ids again on writing.
   */
  additionalCategories: ExtraCategory[];
  /**
   * Empty without a rent, otherwise two entries: id 0 for the lower end and id 1 for the upper.
   */
  huurprijs: Choice[];
  /**
   * Without the places that are stored merely because they surround a chosen one.
   */
  locaties: LocatieOption[];
}

/**
 * Ties each type of place to its field in the profile, from large to small. Reading and writing
 * both go through this table, so a new level has to be added just once.
 */
const locationFields = [
  ['regio', 'regioIds'],
  ['gemeente', 'gemeenteIds'],
  ['plaats', 'plaatsIds'],
  ['wijk', 'wijkIds'],
  ['buurt', 'buurtIds'],
] as const satisfies [LocatieOption['type'], keyof Zoekprofiel][];

/**
 * Keeps the order of the ids, not that of the options. An id without an option vanishes, so the
 * next save no longer holds it.
 */
const withIds = (ids: number[], options: Choice[]) =>
  ids.flatMap((id) => options.find((option) => option.id === id) ?? []);

/** Whether types of one kind are among the ids. A complete kind can be dropped: it stands for itself. */
const handleWoningTypeCategory = (ids: number[], { options }: FilterConfiguration, dropComplete: boolean) => {
  // With options 20 and 21, the ids 1, 20, 21 are complete and leave 1 when dropped. The ids 1, 20
  // are not complete and stay as they are, though the kind is present.
  const present = options.filter(({ id }) => ids.includes(id));
  const isComplete = present.length === options.length;
  return {
    ids: dropComplete && isComplete ? ids.filter((id) => !options.some((option) => option.id === id)) : ids,
    isPresent: present.length > 0,
  };
};

const readWoningTypes = (
  ids: number[],
  { dwellingTypes, parkingStorageTypes, officeSpaceTypes }: FilterConfigurations,
) => {
  const parking = handleWoningTypeCategory(ids, parkingStorageTypes, true);
  // Goes on with what parking left over, so that both complete kinds are gone from the final ids.
  const office = handleWoningTypeCategory(parking.ids, officeSpaceTypes, true);
  const categories: ExtraCategory[] = [];
  if (parking.isPresent) categories.push('parkingStorage');
  if (office.isPresent) categories.push('officeSpace');
  const options = [...dwellingTypes.options, ...parkingStorageTypes.options, ...officeSpaceTypes.options];
  // A partly chosen kind shows up twice: as a category and by its separate types. With 20 but not
  // 21, parkingStorage is set and type 20 stays in the list.
  return { woningTypes: withIds(office.ids, options), categories };
};

/** A profile is kept with the places around the chosen ones; these are not choices of their own. */
const readLocaties = (profiel: Zoekprofiel, tree: LocationFilterModel) => {
  // The id is looked up together with its type, and places the tree does not know are skipped.
  const found = locationFields.flatMap(([type, field]) =>
    (profiel[field] ?? []).flatMap((id) => tree.find(id, type) ?? []),
  );
  const isFound = (place: LocatieOption) => found.some((other) => tree.doLocatiesMatch(place, other));
  // A found place is chosen if none of its children were found, or if all of them are chosen
  // themselves. Place 1 with district 345 and another that is not stored is just surroundings;
  // place 3 with its only district 347 counts too. It looks one level down at a time, so it relies
  // on the levels in between being stored, as writeLocaties does.
  const isChosen = (place: LocatieOption): boolean =>
    isFound(place) && (!place.children.some(isFound) || place.children.every(isChosen));
  return found.filter(isChosen);
};

/**
 * A lower rent of 0 is kept, since ?? replaces only null and undefined. With bounds up to 1500,
 * the rents 500 and null give 500 and 1500; with neither rent set, or both 0, the list is empty.
 */
const readHuurprijs = ({ kaleHuurVan, kaleHuurTot }: Zoekprofiel, { min, max }: RentBounds = {}): Choice[] =>
  kaleHuurVan || kaleHuurTot
    ? [
        { id: 0, naam: kaleHuurVan ?? min ?? '' },
        // No home costs nothing: without an upper bound the back end can say 0.
        { id: 1, naam: kaleHuurTot || (max ?? '') },
      ]
    : [];

/**
 * Copies field by field, because callers pass whole profiles whose other fields would otherwise
 * slip through unmapped.
 */
const getKeptFields = (profiel: KeptFields): KeptFields => ({
  id: profiel.id,
  zoekendeId: profiel.zoekendeId,
  wilTipberichtOntvangen: profiel.wilTipberichtOntvangen,
  zoektNaarHuren: profiel.zoektNaarHuren,
  zoektNaarKopen: profiel.zoektNaarKopen,
  koopprijsVan: profiel.koopprijsVan,
  koopprijsTot: profiel.koopprijsTot,
});

export const mapApiZoekprofielToApp = (
  profiel: Zoekprofiel,
  configurations: FilterConfigurations,
): AppZoekprofiel => {
  const { woningTypes, categories } = readWoningTypes(profiel.woningTypeIds ?? [], configurations);
  const choices = choiceFilters.map((name) => {
    // A field the profile lacks reads as an empty list, not as a missing one.
    const ids = profiel[filterDefinitions[name].profileField] ?? [];
    return [name, withIds(ids, configurations[name].options)] as const;
  });
  return {
    ...getKeptFields(profiel),
    additionalCategories: categories,
    huurprijs: readHuurprijs(profiel, configurations.huurprijs.config),
    woningTypes,
    ...Object.fromEntries(choices),
    locaties: readLocaties(profiel, new LocationFilterModel(configurations.locaties.options)),
  };
};

const idsOf = (list: { id: number }[] = []) => list.map(({ id }) => id);

/**
 * Every field is written, if need be as an empty list, so a place that is no longer chosen does
 * not linger. The Set is for parents shared by several choices: two districts of one place would
 * otherwise list that place twice.
 */
const writeLocaties = (chosen: LocatieOption[], tree: LocationFilterModel) => {
  const places = chosen.flatMap((place) => [place, ...tree.getAllParentsOfLocatie(place)]);
  return Object.fromEntries(
    locationFields.map(([type, field]) => [
      field,
      [...new Set(idsOf(places.filter((place) => place.type === type)))],
    ]),
  );
};

/** One end of the chosen rents, in whole euros. */
const getKaleHuurValue = (chosen: Choice[], end: 0 | 1, { min, max }: RentBounds = {}) => {
  // No rent chosen is stored as null. The bounds fill in just for an end left blank while the list
  // itself has entries.
  if (chosen.length === 0) return null;
  // Cuts off cents instead of rounding: '800.50' gives 800. Blank text gives NaN and so falls back
  // to the bound.
  const amount = Number.parseInt(String(chosen[end]?.naam ?? ''), 10);
  return Number.isNaN(amount) ? ((end === 0 ? min : max) ?? null) : amount;
};

export const mapAppZoekprofielToApi = (
  profiel: AppZoekprofiel,
  filters: Pick<FilterState, 'additionalCategories'>,
  configurations: FilterConfigurations,
): Zoekprofiel => {
  const { config } = configurations.huurprijs;
  // A list that is missing is written as an empty one.
  const choices = choiceFilters.map((name) => [filterDefinitions[name].profileField, idsOf(profiel[name])]);
  // The order matters for nieuwbouw: it follows the spread choices so that null wins over an empty
  // list among them.
  return {
    ...getKeptFields(profiel),
    additionalCategories: profiel.additionalCategories,
    kaleHuurVan: getKaleHuurValue(profiel.huurprijs, 0, config),
    kaleHuurTot: getKaleHuurValue(profiel.huurprijs, 1, config),
    woningTypeIds: idsOf(getWoningTypesForApi(profiel.woningTypes ?? [], filters, configurations)),
    ...Object.fromEntries(choices),
    nieuwbouw: profiel.nieuwbouw?.length ? idsOf(profiel.nieuwbouw) : null,
    ...writeLocaties(profiel.locaties, new LocationFilterModel(configurations.locaties.options)),
  };
};

/** The profile that saves the current filters. */
export const formatCurrentFilterToZoekprofiel = (
  saved: AppZoekprofiel,
  filters: FilterState,
  configurations: FilterConfigurations,
) => {
  // Rent and places default to empty, so leaving them out of the filters clears them. Any other
  // list that is left out keeps its saved value, because the lists are spread over the saved
  // profile. The id also comes from there.
  const { huurprijs = [], locaties = [], ...lists } = filters.lists;
  const { additionalCategories } = filters;
  return mapAppZoekprofielToApi(
    { ...saved, ...lists, huurprijs, locaties, additionalCategories },
    filters,
    configurations,
  );
};

/**
 * These count as offered even when the options have no entry for them.
 */
const alwaysOffered: FilterListName[] = ['nieuwbouw', 'huurprijs'];

/**
 * Without a profile there are no lists at all. An empty list in the profile is still passed on,
 * which lets the comparison notice that something was added or removed.
 */
export const getFilterStateListsFromZoekprofiel = (
  profiel: AppZoekprofiel | null | undefined,
  options: ZoekprofielOptions,
): FilterLists => {
  if (!profiel) return {};
  const offered = filterEntries
    .map(([key, { listName = key }]) => listName as FilterListName)
    .filter(
      (name) => profiel[name] && (alwaysOffered.includes(name) || options[name as keyof ZoekprofielOptions]),
    );
  return Object.fromEntries(offered.map((name) => [name, profiel[name]]));
};

/**
 * Sorts copies, as sort would reorder the caller's lists. Duplicates count: the lengths must match
 * as well.
 */
const haveArraysSameElements = (a: string[], b: string[]) =>
  a.length === b.length && [...a].sort().join('\n') === [...b].sort().join('\n');

/** What makes a choice the same: its id, for a place also its type, for a rent the whole euros. */
const identify = (name: FilterListName, list: (Choice | LocatieOption)[] = []) =>
  list.map((entry) => {
    // The id keeps the two ends apart, so '450.50' and 450 at the lower end both give '0 450'.
    if (name === 'huurprijs') return `${entry.id} ${Number.parseInt(String(entry.naam), 10)}`;
    return 'type' in entry ? `${entry.id} ${entry.type}` : String(entry.id);
  });

/** The filters as they come back once saved: all types of a kind, for one, as that kind. */
export const readAsSaved = (
  saved: AppZoekprofiel,
  filters: FilterState,
  configurations: FilterConfigurations,
  options: ZoekprofielOptions,
): FilterState => {
  const written = formatCurrentFilterToZoekprofiel(saved, filters, configurations);
  const profiel = mapApiZoekprofielToApp(written, configurations);
  return {
    lists: getFilterStateListsFromZoekprofiel(profiel, options),
    additionalCategories: profiel.additionalCategories,
  };
};

/** Whether the filters are others than the saved ones. */
export const areDifferentFromSaved = (saved: AppZoekprofiel | null | undefined, filters: FilterState) => {
  // Without a saved profile the answer is false, whatever the filters hold.
  if (saved?.id === undefined) return false;
  if (!haveArraysSameElements(saved.additionalCategories, filters.additionalCategories)) return true;
  // Goes by the lists in the filters; one that only the saved profile has is not compared.
  return (Object.keys(filters.lists) as FilterListName[]).some(
    (name) => !haveArraysSameElements(identify(name, saved[name]), identify(name, filters.lists[name])),
  );
};

/** Whether the back end holds what was sent to it. */
export const isStored = (
  sent: Zoekprofiel,
  held: Zoekprofiel,
  configurations: FilterConfigurations,
  options: ZoekprofielOptions,
) => {
  // Both sides are read in the same way, so ids without an option make no difference. What is held
  // must also have an id and have tip messages switched on, or it does not count as stored.
  const wanted = mapApiZoekprofielToApp(sent, configurations);
  return (
    held.id !== undefined &&
    !!held.wilTipberichtOntvangen &&
    !areDifferentFromSaved(mapApiZoekprofielToApp(held, configurations), {
      lists: getFilterStateListsFromZoekprofiel(wanted, options),
      additionalCategories: wanted.additionalCategories,
    })
  );
};
