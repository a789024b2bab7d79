/*
 * Renders a date as text through Intl, in the runtime's default locale if none is given.
 */
import { memo } from 'react';

interface FormattedDateTimeProps {
  value: Date;
  formatting?: Intl.DateTimeFormatOptions;
  locale?: string;
}

export const FormattedDateTime = memo(({ value, formatting, locale }: FormattedDateTimeProps) =>
  new Intl.DateTimeFormat(locale, formatting).format(value),
);
