import i18next from 'i18next';

/** A translated word as it is written inside a sentence: German nouns keep their capital. */
export const lowerCase = (word: string) => (i18next.language === 'de' ? word : word.toLowerCase());
