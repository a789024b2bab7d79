import { useCallback } from 'react';
import { useAppSelector } from '@/app/store/hooks';
import { dateLocale } from './dateLocale';

export const PLAIN_DATE = { day: 'numeric', month: 'numeric', year: 'numeric' } as const;

/** Writes dates in the app's language; a date that is absent has no text. */
export const useFormatDate = () => {
  const language = useAppSelector((state) => state.language.language);
  return useCallback(
    (date: Date | null | undefined, formatting: Intl.DateTimeFormatOptions = PLAIN_DATE) =>
      date ? new Intl.DateTimeFormat(dateLocale(language), formatting).format(date) : '',
    [language],
  );
};
