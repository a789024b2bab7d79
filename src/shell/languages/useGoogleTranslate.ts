import { useCallback, useEffect, useState } from 'react';
import { untilLoaded } from 'vox-design-system';
import { useAppDispatch, useAppSelector } from '@/app/store/hooks';
import { selectGoogleTranslateLanguage } from '@/app/store/sections/language';
import { useGetSiteSettingsQuery } from '@/kits/core/siteSettings';
import {
  cancelPageTranslation,
  loadTranslator,
  restorePageTranslation,
  startPageTranslation,
} from './pageTranslation';

/** The translation of whole pages, where the customer offers it. The element of that id gets its control. */
export const useGoogleTranslate = (elementId = '') => {
  const dispatch = useAppDispatch();
  const { data } = useGetSiteSettingsQuery();
  const isEnabled = data?.googleTranslate ?? false;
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

/** The name of the chosen language; the long list of names is for those who chose one. */
export const useGoogleTranslateLanguageLabel = () => {
  const language = useAppSelector(selectGoogleTranslateLanguage);
  const [names, setNames] = useState<ReadonlyMap<string, string>>();
  const isNeeded = !!language && !names;

  useEffect(() => {
    if (!isNeeded) return;
    untilLoaded(() => import('./supportedLanguages')).then(({ supportedLanguages }) =>
      setNames(new Map(supportedLanguages)),
    );
  }, [isNeeded]);

  return (language && names?.get(language)) ?? null;
};
