/*
 * Works out the language after the one in the store, in the order of the config, and returns a
 * function that changes to it.
 */
import { useTranslation } from 'react-i18next';
import { getConfig } from '@/app/config/config';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { changeLanguage } from '@/app/store/sections/language';

/** Switches to the next of the app's languages, after the last one to the first. */
export const useLanguageSwitch = () => {
  const dispatch = useAppDispatch();
  const { i18n } = useTranslation();
  const { language, status } = useAppSelector((state) => state.language);

  const languages = getConfig().activeLanguages.map(({ key }) => key);
  // With nl, en and de, de gives (2 + 1) % 3 = 0, so nl. A language outside the list has index -1
  // and also leads to the first.
  const next = languages[(languages.indexOf(language) + 1) % languages.length];
  const switchLanguage = () => {
    // An empty list makes next undefined and a single language makes it the current one; neither
    // dispatches.
    if (next && next !== language) dispatch(changeLanguage({ newLanguage: next, i18nService: i18n }));
  };
  return { switchLanguage, languageLoading: status === 'pending', activeLanguage: language };
};
