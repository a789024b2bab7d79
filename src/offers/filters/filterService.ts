/*
 * Builds the condition for the offer search from the filter state, and lists the dwelling types to
 * search for or save. createFilterParam calls getCategoryQueries, which gets the items of one list
 * at a time from getFilterQueryItemsAndCategory, joins them and gathers the results by category.
 * The isNegated flag is passed down all the way, and each step picks its own operator by it. No
 * state outlives a call, and the filter state passed in is only read.
 */
import { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { LocatieOption, WoningTypeOption } from '@/housing/records/zoekprofiel';
import type { FilterParam } from '@/housing/search/filterParam';
import { FilterCategory, type FilterConfigurations } from './filterConfigurations';
import type { FilterListName, FilterLists, FilterState } from './filterState';

type Operator = '$and' | '$or';
type Comparator = '$eq' | '$ne' | '$gte' | '$lte';

/** On a bound of the rent both forms hold, so that no offer falls between them. */
const negatedComparators: Record<Comparator, Comparator> = {
  $eq: '$ne',
  $ne: '$ne',
  $gte: '$lte',
  $lte: '$gte',
};

/**
 * The same number can belong to places of different types, so the type has to decide which field
 * is compared.
 */
const locationFields: Record<LocatieOption['type'], string> = {
  regio: 'regio.id',
  gemeente: 'municipality.id',
  plaats: 'city.id',
  wijk: 'quarter.id',
  buurt: 'neighborhood.id',
};

/**
 * Serves the default branch of getFilterQueryItemsAndCategory. A new list without a branch of its
 * own needs its field here.
 */
const optionFields = {
  doelgroepen: 'doelgroepen.id',
  modelCategorieen: 'model.modelCategorie.id',
  slaapkamers: 'sleepingRoom.id',
  woningsoorten: 'woningsoort.id',
  nieuwbouw: 'newlyBuild',
};

const KIND_FIELD = 'dwellingType.categorie';

/** The offers that a category of filters is about; it lets all others pass. */
const kinds = {
  [FilterCategory.DWELLING]: DwellingTypeCategorie.WONING,
  [FilterCategory.PARKING_STORAGE]: DwellingTypeCategorie.VOOR_VOERTUIG,
  [FilterCategory.OFFICE_SPACE]: DwellingTypeCategorie.BEDRIJFSRUIMTE,
};

/**
 * One part needs no operator and is returned as it is, which keeps conditions flat. An empty list
 * of parts is still wrapped, so a state without lists gives { $and: [] }.
 */
const createFilterWithTraversable = (operator: Operator, parts: FilterParam[]): FilterParam => {
  const [first] = parts;
  if (first && parts.length === 1) return first;
  return operator === '$and' ? { $and: parts } : { $or: parts };
};

const createFilterWithComparator = (
  comparator: Comparator,
  field: string,
  value: number | string,
  isNegated: boolean,
): FilterParam => ({ [field]: { [isNegated ? negatedComparators[comparator] : comparator]: value } });

/**
 * The types to search for or to save. An extra category without a chosen type stands for all its types;
 * in a search it also leaves all dwellings in when none is chosen.
 */
const getWoningTypesForApi = (
  woningTypes: WoningTypeOption[],
  { additionalCategories }: Pick<FilterState, 'additionalCategories'>,
  { dwellingTypes, parkingStorageTypes, officeSpaceTypes }: FilterConfigurations,
  isForQuery = false,
) => {
  // Looks at the chosen types only, so what one category adds cannot affect the next. With 21
  // chosen the parking options add nothing; with no parking type chosen they add 20 and 21.
  const allUnlessChosen = (kind: DwellingTypeCategorie, options: WoningTypeOption[]) =>
    woningTypes.some(({ categorie }) => categorie === kind) ? [] : options;
  const { WONING, VOOR_VOERTUIG, BEDRIJFSRUIMTE } = DwellingTypeCategorie;
  const has = (category: FilterState['additionalCategories'][number]) =>
    additionalCategories.includes(category);

  // Chosen types come first, then the additions for dwellings, parking and business premises. The
  // result is a new array, so the caller's list is left alone.
  return [
    ...woningTypes,
    ...(isForQuery && additionalCategories.length > 0 ? allUnlessChosen(WONING, dwellingTypes.options) : []),
    ...(has('parkingStorage') ? allUnlessChosen(VOOR_VOERTUIG, parkingStorageTypes.options) : []),
    ...(has('officeSpace') ? allUnlessChosen(BEDRIJFSRUIMTE, officeSpaceTypes.options) : []),
  ];
};

/** An advert has a net rent, a collective one a range of total rents. */
const createHuurprijsFilterQuery = (
  { huurprijs = [] }: FilterLists,
  { huurprijs: { config } }: FilterConfigurations,
  isNegated: boolean,
): FilterParam[] => {
  // The first entry is the lower bound and the second the upper one. A missing entry gives way to
  // the configured limit, but an empty text does not, and so switches that bound off.
  const lower = huurprijs[0]?.naam ?? config.min;
  const upper = huurprijs[1]?.naam ?? config.max;
  // A rent from 0 to 0 counts as no filter. If just one bound is 0 the filter remains, as with 0
  // to 1500.
  if (!lower && !upper) return [];

  // Negation swaps the two: a rent lies outside 500 to 900 if it breaks either bound, and a range
  // is left out only if both of its ends do.
  const [both, either] = isNegated ? (['$or', '$and'] as const) : (['$and', '$or'] as const);
  const bounds = [
    ['$gte', lower],
    ['$lte', upper],
  ] as const;
  // Leaves out null, undefined and empty bounds but keeps 0. With 500 and an empty text only {
  // $gte: 500 } remains for the field, without an operator around it.
  const isWithin = (field: string) =>
    createFilterWithTraversable(
      both,
      bounds.flatMap(([comparator, bound]) =>
        bound == null || bound === ''
          ? []
          : [createFilterWithComparator(comparator, field, bound, isNegated)],
      ),
    );
  return [
    // Not joined the other way round when negated: an advert has only one of the two.
    createFilterWithTraversable('$or', [
      isWithin('reactionData.aangepasteNettoHuurprijs'),
      createFilterWithTraversable(either, [isWithin('totaleHuurVan'), isWithin('totaleHuurTot')]),
    ]),
  ];
};

const getFilterQueryItemsAndCategory = (
  name: FilterListName,
  filterState: FilterState,
  configurations: FilterConfigurations,
  isNegated: boolean,
): { items: FilterParam[]; category: FilterCategory } => {
  const { lists } = filterState;
  const equals = (field: string, value: number | string) =>
    createFilterWithComparator('$eq', field, value, isNegated);

  switch (name) {
    case 'locaties': {
      const items = (lists.locaties ?? []).map(({ type, id }) => equals(locationFields[type], id));
      return { items, category: configurations.locaties.category };
    }
    case 'woningTypes': {
      // The last argument marks a search, so an extra category also brings in the dwelling types
      // if none of them is chosen.
      const types = getWoningTypesForApi(lists.woningTypes ?? [], filterState, configurations, true);
      // An empty list of types would otherwise put no limit on the kind of offer, so the search
      // falls back to dwellings.
      const items = types.length
        ? types.map(({ id }) => equals('dwellingType.id', id))
        : [equals(KIND_FIELD, DwellingTypeCategorie.WONING)];
      return { items, category: FilterCategory.GENERAL };
    }
    case 'huurprijs': {
      const items = createHuurprijsFilterQuery(lists, configurations, isNegated);
      return { items, category: configurations.huurprijs.category };
    }
    default: {
      const items = (lists[name] ?? []).map(({ id }) => equals(optionFields[name], id));
      return { items, category: configurations[name].category };
    }
  }
};

/** The condition of each category of filters, in which one choice per filter has to fit. */
const getCategoryQueries = (
  filterState: FilterState,
  configurations: FilterConfigurations,
  isNegated: boolean,
) => {
  const queries = new Map<FilterCategory, FilterParam[]>();
  for (const [name, list] of Object.entries(filterState.lists)) {
    // Only an absent list is passed over here. Empty lists have to go on, because woningTypes and
    // huurprijs can give a condition without any choice.
    if (!list) continue;
    const { items, category } = getFilterQueryItemsAndCategory(
      name as FilterListName,
      filterState,
      configurations,
      isNegated,
    );
    // Stops a filter without a choice from adding an operator with no parts.
    if (items.length === 0) continue;
    // An offer fits a filter through any one of its choices, so it is left out only if it matches
    // none of them: bedrooms 3 or 4 become not 3 and not 4.
    const query = createFilterWithTraversable(isNegated ? '$and' : '$or', items);
    queries.set(category, [...(queries.get(category) ?? []), query]);
  }
  return queries;
};

/** The filter for the offer search or, when negated, the one that finds what the filters leave out. */
const createFilterParam = (
  filterState: FilterState,
  configurations: FilterConfigurations,
  isNegated = false,
): FilterParam => {
  const queries = getCategoryQueries(filterState, configurations, isNegated);
  const all = isNegated ? '$or' : '$and';
  // The parts come in the order of FilterCategory, not in the order in which the lists were
  // filled.
  const parts = Object.values(FilterCategory).flatMap((category) => {
    const ofCategory = queries.get(category);
    if (!ofCategory) return [];
    const condition = createFilterWithTraversable(all, ofCategory);
    // General filters hold for every kind of offer and stand alone. Others get a way out: a filter
    // on 3 bedrooms reads "3 bedrooms, or not a dwelling", so that it does not drop a parking
    // place.
    return category === FilterCategory.GENERAL
      ? [condition]
      : [createFilterWithTraversable('$or', [condition, { [KIND_FIELD]: { $ne: kinds[category] } }])];
  });
  return createFilterWithTraversable(all, parts);
};

export const FilterService = { createFilterParam, getWoningTypesForApi };
