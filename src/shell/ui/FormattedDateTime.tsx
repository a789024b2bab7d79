import { memo } from 'react';
import { dateLocale } from '@/app/text/dateLocale';

interface FormattedDateTimeProps {
  value: Date;
  formatting?: Intl.DateTimeFormatOptions;
  locale?: string;
}

export const FormattedDateTime = memo(({ value, formatting, locale }: FormattedDateTimeProps) =>
  new Intl.DateTimeFormat(dateLocale(locale), formatting).format(value),
);
