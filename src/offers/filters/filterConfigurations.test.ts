/*
 * Checks which options the filters offer and where the rent gets its bounds. The choices come from
 * the data of the services, and the translator returns its key, so expected names are translation
 * keys. `create` starts with all choices and lets a test replace some of them.
 */
import type { TFunction } from 'i18next';
import { expect, it } from 'vitest';
import type { FilterConfigurationRentEntry } from '@/housing/portal/portalConfiguration';
import type { ZoekprofielOptions } from '@/housing/records/zoekprofiel';
import { zoekprofielOptions } from '../../../services/data/choices';
import { createFilterConfigurations } from './filterConfigurations';

const t = ((key: string) => key) as TFunction;
const everything = zoekprofielOptions as ZoekprofielOptions;
const create = (
  options: Partial<ZoekprofielOptions> = {},
  rentEntries: FilterConfigurationRentEntry[] = [],
) => createFilterConfigurations({ ...everything, ...options }, rentEntries, t);

it('offers what the customer uses', () => {
  const ids = (options: { id: number }[]) => options.map(({ id }) => id);
  const { dwellingTypes, parkingStorageTypes, officeSpaceTypes, nieuwbouw, modelCategorieen } = create();
  expect([dwellingTypes, parkingStorageTypes, officeSpaceTypes].map(({ options }) => ids(options))).toEqual([
    [1, 2],
    [20, 21],
    [30],
  ]);
  expect(nieuwbouw.options).toEqual([
    { id: 0, naam: 'bestaandebouw' },
    { id: 1, naam: 'nieuwbouw' },
  ]);
  // The description is a key made of the model's code in lower case and a fixed ending.
  expect(modelCategorieen.options[1]).toMatchObject({ description: 'randomfilteroptiondescription' });
  const nothing = createFilterConfigurations({ nieuwbouwActief: false, huurprijsActief: false }, [], t);
  expect(Object.values(nothing).flatMap(({ options }) => options)).toEqual([]);
});

// The portal's default rents become choices numbered by position, 0 for the lower end and 1 for
// the upper. Without a default the bounds still apply.
it.each([
  [
    'as the portal says',
    { minValue: 100, maxValue: 1200, defaultValue: ['200', '900'] },
    { min: 100, max: 1200 },
    [
      { id: 0, naam: '200' },
      { id: 1, naam: '900' },
    ],
  ],
  ['without a default', { minValue: 100, maxValue: 1200 }, { min: 100, max: 1200 }, []],
  ['without settings of the portal', undefined, {}, []],
])('bounds the rent %s', (_, entry, config, options) => {
  const entries = entry ? [{ zoekprofielName: 'huurprijs', ...entry }] : [];
  expect(create({}, entries).huurprijs).toMatchObject({ config, options });
  // Switching the rent off wins over an entry of the portal: both the bounds and the default
  // disappear.
  expect(create({ huurprijsActief: false }, entries).huurprijs).toMatchObject({ config: {}, options: [] });
});
