import { getWritingLocale } from '../locales/writingLocale';

export type DateField = 'day' | 'month' | 'year' | 'hour' | 'minute';

/** What the user's language calls a part of a date or time, to name its box with. */
export const getDateFieldName = (field: DateField) =>
  new Intl.DisplayNames(getWritingLocale(), { type: 'dateTimeField' }).of(field) ?? field;
