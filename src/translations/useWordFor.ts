import { useTranslation } from 'react-i18next';

/** Gives the word for so many of a thing. Languages differ in what counts as one: in French zero does. */
export const useWordFor = () => {
  const { t, i18n } = useTranslation();
  return (count: number, one: string, more: string) =>
    t(new Intl.PluralRules(i18n.language).select(count) === 'one' ? one : more);
};
