/*
 * Turns the chosen filters into one nested condition for the offer search. createFilterParam has
 * getCategoryQueries walk the lists, build one query per filter and group the queries by category;
 * it then ties each group to the kind of offer it concerns and joins the groups. The Form is
 * handed down through these calls and picks comparators and joiners, so the negated condition is
 * built along the same path instead of being wrapped around a finished one. getWoningTypesForApi
 * also works alone, to list types without building a condition.
 */
import { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import type { FilterParam } from '@/housing/search/filterParam';
import { FilterCategory, filterDefinitions } from './filterDefinitions';
import type { Choice, FilterConfigurations, FilterListName, FilterState } from './model';

/** The negated form finds just those offers that the filters leave out. */
interface Form {
  negated: boolean;
}

type Joiner = '$and' | '$or';

/**
 * A single part is returned bare: one chosen place gives { 'municipality.id': { $eq: 11 } } with
 * no joiner around it. Without parts the result is a joiner over an empty list, which
 * createFilterParam returns when no list is present.
 */
const createFilterWithTraversable = (joiner: Joiner, parts: FilterParam[]): FilterParam =>
  parts.length === 1 && parts[0] ? parts[0] : ({ [joiner]: parts } as FilterParam);

/**
 * Each comparator maps to conditions that must all hold together. The reverse of "at least 500" is
 * "at most 500 and not 500", so a rent of exactly 500 meets the plain form alone.
 */
const opposites = { $eq: ['$ne'], $ne: ['$eq'], $gte: ['$lte', '$ne'], $lte: ['$gte', '$ne'] } as const;

const createFilterWithComparator = (
  comparator: keyof typeof opposites,
  field: string,
  value: number | string,
  { negated }: Form,
): FilterParam =>
  createFilterWithTraversable(
    '$and',
    (negated ? opposites[comparator] : [comparator]).map((one) => ({ [field]: { [one]: value } })),
  );

/**
 * Negated parts need the other joiner to keep their meaning. With two places chosen an offer fits
 * if it lies in either, so it is left out only if it lies in neither, and $or has to become $and.
 */
const joinAll = ({ negated }: Form): Joiner => (negated ? '$or' : '$and');
const joinAny = ({ negated }: Form): Joiner => (negated ? '$and' : '$or');

/**
 * The type has to pick the field, because a number alone does not identify a place: a municipality
 * and a district can both have id 11.
 */
const locationFields: Record<LocatieOption['type'], string> = {
  regio: 'regio.id',
  gemeente: 'municipality.id',
  plaats: 'city.id',
  wijk: 'quarter.id',
  buurt: 'neighborhood.id',
};

const mapFilterValues = (locaties: LocatieOption[], form: Form) =>
  locaties.map(({ type, id }) => createFilterWithComparator('$eq', locationFields[type], id, form));

/** An extra category without a chosen type stands for all its types. */
export const getWoningTypesForApi = (
  types: Choice[],
  { additionalCategories }: Pick<FilterState, 'additionalCategories'>,
  { dwellingTypes, parkingStorageTypes, officeSpaceTypes }: FilterConfigurations,
  isForQuery = false,
): Choice[] => {
  // Copied because types are pushed below, which must not reach the caller's list of chosen types.
  const result = [...types];
  const addWhenNoneOf = (categorie: DwellingTypeCategorie, options: Choice[]) => {
    // One chosen type of a categorie keeps its other types out. With parking type 21 chosen, 20 is
    // not added; with none chosen, both are.
    if (!result.some((type) => type.categorie === categorie)) result.push(...options);
  };
  // Looking for a parking place too must not hide the dwellings.
  if (isForQuery && additionalCategories.length > 0) {
    addWhenNoneOf(DwellingTypeCategorie.WONING, dwellingTypes.options);
  }
  if (additionalCategories.includes('parkingStorage')) {
    addWhenNoneOf(DwellingTypeCategorie.VOOR_VOERTUIG, parkingStorageTypes.options);
  }
  if (additionalCategories.includes('officeSpace')) {
    addWhenNoneOf(DwellingTypeCategorie.BEDRIJFSRUIMTE, officeSpaceTypes.options);
  }
  return result;
};

const createWoningTypesQuery = (filters: FilterState, configurations: FilterConfigurations, form: Form) => {
  const types = getWoningTypesForApi(filters.lists.woningTypes ?? [], filters, configurations, true);
  // With nothing chosen and no extra category on, the search is held to dwellings instead of being
  // open to every kind of offer.
  if (types.length === 0) {
    return [createFilterWithComparator('$eq', 'dwellingType.categorie', DwellingTypeCategorie.WONING, form)];
  }
  return types.map(({ id }) => createFilterWithComparator('$eq', 'dwellingType.id', id, form));
};

/**
 * A dwelling has one rent; a collective advert has a range, of which either end has to fit. Neither has the fields
 * of the other: whichever condition holds, in both forms, is about its own.
 */
const createHuurprijsFilterQuery = (
  chosen: Choice[],
  { huurprijs: { config = {} } }: FilterConfigurations,
  form: Form,
): FilterParam[] => {
  // Position tells the bounds apart, lower first. Only a missing bound falls back to the
  // configured limit; an empty text is kept and later counts as no bound.
  const lower = chosen[0]?.naam ?? config.min;
  const upper = chosen[1]?.naam ?? config.max;
  // Two bounds of 0 mean no rent filter, just like two missing ones. A single 0 gets through: 0
  // and 1500 give $gte 0 and $lte 1500.
  if (!lower && !upper) return [];

  // Tests for emptiness and not for truth, since 0 is a usable bound.
  const isKnown = (bound: typeof lower): bound is string | number => (bound ?? '') !== '';
  const isWithin = (field: string) =>
    createFilterWithTraversable(joinAll(form), [
      ...(isKnown(lower) ? [createFilterWithComparator('$gte', field, lower, form)] : []),
      ...(isKnown(upper) ? [createFilterWithComparator('$lte', field, upper, form)] : []),
    ]);
  return [
    createFilterWithTraversable('$or', [
      isWithin('reactionData.aangepasteNettoHuurprijs'),
      createFilterWithTraversable(joinAny(form), [isWithin('totaleHuurVan'), isWithin('totaleHuurTot')]),
    ]),
  ];
};

/**
 * The items returned are the alternatives within one filter, not yet joined; getCategoryQueries
 * does that.
 */
const getFilterQueryItemsAndCategory = (
  name: FilterListName,
  filters: FilterState,
  configurations: FilterConfigurations,
  form: Form,
): { items: FilterParam[]; category: FilterCategory } => {
  const { lists } = filters;
  switch (name) {
    case 'locaties':
      return {
        items: mapFilterValues(lists.locaties ?? [], form),
        category: configurations.locaties.category,
      };
    case 'woningTypes':
      return {
        items: createWoningTypesQuery(filters, configurations, form),
        category: FilterCategory.GENERAL,
      };
    case 'huurprijs':
      return {
        items: createHuurprijsFilterQuery(lists.huurprijs ?? [], configurations, form),
        category: configurations.huurprijs.category,
      };
    default:
      return {
        items: (lists[name] ?? []).map(({ id }) =>
          createFilterWithComparator('$eq', filterDefinitions[name].searchField, id, form),
        ),
        category: configurations[name].category,
      };
  }
};

const getCategoryQueries = (filters: FilterState, configurations: FilterConfigurations, form: Form) => {
  const groups = new Map<FilterCategory, FilterParam[]>();
  for (const name of Object.keys(filters.lists) as FilterListName[]) {
    // Skips absent lists but not empty ones: without any choice, woningTypes still yields its
    // restriction to dwellings and huurprijs its configured limits.
    if (!filters.lists[name]) continue;
    const { items, category } = getFilterQueryItemsAndCategory(name, filters, configurations, form);
    // An unused filter would otherwise add a joiner without parts.
    if (items.length === 0) continue;
    groups.set(category, [
      ...(groups.get(category) ?? []),
      createFilterWithTraversable(joinAny(form), items),
    ]);
  }
  return groups;
};

/** Filters of a category leave offers of another kind alone. */
const guards = [
  [FilterCategory.GENERAL, undefined],
  [FilterCategory.DWELLING, DwellingTypeCategorie.WONING],
  [FilterCategory.PARKING_STORAGE, DwellingTypeCategorie.VOOR_VOERTUIG],
  [FilterCategory.OFFICE_SPACE, DwellingTypeCategorie.BEDRIJFSRUIMTE],
] as const;

/** The condition that the search service tests offers by. */
export const createFilterParam = (
  filters: FilterState,
  configurations: FilterConfigurations,
  negated = false,
): FilterParam => {
  const form = { negated };
  const groups = getCategoryQueries(filters, configurations, form);
  // The parts follow the order of the guards, whatever the order of the lists.
  const parts = guards.flatMap(([category, kind]): FilterParam[] => {
    const queries = groups.get(category);
    if (!queries) return [];
    const condition = createFilterWithTraversable(joinAll(form), queries);
    if (!kind) return [condition];
    // In the plain form an offer passes if it meets the condition or is of another kind. Negated,
    // $ne turns into $eq and the joiner into $and, which leaves the offers of this kind that fail
    // the condition.
    const isOther = createFilterWithComparator('$ne', 'dwellingType.categorie', kind, form);
    return [createFilterWithTraversable(joinAny(form), [condition, isOther])];
  });
  return createFilterWithTraversable(joinAll(form), parts);
};

export const FilterService = { createFilterParam, getWoningTypesForApi };
