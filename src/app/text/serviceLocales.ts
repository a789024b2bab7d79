/** What the portal and the back ends call each language of the app. */
export const languageMapping: Partial<Record<string, string>> = {
  nl: 'nl_NL',
  en: 'en_GB',
  de: 'de_DE',
  fr: 'fr_FR',
  fi: 'fi_FI',
};
