import { localeService } from './localeService';

// The digits on everybody's keyboard, and the calendar that leases are written in.
const options = { numberingSystem: 'latn', calendar: 'gregory' };

/** How the platform writes numbers and dates in a language; an unknown one falls back to English. */
export const getWritingLocale = (locale = localeService.locale) => {
  try {
    return new Intl.Locale(locale.replaceAll('_', '-'), options);
  } catch {
    return new Intl.Locale('en', options);
  }
};
