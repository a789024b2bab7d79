/*
 * Loads the portal's texts for the selected language into the kits' i18next instance.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';
import { selectLanguage } from '../core/customer';
import { useKitSelector } from '../core/kitStore';
import { kitTexts, useKitTranslation } from '../core/kitTexts';
import { matchingPortalApi } from './matchingPortalApi';

const NAMESPACE = 'portal';

/** The portal's own texts, once a `PortalTranslationsLoader` has fetched them. */
export const usePortalTranslation = () => useKitTranslation(NAMESPACE);

export const PortalTranslationsLoader = () => {
  const language = useKitSelector(selectLanguage);
  // 'nl-formal' asks for 'nl'. `currentData` is empty while another language loads, so the former
  // texts are not stored under the new one.
  const { currentData: texts } = matchingPortalApi.useGetTranslationsQuery(
    language ? { language: language.slice(0, 2) } : skipToken,
  );
  useEffect(() => {
    // Not silent, so screens already drawn pick up the texts.
    if (language && texts) kitTexts.addResourceBundle(language, NAMESPACE, texts, false, true);
  }, [language, texts]);
  return null;
};
