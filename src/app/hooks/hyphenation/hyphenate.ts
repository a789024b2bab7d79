import { untilLoaded } from 'vox-design-system';
import { patterns } from './patterns';

const tagsByLanguage: Record<string, string> = { en: 'en-us', de: 'de-1996' };

/** Puts soft hyphens where long words may break; gives the text as it is when that is not possible. */
export const hyphenate = async (text: string, language: string) => {
  const tag = tagsByLanguage[language] ?? language;
  const load = Object.hasOwn(patterns, tag) ? patterns[tag] : undefined;
  if (!load) return text;
  try {
    const [{ default: createHyphenator }, { default: patternSet }] = await Promise.all([
      untilLoaded(() => import('hyphen')),
      untilLoaded(load),
    ]);
    const options = { async: true, html: false, hyphenChar: '\u00AD', minWordLength: 9 };
    return await createHyphenator(patternSet, options)(text);
  } catch {
    return text;
  }
};
