import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { selectGoogleTranslateLanguage } from '@/app/store/sections/language';
import { useGetSiteSettingsQuery } from '@/kits/core/siteSettings';
import {
  cancelPageTranslation,
  loadTranslator,
  restorePageTranslation,
  startPageTranslation,
} from './pageTranslation';
import { supportedLanguages } from './supportedLanguages';

/** The translation of whole pages, where the customer offers it. The element of that id gets its control. */
export const useGoogleTranslate = (elementId = '') => {
  const dispatch = useAppDispatch();
  const isEnabled = useGetSiteSettingsQuery().data?.googleTranslate ?? false;
  const isActive = !!useAppSelector(selectGoogleTranslateLanguage);

  useEffect(() => {
    if (!isEnabled) return;
    // Others need the translator only once a language is chosen.
    if (elementId) dispatch(loadTranslator(elementId));
    dispatch(restorePageTranslation(elementId)).catch(console.error);
  }, [dispatch, isEnabled, elementId]);

  const cancel = useCallback(() => dispatch(cancelPageTranslation(elementId)), [dispatch, elementId]);
  const setGoogleTranslate = useCallback(
    (code: string) => dispatch(startPageTranslation(code, elementId)),
    [dispatch, elementId],
  );
  return { isEnabled, isActive, cancel, setGoogleTranslate };
};

export const useGoogleTranslateLanguageLabel = () => {
  const language = useAppSelector(selectGoogleTranslateLanguage);
  return supportedLanguages.find(([code]) => code === language)?.[1] ?? null;
};
