import de from './dictionaries/de.json' with { type: 'json' };
import fi from './dictionaries/fi.json' with { type: 'json' };
import fr from './dictionaries/fr.json' with { type: 'json' };

const dictionaries: Record<string, Record<string, string>> = { de, fi, fr };

/** The services know their texts in Dutch and English, and in other languages by the English text. */
export const fromEnglish = (text: string, language: string) => dictionaries[language]?.[text] ?? text;
