/*
 * Builds search options and the filter configurations made from them, for use in tests. The ids
 * are fixed and chosen so that they tell the categories apart, and tests refer to them by number.
 */
import { builtInPortalConfiguration } from '@/housing/portal/portalConfiguration';
import { DwellingTypeCategorie } from '@/housing/records/advertentie';
import type { LocatieOption, ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import { createFilterConfigurations } from '../filters/filterConfigurations';

const { WONING, VOOR_VOERTUIG, BEDRIJFSRUIMTE } = DwellingTypeCategorie;

/**
 * The name is made of type and id, as in "wijk 345", so a failing test shows which place it met.
 */
const place = (type: LocatieOption['type'], id: number, children: LocatieOption[] = []): LocatieOption => ({
  type,
  id,
  naam: `${type} ${id}`,
  children,
});

/** A region with two municipalities; the second has one place with one district. */
export const places = [
  place('regio', 1, [
    place('gemeente', 12, [place('plaats', 1, [place('wijk', 345), place('wijk', 346)]), place('plaats', 2)]),
    place('gemeente', 13, [place('plaats', 3, [place('wijk', 347)])]),
  ]),
];

const choices = (...ids: number[]) => ids.map((id) => ({ id, naam: `keuze ${id}` }));
/**
 * Adds the category to each choice; types(WONING, 1, 2) gives two choices that both belong to
 * WONING.
 */
const types = (categorie: DwellingTypeCategorie, ...ids: number[]) =>
  choices(...ids).map((choice) => ({ ...choice, categorie }));

export const searchOptions: ZoekprofielOptions = {
  nieuwbouwActief: true,
  huurprijsActief: true,
  modelCategorieen: [{ id: 2, naam: 'Loting', code: 'random' }],
  doelgroepen: choices(1, 5),
  woningsoorten: choices(1, 2),
  slaapkamers: choices(3, 4),
  woningTypes: [...types(WONING, 1, 2), ...types(VOOR_VOERTUIG, 20, 21), ...types(BEDRIJFSRUIMTE, 30)],
  locaties: places,
};

/**
 * Each key in more replaces the whole default, so a list given here is not merged with the one
 * above. The translation function returns its key, which keeps the texts independent of any
 * language.
 */
export const createConfigurations = (more: Partial<ZoekprofielOptions> = {}) =>
  createFilterConfigurations(
    { ...searchOptions, ...more },
    builtInPortalConfiguration.filterConfigurationRent,
    (key) => key,
  );

export const configurations = createConfigurations();
