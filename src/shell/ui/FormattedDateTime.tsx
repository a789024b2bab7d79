/*
 * Writes a date in the given locale or else in the app's current language.
 */
import { useTranslation } from 'react-i18next';
import { dateLocale } from '@/app/text/dateLocale';

interface FormattedDateTimeProps {
  value: Date;
  formatting?: Intl.DateTimeFormatOptions;
  /** In place of the app's language. */
  locale?: string;
}

export const FormattedDateTime = ({ value, formatting, locale }: FormattedDateTimeProps) => {
  const { i18n } = useTranslation();
  // `format` throws a RangeError for an invalid date, so check `value` before it gets here.
  return new Intl.DateTimeFormat(dateLocale(locale ?? i18n.language), formatting).format(value);
};
