/*
 * Makes the line of text under the title of a filter, either from what is chosen or from what
 * could be. Rent has its own wording in both cases, and the text for its range also serves the
 * saved profile.
 */
import type { TFunction } from 'i18next';
import { lowerCase } from '@/app/text/lowerCase';
import type { LocatieOption } from '@/housing/records/zoekprofiel';
import type { FilterRow } from './filterBlocks';

/**
 * Numbers become strings, so a later sort goes by character: 10 comes before 2.
 */
const namesOf = (options: { naam: string | number }[]) => options.map(({ naam }) => String(naam));

/**
 * Goes by position: the first option is the lower amount, the second the upper. A missing one
 * passes undefined to the translation.
 */
export const getRentPreview = (t: TFunction, [lower, upper]: FilterRow['selectedOptions']) =>
  t('filterPage.huurprijsPreview', { from: lower?.naam, to: upper?.naam });

/**
 * Gives the type of each place before those within it, with repeats. The Set in getExamplePreview
 * takes the repeats out and keeps the order of first appearance.
 */
const findTypes = (places: LocatieOption[]): string[] =>
  places.flatMap(({ type, children }) => [type, ...findTypes(children)]);

/** What is chosen in a filter. */
export const getChosenPreview = (t: TFunction, { key, selectedOptions }: FilterRow) =>
  key === 'huurprijs' ? getRentPreview(t, selectedOptions) : namesOf(selectedOptions).sort().join(', ');

/** An example of what can be chosen. */
export const getExamplePreview = (t: TFunction, { key, visibleOptions }: FilterRow) => {
  const example = t(`filterPage.filterExamples.list-${key}`);
  switch (key) {
    case 'locaties': {
      const types = new Set(findTypes(visibleOptions as LocatieOption[]));
      return `${example} ${[...types].map((type) => lowerCase(t(type))).join(' / ')}`;
    }
    case 'slaapkamers':
      return example;
    case 'huurprijs':
      return `${example} ${lowerCase(t('huurprijsFilterTitle'))}`;
    // Names at most three options, in configured order; hidden ones are already gone from
    // visibleOptions.
    default:
      return `${t('filterPage.examplePrefixText')} ${namesOf(visibleOptions.slice(0, 3)).join(', ')}`;
  }
};
